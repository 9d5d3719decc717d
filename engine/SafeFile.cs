namespace Shardwake.Engine;

/// <summary>
/// A small file that outlives whatever happens: a program killed while writing, a full disk, and other programs that
/// write it too. It is always whole, and beside it lies a copy from the last time that it could be read.
/// </summary>
public sealed class SafeFile(string path)
{
    const int Tries = 100, Pause = 20;

    readonly string copy = path + ".copy";

    /// <summary>A damaged file is set aside, and the copy is read in its place. Nothing when there is neither.</summary>
    /// <param name="parse">Throws when the content makes no sense.</param>
    public T? Read<T>(Func<byte[], T> parse) where T : class
    {
        if (Parse(path, parse) is { } found)
        {
            Try(() =>
            {
                using var alone = Lock();
                Replace(copy, Content(path));
            }, "Its copy can't be written");
            return found;
        }
        return Parse(copy, parse);
    }

    /// <summary>Replaces the content by what <paramref name="change"/> makes of it; nobody else writes meanwhile.</summary>
    /// <returns>False when it couldn't be written: then the old file is still there.</returns>
    public bool Write(Func<byte[]?, byte[]> change) => Try(() =>
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        using var alone = Lock();
        // a link stays, and the file that it leads to is replaced; one that leads nowhere gives way to a file
        var linked = File.Exists(path) ? File.ResolveLinkTarget(path, returnFinalTarget: true) : null;
        bool isThere = linked?.Exists ?? File.Exists(path);
        Replace(isThere && linked != null ? linked.FullName : path, change(isThere ? Content(path) : null));
    }, "It can't be written");

    /// <summary>The system lets go of it when a program dies. In a shared folder it may be another user's, and only to be read.</summary>
    FileStream Lock() => Insist(() =>
    {
        try
        {
            return Hold(FileAccess.ReadWrite);
        }
        catch (UnauthorizedAccessException)
        {
            return Hold(FileAccess.Read);
        }
    });

    FileStream Hold(FileAccess access) => new(path + ".lock", FileMode.OpenOrCreate, access, FileShare.None);

    static byte[] Content(string file) => Insist(() => File.ReadAllBytes(file));

    /// <summary>Others hold a file for a moment: a second game, or whoever looks for viruses.</summary>
    static T Insist<T>(Func<T> action)
    {
        for (int i = 1; ; i++)
        {
            try
            {
                return action();
            }
            catch (Exception refusal) when (i < Tries && MayPass(refusal))
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>Windows also says so of a file that is only being read.</summary>
    static bool MayPass(Exception refusal) => refusal is IOException || refusal is UnauthorizedAccessException && OperatingSystem.IsWindows();

    static void Replace(string file, byte[] content)
    {
        string fresh = file + ".new";
        using (var stream = File.Create(fresh))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        Insist(() =>
        {
            File.Move(fresh, file, overwrite: true);
            return true;
        });
    }

    T? Parse<T>(string file, Func<byte[], T> parse) where T : class
    {
        if (!File.Exists(file)) return null;
        try
        {
            return parse(Content(file));
        }
        catch (Exception failure)
        {
            string aside = file + ".damaged";
            for (int i = 2; File.Exists(aside); i++) aside = $"{file}.damaged{i}";
            if (Try(() => File.Move(file, aside), failure.Message)) Log.Warning($"{file} was damaged and is now {aside}: {failure.Message}");
            return null;
        }
    }

    bool Try(Action action, string trouble)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"{path}: {trouble}: {failure.Message}");
            return false;
        }
    }
}
