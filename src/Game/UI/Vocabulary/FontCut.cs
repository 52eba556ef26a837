namespace Torvel;

public enum FontCut
{
    /// <summary>White with outline and shadow.</summary>
    Normal,

    /// <summary>Without outline, to be tinted dark on paper.</summary>
    NoShadow,

    /// <summary>Gold, and sharp from 50 to 110 pixels.</summary>
    Big,
}
