namespace Shardwake;

/// <summary>Rises, fast at first, and fades.</summary>
public sealed class ArcPopupNew : Component
{
    const float Distance = 3, Speed = 0.25f, Near = -1.5f;
    static readonly Color fresh = UIColors.Text, faded = UIColors.Accent.WithAlpha(0);

    [Needed] public TextRenderer damageText = null!;

    Vector3 start;
    float prog;

    protected override void OnEnabled()
    {
        start = owner.position with { Z = Near };
        prog = 0;
        Move();
    }

    protected override void OnFrame()
    {
        bool isOver = Clock.Advance(ref prog, Speed) || game.sceneLoaderAsync.loadingInProgress;
        Move();
        if (isOver) owner.active = false;
    }

    void Move()
    {
        owner.position = start with { Y = Mathfx.Sinerp(start.Y, start.Y + Distance, prog) };
        damageText.color = Mathfx.Coserp(fresh, faded, prog);
    }
}
