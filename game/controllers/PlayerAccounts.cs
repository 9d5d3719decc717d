using System.Text.Json;

namespace Shardwake;

/// <summary>The players that controllers have made accounts for, in a file of their own.</summary>
public sealed class PlayerAccounts
{
    const int Most = 100, LongestText = 200;

    /// <summary>Ids count their seconds from here.</summary>
    static readonly DateTime firstSecond = new(1970, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    readonly SafeFile? file;
    readonly string deviceID;
    readonly List<PlayerAccount> accounts;
    int countIssued;

    /// <param name="path">Without one they last as long as this.</param>
    public PlayerAccounts(string path, string deviceID)
    {
        file = path == "" ? null : new SafeFile(path);
        this.deviceID = deviceID;
        accounts = file?.Read(Parse) ?? [];
    }

    /// <summary>An event about accounts, from what it asks on.</summary>
    public void HandleAccountEvents(Reader reader, EventWriter controller)
    {
        switch ((AccountCode)reader.ReadByte())
        {
            case AccountCode.CreationRequest:
                string nick = reader.ReadString(), last = reader.ReadString(), guid = reader.ReadString(), hash = reader.ReadString();
                var account = new PlayerAccount(nick, last, hash, guid, reader.ReadString());
                if (!reader.isBroken) controller.Send_AccountConfirmCreate(Add(account));
                break;
            case AccountCode.GuidRequest:
                controller.Send_AccountServeGUID(NewGuid());
                break;
            case AccountCode.ListRequest:
                foreach (var known in accounts)
                    controller.Send_PlayerAccountInformation(known.nickName, known.lastName, known.guid, known.language);
                controller.Send_LastPlayer();
                break;
        }
    }

    /// <summary>False if there is someone of that name, or no room, or it couldn't be kept.</summary>
    bool Add(PlayerAccount account)
    {
        bool isFree = !accounts.Exists(known => (known.nickName, known.lastName) == (account.nickName, account.lastName));
        if (!isFree || accounts.Count >= Most || Texts(account).Any(text => text.Length > LongestText)) return false;
        accounts.Add(account);
        if (file?.Write(_ => JsonSerializer.SerializeToUtf8Bytes(accounts)) != false) return true;
        accounts.Remove(account);
        return false;
    }

    string NewGuid() => $"{deviceID}-{countIssued++}-{(long)Math.Round((DateTime.UtcNow - firstSecond).TotalSeconds):X}";

    static string[] Texts(PlayerAccount account) =>
        [account.nickName, account.lastName, account.passwordHash, account.guid, account.language];

    /// <summary>A file with an account that lacks something isn't ours.</summary>
    static List<PlayerAccount> Parse(byte[] content)
    {
        var found = JsonSerializer.Deserialize<List<PlayerAccount>>(content);
        return found?.TrueForAll(account => account != null && !Texts(account).Contains(null)) == true
            ? found : throw new JsonException("These are no accounts.");
    }
}
