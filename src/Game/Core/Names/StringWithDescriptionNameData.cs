namespace Torvel;

/// <summary>A text of the form "name|description". One without the bar is all name.</summary>
public sealed class StringWithDescriptionNameData(string newID) : StringNameData(newID)
{
    private string cachedDescription = "";

    public string GetDescription()
    {
        // The name keeps track of the language for both.
        GetName();
        return cachedDescription;
    }

    public override StringWithDescriptionNameData Copy() => new(ID);

    protected override string BuildName()
    {
        var parts = base.BuildName().Split('|', 2);
        cachedDescription = parts.Length > 1 ? parts[1] : "";
        return parts[0];
    }
}
