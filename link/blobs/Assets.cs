using System.Text;

namespace Shardwake.Link;

/// <summary>
/// The files that controllers may fetch, found by the hash of their names and never by a path, and the directory that
/// tells controllers of them.
/// </summary>
public sealed class Assets
{
    /// <summary>What the directory is asked for by.</summary>
    public const string DirectoryName = "DirectoryBlob";

    const string WarnedType = ".wav", BetterType = ".ogg";
    static readonly string[] permittedTypes = [".pavo", ".json", ".quira", ".png", ".ogg", ".wav"];

    readonly Dictionary<uint, Blob> byNameHash = [];
    readonly Action<string> warn;

    public Blob directory { get; }

    /// <summary>Files that were left out for their names.</summary>
    public int countFatalErrors { get; private set; }

    /// <summary>Takes the files by their path below the folder of assets, parted by slashes.</summary>
    public Assets(IReadOnlyDictionary<string, byte[]> files, Action<string> warn)
    {
        this.warn = warn;
        var writer = new Writer(1024).WriteBytes("MANIFEST"u8).WriteByte(0).WriteByte(1);
        string[] accepted = [.. files.Keys.Order(StringComparer.Ordinal).Where(path => Accept(path, files[path]))];
        writer.WriteInt16(accepted.Length);
        foreach (string path in accepted)
        {
            var blob = byNameHash[NameHash(path)];
            writer.WriteUint32(NameHash(path)).WriteUint32(blob.hash).WriteInt32(blob.bytes.Length).WriteByte((int)KindOf(path));
        }
        foreach (string path in accepted) writer.WriteString(path).WriteByte(0);
        directory = new Blob(DirectoryName, writer.bytes.ToArray(), Names.Hash(writer.bytes));
        byNameHash[Names.Hash(DirectoryName)] = directory;
    }

    public Blob? Find(uint nameHash)
    {
        if (!byNameHash.TryGetValue(nameHash, out var blob)) warn($"Could not find asset for hash: {nameHash}");
        return blob;
    }

    /// <summary>What there is, as a table for a spreadsheet.</summary>
    public string Listing()
    {
        var lines = new StringBuilder("Name Hash, Content Hash, Size, Kind, Name with Path\n");
        var inOrder = byNameHash.OrderBy(entry => entry.Value == directory ? "" : entry.Value.name, StringComparer.Ordinal);
        foreach (var (nameHash, blob) in inOrder)
        {
            int kind = blob == directory ? 0 : (int)KindOf(blob.name);
            lines.Append($"{nameHash:X8},{blob.hash:X8},{blob.bytes.Length,10},{kind},{blob.name}\n");
        }
        return lines.ToString();
    }

    bool Accept(string path, byte[] bytes)
    {
        string type = Path.GetExtension(path);
        if (!permittedTypes.Contains(type.ToLowerInvariant()))
        {
            warn($"{path}: controllers can't use files of this type ({type}), so they don't get it.");
            return false;
        }
        if (type.Equals(WarnedType, StringComparison.OrdinalIgnoreCase))
            warn($"{path}: {BetterType} would be smaller.");
        if (byNameHash.TryAdd(NameHash(path), new Blob(path, bytes, Names.Hash(bytes)))) return true;

        countFatalErrors++;
        warn($"{path}: controllers can't tell it from {byNameHash[NameHash(path)].name}, so they don't get it. Folders and capitals "
            + "don't count: rename one of them.");
        return false;
    }

    static uint NameHash(string path) => Names.HashLC(path[(path.LastIndexOf('/') + 1)..]);

    static AssetKind KindOf(string path) =>
        path.StartsWith("0/0/", StringComparison.Ordinal) ? AssetKind.RequiredForSplash
        : path.StartsWith("0/", StringComparison.Ordinal) ? AssetKind.RequiredForPlay : AssetKind.Regular;
}
