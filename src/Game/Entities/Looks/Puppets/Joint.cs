namespace Torvel;

/// <summary>A point about which a part of a figure turns.</summary>
/// <param name="Name">The name of its node.</param>
/// <param name="X">Pixels right of the figure's origin, as the figure is drawn.</param>
/// <param name="Y">Pixels below the figure's origin, as the figure is drawn.</param>
/// <param name="Parent">The joint that carries it.</param>
/// <param name="RestTurn">Its rotation while no clip turns it.</param>
internal sealed record Joint(string Name, float X, float Y, Joint? Parent = null, float RestTurn = 0)
{
    /// <summary>World units from the figure's origin.</summary>
    public Vector2 Place => new Vector2(X, -Y) / Viewport.PixelsPerUnit;

    /// <summary>Its local position while no clip moves it.</summary>
    public Vector2 Rest => Place - (Parent?.Place ?? default);

    /// <summary>The way from the figure's node down to this one's.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";
}
