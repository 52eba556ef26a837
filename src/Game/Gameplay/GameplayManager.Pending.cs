namespace Torvel;

// What the game calls of features that aren't built yet. Without a body the call vanishes. A feature that brings a
// method takes its line out of here; the file goes with the last one.
public sealed partial class GameplayManager { }
