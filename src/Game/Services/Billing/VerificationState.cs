namespace Torvel;

/// <summary>The names appear in error texts as they stand.</summary>
public enum VerificationState
{
    NOT_CHECKED = 0,
    SUCCESS = 1,
    FAILED = 2,
}
