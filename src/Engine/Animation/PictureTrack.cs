/*
 * Switches pictures at its keys, without blending between them.
 */
namespace Torvel.Engine;

/// <summary>Exchanges the picture of a node's sprite.</summary>
internal sealed class PictureTrack(string path, (float Second, string Picture)[] keys) : Track(path)
{
    public override bool CanDrive(Node node) => node.Get<Sprite>() is not null;

    /// <summary>
    /// The tolerance makes a time that rounding left just short of a key count as having reached
    /// it.
    /// </summary>
    public override void Apply(Node node, float second) =>
        node.Get<Sprite>()?.ShowFrame(keys[KeyAt(keys, second + (float)GameTime.Tolerance)].Picture);
}
