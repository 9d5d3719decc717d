using System.Collections.Concurrent;

namespace Shardwake.Engine;

/// <summary>
/// A score being played. Its parts are counted from the beginning, through every repetition, and each is made in the
/// background while the one before is heard.
/// </summary>
/// <param name="passages">Three: what is heard, what still rings on from before, and what comes next.</param>
sealed class Song(Score score, Passage[] passages)
{
    static readonly ConcurrentBag<Orchestra> orchestras = [];

    volatile int made;
    int ordered;

    /// <summary>Told by whoever plays it.</summary>
    public volatile int heard;

    public bool isBeingMade => made != ordered;

    /// <summary>Has the next part made as soon as there is a place for it.</summary>
    public void Prepare()
    {
        int part = ordered;
        if (isBeingMade || part > heard + 1 || Find(part) is not { } section) return;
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

    public bool IsOver(int part) => Find(part) == null;
    public bool IsReady(int part) => part < made || IsOver(part);

    ScoreSection? Find(int part)
    {
        int count = score.sections.Count;
        if (part < count) return score.sections[part];
        return score.isEndless ? score.sections[score.loop + (part - count) % (count - score.loop)] : null;
    }
}
