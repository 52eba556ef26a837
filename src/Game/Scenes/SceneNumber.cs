namespace Torvel;

public enum SceneNumber
{
    /// <summary>Brings the application root and is never loaded again.</summary>
    First,
    Game,

    /// <summary>Stands between the old and the new scene of a reset.</summary>
    Empty,
    Demo,
    Language,
}
