namespace Torvel;

// The wrappers that other wrappers and the catalogue reach through the root.
public sealed partial class MainManager
{
    public IFabricWrapper Fabric { get; private set; } = null!;
    public ILeanplumWrapper Leanplum { get; private set; } = null!;
    public INativeUIWrapper NativeUI { get; private set; } = null!;
}
