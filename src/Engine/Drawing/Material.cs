namespace Torvel.Engine;

/// <summary>How a picture is blended and shaded. The four shared ones can't be changed; their copies can.</summary>
public sealed class Material
{
    private readonly bool isShared;
    private float saturation = 1;
    private float brightness = 1;

    private Material(string name, bool isAdditive, bool isShared)
    {
        Name = name;
        IsAdditive = isAdditive;
        this.isShared = isShared;
    }

    /// <summary>Covers what is behind.</summary>
    public static Material Normal { get; } = new(nameof(Normal), isAdditive: false, isShared: true);

    /// <summary>Adds light to what is behind.</summary>
    public static Material Additive { get; } = new(nameof(Additive), isAdditive: true, isShared: true);

    /// <summary>The one to copy for a grey, darker or brighter picture.</summary>
    public static Material Hsv { get; } = new(nameof(Hsv), isAdditive: false, isShared: true);

    /// <summary><see cref="Hsv"/>, adding light.</summary>
    public static Material HsvAdditive { get; } = new(nameof(HsvAdditive), isAdditive: true, isShared: true);

    /// <summary>A copy keeps it.</summary>
    public string Name { get; }

    /// <summary>Whether it adds light and covers nothing.</summary>
    public bool IsAdditive { get; }

    /// <summary>1 is the picture's own colours, 0 grey. Below 1 the picture needs a grey twin in its collection.</summary>
    public float Saturation
    {
        get => saturation;
        set => Change(ref saturation, value);
    }

    /// <summary>Brightness: 1 is normal, 0 black, 3 three times as bright.</summary>
    public float Value
    {
        get => brightness;
        set => Change(ref brightness, value);
    }

    /// <summary>A material like this one, with a saturation and a value of its own.</summary>
    public Material Copy() =>
        new(Name, IsAdditive, isShared: false) { saturation = saturation, brightness = brightness };

    private void Change(ref float setting, float value)
    {
        if (isShared)
            throw new InvalidOperationException($"The material {Name} is shared: change a copy of it.");
        setting = value;
    }
}
