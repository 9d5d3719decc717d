using System.Runtime.CompilerServices;

namespace Shardwake.Tests;

public class BuiltInTests
{
    /// <summary>As it lies in the folder of the game, and also where another sign parts folders.</summary>
    [Fact]
    public void EveryFileIsCalledTheSameOnEverySystem()
    {
        string[] names = typeof(Game).Assembly.GetManifestResourceNames();
        Assert.DoesNotContain(names, name => name.Contains('\\') || !File.Exists(Path.Combine(Folder(), name)));
    }

    static string Folder([CallerFilePath] string thisFile = "") => Path.GetFullPath(Path.Combine(thisFile, "../../../game"));
}
