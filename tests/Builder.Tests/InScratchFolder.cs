/*
 * Makes a new temporary folder before each test and deletes it with its contents afterwards, so no
 * test finds another's files.
 */
namespace Torvel.Builder.Tests;

/// <summary>Gives each test an empty folder.</summary>
public abstract class InScratchFolder
{
    protected string Folder { get; private set; } = "";

    [SetUp]
    public void CreateFolder() => Folder = Directory.CreateTempSubdirectory("torvel-content").FullName;

    [TearDown]
    public void DeleteFolder() => Directory.Delete(Folder, recursive: true);

    protected string In(string file) => Path.Combine(Folder, file);
}
