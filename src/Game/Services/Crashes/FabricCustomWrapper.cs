/*
 * Forwards exceptions, log lines and crash requests unchanged to the platform's ICrashService, and
 * keeps no state itself.
 */
namespace Torvel;

public sealed class FabricCustomWrapper(ICrashService crashes) : IFabricWrapper
{
    public void RecordCustomException(string name, string reason, string stackTraceString) =>
        crashes.Record(name, reason, stackTraceString);

    public void Crash() => crashes.Crash();

    public void Log(string content) => crashes.Log(content);
}
