namespace Torvel;

/// <summary>What a platform offers for logs and crash reports.</summary>
public interface ICrashService
{
    void Log(string line);
    void Record(string name, string reason, string stack);
    void Crash();
}
