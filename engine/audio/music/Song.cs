using System.Collections.Concurrent;

namespace Shardwake.Engine;

/// <summary>
/// A score being played. Its parts are counted from the beginning, through every repetition, and each is made in the
/// background while the one before is heard.
/// </summary>
/// <param name="passages">Three: what is heard, what still rings on from before, and what comes next.</param>
/// <param name="first">The part that is heard first.</param>
sealed class Song(Score score, Passage[] passages, int first = 0)
{
    static readonly ConcurrentBag<Orchestra> orchestras = [];

    volatile int made = first;
    int ordered = first;

    /// <summary>Told by whoever plays it.</summary>
    public volatile int heard = first;

    public bool isBeingMade => made != ordered;

    /// <summary>Has the next part made as soon as there is a place for it.</summary>
    public void Prepare()
    {
        int part = ordered;
        if (isBeingMade || part > heard + 1 || score.Part(part) is not { } section) return;
        ordered++;
        SoundThreads.Do(() =>
        {
            if (!orchestras.TryTake(out var orchestra)) orchestra = new Orchestra();
            orchestra.Play(score, section, passages[part % passages.Length]);
            orchestras.Add(orchestra);
            made = part + 1;
        });
    }

    public Passage? Ready(int part) => part < made ? passages[part % passages.Length] : null;

    public bool IsOver(int part) => score.Part(part) == null;
    public bool IsReady(int part) => part < made || IsOver(part);
}
