/*
 * Creates and registers the artefacts section; the property is null until then.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIArtefactsSection ArtefactsSection { get; private set; } = null!;

    private void BuildArtefactsSection() =>
        ArtefactsSection = AddSection(SectionTypes.Artefacts, new UIArtefactsSection());
}
