/*
 * Compares four counters of game.saveDataIO with the values seen in the frame before and writes a
 * line for each that has changed. The last eight lines are kept, and the text is rebuilt when one
 * is added.
 */
namespace Shardwake;

/// <summary>Says when something is saved or loaded. Progress that is loaded twice may overwrite what was reached meanwhile.</summary>
public sealed class SaveLoadLog : Component
{
    const int MaxLines = 8;

    [Needed] public UIText txtLog = null!;

    static readonly (string what, Func<SaveDataIO, int> count, bool isLoad)[] kinds =
    [
        ("SAVE PLAYER DATA", static data => data.playerProgressSaveOperationsExecuted, false),
        ("SAVE SETTINGS", static data => data.optionsSaveOperationsExecuted, false),
        ("LOAD PLAYER DATA", static data => data.playerProgressLoadOperationsExecuted, true),
        ("LOAD SETTINGS", static data => data.optionsLoadOperationsExecuted, true),
    ];

    /// <summary>
    /// Runs parallel to kinds. It starts at 0, so what was counted before the first frame is
    /// reported too.
    /// </summary>
    readonly int[] seen = new int[kinds.Length];
    readonly List<string> lines = [];

    protected override void OnStarted() => Add($"Save/Load Log - {game.versionPlatform} - {DateTime.Now:g}");

    protected override void OnFrame()
    {
        for (int i = 0; i < kinds.Length; i++)
        {
            int count = kinds[i].count(game.saveDataIO);
            // Several operations between two frames give one entry, with the latest count.
            if (count != seen[i]) AddEntry(kinds[i].what, count, kinds[i].isLoad);
            seen[i] = count;
        }
    }

    void AddEntry(string what, int count, bool isLoad)
    {
        // A load with count 1 ends in First, one with count 2 or more in WARNING; a save gets no
        // ending.
        string ending = !isLoad ? "" : count == 1 ? " - First!" : " - WARNING!";
        Add($">> {DateTime.Now:T} - {what} [{count}]{ending}");
    }

    void Add(string line)
    {
        lines.Add(line);
        if (lines.Count > MaxLines) lines.RemoveAt(0);
        txtLog.text = string.Join('\n', lines);
    }
}
