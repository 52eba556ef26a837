using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// A name kept as a reference into the texts, so that it can be saved and follows a change of language.
/// </summary>
public abstract class AbstractNameData : IDuplicatable<AbstractNameData>
{
    private string? cachedName;
    private Languages language;

    public string GetName()
    {
        if (cachedName == null || language != Localization.CurrentLanguage)
            (cachedName, language) = (BuildName(), Localization.CurrentLanguage);
        return cachedName;
    }

    public void LoadJSON(JsonField json)
    {
        Read(json);
        cachedName = null;
    }

    public abstract JsonObject GetJSON();

    public abstract AbstractNameData Copy();

    protected abstract string BuildName();

    protected abstract void Read(JsonField json);
}
