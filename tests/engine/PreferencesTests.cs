/*
 * Saves settings through Preferences, in one test through SafeFile, to real files in a temporary
 * folder and reads them back. Values pass through Set, Save and Finish, whose result tells whether
 * the write succeeded; a fresh Preferences on the same path then shows what the disk holds. Beside
 * the settings file the tests deal with a ".new", a ".damaged" and a ".lock" file. The later tests
 * use the helper Write, which goes through that whole sequence.
 */
using System.Runtime.InteropServices;

namespace Shardwake.Tests;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the files of another.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;

    /// <summary>
    /// Nobody has created "sub" at this point, so a first save has to make it. Tests that place a
    /// file there by hand create it first.
    /// </summary>
    string file => Path.Combine(folder, "sub", "settings.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ValuesComeBackWithTheirTypes()
    {
        var written = new Preferences(file);
        written.Set("score", int.MaxValue);
        written.Set("volume", 1f);
        written.Set("tiny", 1e-20f);
        // Quotes, a line break and letters beyond ASCII in both key and value need escaping on the
        // way out and back.
        written.Set("näme \"with\" = signs\n", "Ünï\t\"日本\"");
        written.Set("digits", "12");
        written.Set("gone", 1);
        written.Delete("gone");
        written.Save();
        written.Save();
        Assert.True(written.Finish());

        var read = new Preferences(file);
        Assert.Equal(int.MaxValue, read.Get("score", 0));
        Assert.Equal(1f, read.Get("volume", 0f));
        Assert.Equal(1e-20f, read.Get("tiny", 0f));
        Assert.Equal("Ünï\t\"日本\"", read.Get("näme \"with\" = signs\n", ""));
        // A value of another type yields the default instead of being converted. So 1f has to be
        // stored in a way that tells it from the integer 1.
        Assert.Equal(7, read.Get("digits", 7));
        Assert.Equal(7, read.Get("volume", 7));
        Assert.Equal("none", read.Get("score", "none"));
        Assert.False(read.Has("gone"));
    }

    [Theory]
    [InlineData("{ \"score\": 5, \"na")]
    [InlineData("")]
    [InlineData("[1, 2]")]
    public void ADamagedFileIsSetAside(string content)
    {
        using var test = new TestWorld();
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, content);
        var read = new Preferences(file);
        Assert.Equal(3, read.Get("score", 3));
        // One line is logged for each kind of damage: JSON that breaks off, an empty file, and
        // valid JSON that isn't an object.
        Assert.Single(test.lines);
        read.Save();
        Assert.True(read.Finish());
        Assert.Equal(content, File.ReadAllText(file + ".damaged"));
        // No value was set before the save, so the new file gives the default, and the 5 from the
        // cut-off text doesn't come back.
        Assert.Equal(3, new Preferences(file).Get("score", 3));
    }

    [Fact]
    public void AFailedWriteKeepsTheOldFile()
    {
        var preferences = new Preferences(file);
        preferences.Set("score", 1);
        preferences.Save();
        Assert.True(preferences.Finish());
        // something in the way of the new file, as a full disk would be
        Directory.CreateDirectory(file + ".new");
        preferences.Set("score", 2);
        preferences.Save();
        Assert.False(preferences.Finish());
        Assert.True(preferences.hasFailed);
        Directory.Delete(file + ".new");
        // The new content goes to ".new" first, so a failure there leaves the old file with its 1.
        Assert.Equal(1, new Preferences(file).Get("score", 0));
        // Nothing is set again here: the 2 from the failed save must still be waiting to be
        // written.
        preferences.Save();
        Assert.True(preferences.Finish());
        Assert.Equal(2, new Preferences(file).Get("score", 0));
    }

    /// <summary>Whoever looks for viruses does, at any time.</summary>
    [Theory]
    [InlineData(FileShare.None)]
    [InlineData(FileShare.Read)]
    public void AnotherProgramMayHoldTheFileForAMoment(FileShare others)
    {
        Write(new(file), ("score", 1));
        Hold();
        var read = new Preferences(file);
        Assert.Equal(1, read.Get("score", 0));
        Hold();
        Write(read, ("score", 2));
        Assert.Equal(2, new Preferences(file).Get("score", 0));

        void Hold()
        {
            // The file is opened before Hold returns, so the next read or write surely meets it
            // and has to last out the 200 milliseconds. None shuts out readers too, Read only
            // writers.
            var held = File.Open(file, FileMode.Open, FileAccess.Read, others);
            // on a thread of its own: those of the pool may all be busy
            new Thread(() =>
            {
                Thread.Sleep(200);
                held.Dispose();
            }).Start();
        }
    }

    /// <summary>Cut off, and whole but from elsewhere. However often: the good copy stays until there is a better one.</summary>
    [Theory]
    [InlineData("{ \"sco")]
    [InlineData("{}")]
    [InlineData("{ \"theme\": 3 }")]
    public void AfterDamageTheLastGoodStartCounts(string content)
    {
        using var test = new TestWorld();
        // The second argument names a key that a sound file must have. That is how "{}" and the
        // lone "theme" count as damage although they are valid JSON.
        Write(new(file, "score"), ("score", 1));
        // Each round starts from the file damaged in the round before, without a save between. The
        // good copy must therefore survive being used, and must not be replaced by the damaged
        // file.
        for (int start = 0; start < 3; start++)
        {
            Assert.Equal(1, new Preferences(file, "score").Get("score", 0));
            File.WriteAllText(file, content);
        }
        var running = new Preferences(file, "score");
        // This time the damage comes after loading, so the save has to write the score it has in
        // memory along with the new best.
        File.WriteAllText(file, content);
        Write(running, ("best", 5));
        Assert.Equal((1, 5), (new Preferences(file, "score").Get("score", 0), new Preferences(file, "score").Get("best", 0)));
    }

    [Fact]
    public void TwoProgramsKeepWhatEachHasChanged()
    {
        Write(new(file), ("volume", 1), ("language", 1), ("best", 10));
        Preferences one = new(file), other = new(file);
        // Called for what both have changed: own best is 20, the other's 30, and 30 stays. Volume
        // and language were each changed by one side only, and that side's value counts.
        one.merge = (joined, own, others) => joined["best"] = Math.Max((int)own["best"], (int)others["best"]);
        Write(other, ("volume", 5), ("best", 30));
        Write(one, ("language", 2), ("best", 20));
        var read = new Preferences(file);
        Assert.Equal((5, 2, 30), (read.Get("volume", 0), read.Get("language", 0), read.Get("best", 0)));
        // 1 is what this instance loaded at first, but 2 is what it saved last. Going back must
        // count as a change, or the 2 would stay.
        Write(one, ("language", 1));
        Assert.Equal(1, new Preferences(file).Get("language", 0));
    }

    [Fact]
    public async Task TheLockOfAnotherUserKeepsNobodyFromSaving()
    {
        Write(new(file), ("score", 1));
        // Read-only stands in for a lock file that belongs to somebody else.
        File.SetAttributes(file + ".lock", FileAttributes.ReadOnly);
        // a thread of its own, which can give away for good what root may do
        await Task.Factory.StartNew(() =>
        {
            // Root may write to read-only files, which would make the test pointless. On Linux
            // such rights belong to the thread, and the zeros leave it none.
            if (OperatingSystem.IsLinux()) Assert.Equal(0, capset([0x20080522, 0], new int[6]));
            // Proves that the lock can't be opened for writing before the save has to manage
            // without it.
            Assert.Throws<UnauthorizedAccessException>(() => File.OpenWrite(file + ".lock"));
            Assert.True(new SafeFile(file).Write(_ => "{ \"score\": 2 }"u8.ToArray()));
        }, TaskCreationOptions.LongRunning);
        // Windows refuses to delete read-only files, so Dispose would fail on the folder.
        File.SetAttributes(file + ".lock", FileAttributes.Normal);
        Assert.Equal(2, new Preferences(file).Get("score", 0));
    }

    [Fact]
    public void ALinkLeadsToTheNewestSave()
    {
        // there not everyone may make links
        if (OperatingSystem.IsWindows()) return;
        string linked = Path.Combine(folder, "linked.json");
        Write(new(linked), ("score", 1));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.CreateSymbolicLink(Path.Combine(folder, "link"), "linked.json");
        // The chain is sub/settings.json to link to linked.json, each target relative to the
        // folder of its own link.
        File.CreateSymbolicLink(file, "../link");
        var preferences = new Preferences(file);
        Write(preferences, ("score", 2));
        // Reading the far end directly shows that the save went through the links and didn't
        // replace the first one with a file.
        Assert.Equal(2, new Preferences(linked).Get("score", 0));

        // Now the links lead to nothing, and a save must still work.
        File.Delete(linked);
        Write(preferences, ("score", 3));
        Assert.Equal(3, new Preferences(file).Get("score", 0));
    }

    /// <summary>Sets what the calling thread may do beyond its user's rights.</summary>
    [DllImport("libc")] static extern int capset(int[] version, int[] rights);

    /// <summary>
    /// Waits for the write to end, so the values are on disk when it returns; a failed write fails
    /// the test here.
    /// </summary>
    static void Write(Preferences preferences, params (string key, int value)[] values)
    {
        foreach (var (key, value) in values) preferences.Set(key, value);
        preferences.Save();
        Assert.True(preferences.Finish());
    }
}
