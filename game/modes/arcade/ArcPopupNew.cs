using System.Globalization;

namespace Shardwake;

/// <summary>Rises, fast at first, and fades, all within the picture. What is earned close by at nearly the same time joins it.</summary>
public sealed class ArcPopupNew : Component
{
    const float Distance = 3, Speed = 0.25f, Near = -1.5f;
    const float JoinSeconds = 0.15f, JoinReach = 2;

    /// <summary>From the border of the play field to the middle of a number that is seen whole.</summary>
    static readonly Vector3 inset = new(2.6f, 1.5f, 0);
    static readonly Color fresh = UIColors.Text, faded = UIColors.Accent.WithAlpha(0);

    [Needed] public TextRenderer damageText = null!;

    Vector3 start;
    float rise, fade, sinceShown;
    int points;

    public bool Joins(Vector3 place) =>
        owner.active && sinceShown < JoinSeconds && Vector3.Distance(start, place with { Z = Near }) < JoinReach;

    public void Add(int more)
    {
        points += more;
        damageText.text = points.ToString("n0", CultureInfo.InvariantCulture);
        fade = sinceShown = 0;
    }

    public void Show(int first, Vector3 place)
    {
        start = place with { Z = Near };
        rise = points = 0;
        Add(first);
        Move();
        owner.active = true;
    }

    protected override void OnFrame()
    {
        sinceShown += Time.delta;
        Clock.Advance(ref rise, Speed);
        bool isOver = Clock.Advance(ref fade, Speed) || game.sceneLoaderAsync.loadingInProgress;
        Move();
        if (isOver) owner.active = false;
    }

    void Move()
    {
        var risen = start with { Y = Mathfx.Sinerp(start.Y, start.Y + Distance, rise) };
        Vector3 lowest = new(view.BorderLeft, view.BorderBottom, Near), highest = new(view.BorderRight, view.BorderTop, Near);
        owner.position = Vector3.Clamp(risen, lowest + inset, highest - inset);
        damageText.color = Mathfx.Coserp(fresh, faded, fade);
    }
}
