/*
 * Registers the icons of message windows through one helper, which fits each drawing to a given
 * length.
 */
namespace Torvel.Art;

/// <summary>The icons of message windows.</summary>
internal sealed class MessagePictures() : PictureSet("UIAtlas4")
{
    protected override void Define()
    {
        AddIcon("twoFingersTutor", MessageIcons.TwoFingers, 310);
        AddIcon("prestigeWindowIcon", MessageIcons.Prestige, 310);
        AddIcon("refreshCooldownsIcon", MessageIcons.Refill, 230);
        AddIcon("getIngredientsIcon", MessageIcons.Basket, 240);
        AddIcon("removeAdsIcon", MessageIcons.NoAds, 230);
        AddIcon("25xAllDMGForTimeIcon", MessageIcons.DamageBoost, 240);
        AddIcon("ghostDwordWindowImg", MessageIcons.GhostSword, 270);
        AddIcon("RageModeWindowIcon", MessageIcons.Rage, 280);
    }

    /// <summary>
    /// The drawing is fitted after it is made, so an icon's own scale does not matter; the length,
    /// from 230 to 310 above, sets how large it appears.
    /// </summary>
    private void AddIcon(string name, Func<Pic> draw, float length) =>
        Add(name, () => draw().Fitted(length, 7)).Centred();
}
