/*
 * Carries an answer's text or error; cancelling counts as failure without an error.
 */
namespace Torvel;

public sealed record SocialAnswer(string Text = "", string Error = "", bool Cancelled = false)
{
    public bool Succeeded => !Cancelled && Error.Length == 0;
}
