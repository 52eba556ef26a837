namespace Torvel;

/// <summary>The place for services that several games share. This game asks nothing of them.</summary>
public interface IZimCWrapper;
