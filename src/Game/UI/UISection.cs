namespace Torvel;

/// <summary>A full-screen page in the common frame. It is on while it is the top of the section stack.</summary>
public abstract class UISection : Component
{
    public Button CloseButton => Frame.CloseButton;

    protected SectionFrame Frame { get; private set; } = null!;

    /// <summary>Builds the page, whose node stands at the world's origin, and returns its frame.</summary>
    protected abstract SectionFrame LayOut();

    protected sealed override void OnCreated() => Frame = LayOut();
}
