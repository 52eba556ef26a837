/*
 * Builds texts from the scratch folder into its out folder several times, and checks what is made
 * again. Each Refresh uses a new Receipt on the same path, so a build learns of the last one from
 * the disk.
 */
namespace Torvel.Builder.Tests;

public sealed class ReceiptTests : InScratchFolder
{
    [Test]
    public void Only_changed_contents_or_a_missing_file_make_a_kind_anew()
    {
        File.WriteAllText(In("English.txt"), "one\r\ntwo");
        Refresh();
        Assert.That(File.ReadAllText(In("out/Data/English.txt")), Is.EqualTo("one\ntwo"));

        // The altered output serves as a mark: it survives only if a newer time on the source,
        // with the same contents, causes no work.
        File.WriteAllText(In("out/Data/English.txt"), "left alone");
        File.SetLastWriteTimeUtc(In("English.txt"), DateTime.UtcNow.AddDays(1));
        Refresh();
        Assert.That(File.ReadAllText(In("out/Data/English.txt")), Is.EqualTo("left alone"));

        File.Delete(In("out/Data/English.txt"));
        Refresh();
        Assert.That(In("out/Data/English.txt"), Does.Exist);

        File.Move(In("English.txt"), In("French.txt"));
        Refresh();
        Assert.That(Directory.GetFiles(In("out/Data")).Select(Path.GetFileName), Is.EqualTo(["French.txt"]));
    }

    [Test]
    public void A_fault_stops_every_build_and_names_its_line()
    {
        File.WriteAllText(In("Names.txt"), "{\n\"a\": [1,,]\n}");

        // The second round shows that a failed build isn't recorded as done.
        for (var build = 0; build < 2; build++)
            Assert.That(Refresh, Throws.TypeOf<ContentException>().With.Message.Contains("Names.txt(2): error"));
    }

    private void Refresh() => new Receipt(In("receipt"), In("out")).Refresh(new Texts(Folder));
}
