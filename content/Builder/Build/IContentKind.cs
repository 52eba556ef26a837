namespace Torvel.Builder;

/// <summary>One kind of content, which is made by itself and only when its own sources have changed.</summary>
internal interface IContentKind
{
    string Name { get; }

    /// <summary>Everything besides the builder itself that the result depends on.</summary>
    IEnumerable<byte[]> Inputs();

    /// <summary>Writes all files of this kind and says in a few words what they hold.</summary>
    string Make(Output output);
}
