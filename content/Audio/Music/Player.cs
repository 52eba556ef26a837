namespace Torvel.Audio;

/// <summary>An instrument with its place in the mix.</summary>
/// <param name="Sound">One note, from its pitch, seconds and force.</param>
/// <param name="Level">Loudness within the piece: the tune is at -14, what goes with it at -16 to -28.</param>
/// <param name="Place">-1 is left, 1 right.</param>
/// <param name="Lowest">The chord's notes (1, 3, 5) are taken from here upwards.</param>
public sealed record Player(
    string Name,
    Role Role,
    Func<Band, double, double, double, Wave> Sound,
    double Level,
    double Place = 0,
    double Room = .2,
    string Lowest = "C4"
);
