namespace Torvel.Art;

/// <summary>What shows in a foe's open mouth.</summary>
internal enum Bite
{
    Fangs,
    Saw,
    Grin,
    Tusks,
    Buck,
    Gums,
}
