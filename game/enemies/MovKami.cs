namespace Shardwake;

/// <summary>Crosses the screen over or under the ship; once past, it dives at the ship's height and crashes into what is there.</summary>
public sealed class MovKami : EnemyBehaviour
{
    const float DiveSpeed = 120, TurnPerFrame = 0.065f;

    [Needed] public CharacterMover cCon = null!;
    public float currentSpeed = 25;
    public string sndGrpKamiGo = Sounds.WhooshLarge;

    bool isDiving;
    Vector3 currentTarget;

    protected override void OnStarted()
    {
        currentTarget = owner.position - new Vector3(4000, 0, 0) * Lib.vadDistFac;
        cCon.mask = 1 << Layers.Default | 1 << Layers.Scenery;
        cCon.touched = _ => Crash();
    }

    protected override void OnFrame()
    {
        if (isDiving) currentSpeed = Clock.Toward(currentSpeed, DiveSpeed, 0.05f);
        else if (target is { } ship && owner.position.X <= ship.position.X) Dive(ship.position);

        TurnTowards(currentTarget, TurnPerFrame);
        // it keeps up with the rail, also in its dive, or it would fall behind the ship
        var speed = owner.forward * (currentSpeed * Lib.vadDistOverTimeFac) + new Vector3(view.GetCamScrollSpeed(), 0, 0);
        cCon.Move(speed * Time.delta);
    }

    void Dive(Vector3 ship)
    {
        isDiving = true;
        currentSpeed = 0;
        currentTarget = owner.position + new Vector3(-100, ship.Y > owner.position.Y ? 2000 : -2000, 0) * Lib.vadDistFac;
        Sound(sndGrpKamiGo);
    }
}
