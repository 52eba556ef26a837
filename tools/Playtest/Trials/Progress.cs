namespace Torvel.Playtest;

internal static class Progress
{
    /// <summary>Prints a line at each tenth of the way.</summary>
    public static void Show(string what, int done, int all)
    {
        if (done * 10L / all > (done - 1) * 10L / all)
            Console.WriteLine($"{what}: {done} of {all}");
    }
}
