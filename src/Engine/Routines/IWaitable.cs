namespace Torvel.Engine;

/// <summary>Something whose end a routine can wait for.</summary>
internal interface IWaitable
{
    bool HasEnded { get; }
}
