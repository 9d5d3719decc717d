using System.Globalization;

namespace Shardwake;

/// <summary>Rises, fast at first, and fades. What is earned close by at nearly the same time joins it.</summary>
public sealed class ArcPopupNew : Component
{
    const float Distance = 3, Speed = 0.25f, Near = -1.5f;
    const float JoinSeconds = 0.15f, JoinReach = 2;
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
        owner.position = start with { Y = Mathfx.Sinerp(start.Y, start.Y + Distance, rise) };
        damageText.color = Mathfx.Coserp(fresh, faded, fade);
    }
}
