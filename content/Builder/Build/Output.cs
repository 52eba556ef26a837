using System.Collections.Concurrent;
using System.Text.Json.Nodes;

namespace Torvel.Builder;

/// <summary>The content folder, as one kind writes to it from any thread.</summary>
internal sealed class Output(string folder)
{
    private readonly ConcurrentBag<string> files = [];

    /// <summary>What has been written, from the content folder.</summary>
    public IEnumerable<string> Files => files;

    /// <summary>The full path for a new file, whose folder then exists.</summary>
    public string PathFor(string file)
    {
        files.Add(file);
        var path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }

    public void Write(string file, string text) => File.WriteAllText(PathFor(file), text);

    public void Write(string file, JsonNode json) => Write(file, json.ToJsonString());
}
