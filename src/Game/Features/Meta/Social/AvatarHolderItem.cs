namespace Torvel;

/// <summary>A person's picture in a frame, with the name on its lower edge.</summary>
/// <param name="scale">The picture's scale.</param>
/// <param name="nameSize">Pixels.</param>
public sealed class AvatarHolderItem(float scale, float nameSize) : Component
{
    /// <summary>The picture's edge at scale 1, in pixels.</summary>
    private const float AVATAR_DIMENSION = 128;
    private const float FrameRims = 0.25f;

    private Sprite spriteHolder = null!;
    private ScrollWithText nameScroll = null!;

    public FBUser? User { get; private set; }

    private float Side => scale * AVATAR_DIMENSION / Viewport.PixelsPerUnit;

    public void AssignUser(FBUser newUser)
    {
        if (newUser == User)
            return;

        CleanUp();
        User = newUser;
        User.OnAvatarTextureChanged += UpdateTexture;
        nameScroll.SetText(User.FirstName);

        // The font may have none of a foreign name's letters.
        nameScroll.Visible = nameScroll.Label.Width > 0;
        UpdateTexture();
    }

    protected override void OnCreated()
    {
        Node.AddSliced("avatarFrame", Side + FrameRims, Side + FrameRims);
        spriteHolder = Node.AddPart(new Sprite(), name: "Picture");
        nameScroll = Node.AddScroll("", nameSize, y: -Side / 2 - FrameRims / 2, maxWidth: Side + 0.9f);
    }

    // People belong to the social service, which outlives the scene.
    protected override void OnDestroyed() => CleanUp();

    private void CleanUp() => User?.OnAvatarTextureChanged -= UpdateTexture;

    private void UpdateTexture()
    {
        spriteHolder.Set(User!.AvatarTexture);
        spriteHolder.FitInto(Side);
    }
}
