namespace Shardwake.Engine;

/// <summary>A score being played. Its sections are made in the background, in the order in which they are heard.</summary>
sealed class Song
{
    readonly Score score;
    readonly ScoreSection[] sections;
    readonly Passage?[] made;
    readonly int[] order;
    volatile bool isDropped;

    public Song(Score score)
    {
        this.score = score;
        sections = [.. score.sections.Distinct()];
        order = [.. score.sections.Select(section => Array.IndexOf(sections, section))];
        made = new Passage?[sections.Length];
        Make(0, new Orchestra(score));
    }

    void Make(int index, Orchestra orchestra)
    {
        if (index == sections.Length || isDropped) return;
        Workshop.Do(() =>
        {
            Volatile.Write(ref made[index], orchestra.Play(sections[index]));
            Make(index + 1, orchestra);
        });
    }

    /// <summary>Nobody will hear the rest.</summary>
    public void Drop() => isDropped = true;

    public bool isReady => Volatile.Read(ref made[^1]) != null;

    public Passage? Ready(int part) => Volatile.Read(ref made[order[part]]);

    /// <summary>-1 after the last part of a piece that ends.</summary>
    public int After(int part) => part + 1 < order.Length ? part + 1 : score.loop;
}
