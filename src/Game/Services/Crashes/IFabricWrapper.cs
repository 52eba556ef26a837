namespace Torvel;

/// <summary>The game's view of crash reports.</summary>
public interface IFabricWrapper
{
    /// <summary>The name under which the game records all its own exceptions.</summary>
    const string ExceptionName = "brisko_exc";

    void RecordCustomException(string name, string reason, string stackTraceString);

    /// <summary>Ends the program as failed.</summary>
    void Crash();
    void Log(string content);
}
