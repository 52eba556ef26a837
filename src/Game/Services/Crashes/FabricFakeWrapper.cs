namespace Torvel;

/// <summary>Offline: nothing is reported, and the program goes on.</summary>
public sealed class FabricFakeWrapper : IFabricWrapper
{
    public void RecordCustomException(string name, string reason, string stackTraceString) { }

    public void Crash() { }

    public void Log(string content) { }
}
