namespace Torvel.Art;

/// <summary>The tones that many pictures share.</summary>
public static class Palette
{
    /// <summary>Coins and trims; means "ready".</summary>
    public static readonly Tone Gold = 0xFFC53D;

    /// <summary>Blades and armor.</summary>
    public static readonly Tone Steel = 0xBCCBDD;

    /// <summary>Cannons and chains.</summary>
    public static readonly Tone Iron = 0x5B6480;

    /// <summary>Means "new" or "danger".</summary>
    public static readonly Tone Red = 0xE2413F;

    /// <summary>Powerups.</summary>
    public static readonly Tone Blue = 0x4E62D8;

    /// <summary>Means "buy" or "grow".</summary>
    public static readonly Tone Green = 0x5FBF3F;

    /// <summary>Means "not now".</summary>
    public static readonly Tone Grey = 0x7E7A90;

    /// <summary>Gems and cloth.</summary>
    public static readonly Tone Teal = 0x38B6C9;

    /// <summary>Magic.</summary>
    public static readonly Tone Violet = 0x8E62D9;

    /// <summary>Fire.</summary>
    public static readonly Tone Orange = 0xFF9A3D;

    /// <summary>Teeth, horns and all that is cream.</summary>
    public static readonly Tone Bone = 0xFFF3DC;

    /// <summary>Faces and hands.</summary>
    public static readonly Tone Skin = 0xFFCFA3;

    /// <summary>The hero's horse.</summary>
    public static readonly Tone Chestnut = 0xC9763F;

    /// <summary>Straps, grips and frames.</summary>
    public static readonly Tone Leather = 0x8B5230;

    /// <summary>Boards and bars.</summary>
    public static readonly Tone Planks = 0xB9773F;

    /// <summary>Wooden buttons.</summary>
    public static readonly Tone Wood = 0xE3A25A;

    /// <summary>Windows and scrolls.</summary>
    public static readonly Tone Parchment = 0xFBE7BC;

    /// <summary>Recesses and list rows.</summary>
    public static readonly Tone Night = 0x4A2E55;

    /// <summary>Stone.</summary>
    public static readonly Tone Rock = 0x8E93B5;
}
