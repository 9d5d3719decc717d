/*
 * Follows gradships, turrets and a missile along their ways and counts the shots they fire. LetOut
 * places them relative to the middle of the screen, and the first of the group's enmChildren is
 * usually the one watched. Shots both counts and lets time pass, so calls to it in a row measure
 * successive stretches of a flight. StepUntil with a limit in seconds stands for a deadline the
 * enemy has to meet.
 */
namespace Shardwake.Tests;

public class GradshipTests
{
    /// <summary>
    /// Takes over the shared Audio listener, runs the world for this time and counts the sounds of
    /// light and heavy shots. A shot without a sound is not counted, and a listener set before is
    /// lost.
    /// </summary>
    static int Shots(GameWorld play, float seconds)
    {
        int shots = 0;
        Audio.listener = name => shots += name is Sounds.EnemyShot or Sounds.EnemyShotHeavy ? 1 : 0;
        play.Step((int)(seconds * 60));
        Audio.listener = null;
        return shots;
    }

    /// <summary>
    /// Of four ships two fire, once each, and only at difficulty 2. The first 0.8 seconds, 48
    /// frames, are silent at both.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 2)]
    public void EverySecondOneFiresOnce(int difficulty, int shots)
    {
        using var play = EnemyWorld.Quiet(difficulty);
        play.LetOut(EnemyTemplates.Gradship, new(10, 4, 0), 4, new(4, 0, 0));
        Assert.Equal(0, Shots(play, 0.8f));
        Assert.Equal(shots, Shots(play, 2));
    }

    [Fact]
    public void TheBigOneStopsFiresAndRacesOff()
    {
        using var play = EnemyWorld.Quiet(difficulty: 2);
        var ship = play.LetOut(EnemyTemplates.GradshipBig, new(18, 5, 0)).enmChildren[0];
        play.Step(10);
        // It comes in upside down and has two seconds to roll upright, before the shots are
        // counted.
        Assert.Equal(-1, ship.up.Y, 0.01f);
        play.StepUntil(() => ship.up.Y > 0.999f, 2);
        // every second burst is heard
        Assert.Equal(4, Shots(play, 1.2f));
        play.StepUntil(() => !ship.alive, 3);
        // It left without being shot down, so it counts as missed.
        Assert.Equal(1, stage.enemiesMissed);
    }

    /// <summary>
    /// It starts beyond the right edge and far from the plane of play, reaches Z = 0 left of the
    /// middle, then flies off to the right.
    /// </summary>
    [Fact]
    public void FromBehindItTurnsIntoThePlaneOfPlay()
    {
        using var play = EnemyWorld.Quiet();
        var ship = play.LetOut(EnemyTemplates.GradshipFromBehind, new(14, 5, 0)).enmChildren[0];
        play.Step(2);
        Assert.True(ship.position.X > view.BorderRight + 10);
        Assert.Equal(500 * Lib.vadDistFac, ship.position.Z, 0.01f);
        play.StepUntil(() => MathF.Abs(ship.position.Z) < 0.01f, 6);
        Assert.True(ship.position.X < play.middle.X);
        Assert.Equal(1, ship.forward.X, 0.01f);
        play.StepUntil(() => !ship.alive, 6);
    }

    /// <summary>Also while it can still be seen.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void WhoIsShotDownFiresNoMore(bool isHit, int shots)
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        var turret = play.LetOut(IceEnemies.TurretAlert, new(14, 5, 0)).enmChildren[0];
        // More than enough to kill it, but one that has just come in can stay in view for a while,
        // and in that time it must be silent.
        if (isHit) turret.Hit(strength: 100);
        Assert.Equal(shots, Shots(play, 0.7f));
    }

    /// <summary>The left edge is no place to hide; further inside they only pass.</summary>
    [Theory]
    [InlineData(-14, true)]
    [InlineData(-8, false)]
    public void FromBehindItFindsWhoHides(float at, bool isFound)
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        var ship = play.LetOut(EnemyTemplates.GradshipFromBehind, new(14, 5, 0)).enmChildren[0];
        play.Step(2);
        play.StepUntil(seconds: 6, condition: () =>
        {
            // Done at each check of the condition, to hold the ship at its place on the screen
            // while the camera moves.
            play.ship.owner.position = play.middle + new Vector3(at, -3, 0);
            return ship.Get<Collider>()!.enabled;
        });
        // The ship is held 3 below the middle and the enemy was let out 5 above it. It takes on
        // the height of the ship at -14 but keeps its own when the ship is at -8.
        Assert.Equal(isFound ? -3 : 5, ship.position.Y - play.middle.Y, 0.1f);
    }

    /// <summary>Each member rides through all the nodes, which travel with the camera.</summary>
    [Fact]
    public void TheCurveLeadsThroughTheNodes()
    {
        using var play = EnemyWorld.Quiet();
        var group = play.LetOut(EnemyTemplates.SplineGradship, new(14, 0, 0), 2, new(4, 0, 0), new(4, 6, 0), new(-4, -6, 0), new(-30, 0, 0));
        var riders = group.enmChildren.ToArray();
        // Nodes are compared relative to the middle because they move with the camera. The second
        // is waited for only after a rider has come within half a unit of the first.
        foreach (var node in new Vector3[] { new(4, 6, 0), new(-4, -6, 0) })
            play.StepUntil(() => riders.Any(rider => Vector3.Distance(rider.position - play.middle, node) < 0.5f), 8);
        play.StepUntil(() => riders.All(rider => !rider.alive), 8);
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(-5, -1)]
    public void ATurretNeverAimsIntoItsMount(float node, int up)
    {
        using var play = EnemyWorld.Quiet();
        play.rail.ctStopCamera = true;
        play.FlyIn();
        var turret = play.LetOut(EnemyTemplates.Turret, new(0, up * 4, 0), 1, default, new Vector3(0, node, 0) * 2).enmChildren[0].Get<MovTurret>()!;
        play.Step(180);
        Assert.Equal(up, turret.turretBase.up.Y, 0.01f);
        // The ship is to the left, so the aim must point mostly left, yet lean to the side the
        // base's up points to: upward for up = 1, downward for -1.
        Assert.True(turret.turretVisor.forward is { X: < -0.9f } aim && aim.Y * up > 0);
    }

    [Fact]
    public void TheMissileFallsBackBeforeItRaces()
    {
        using var play = EnemyWorld.Quiet();
        var missile = Pool.Spawn(EnemyShotTemplates.BladeShipMissile, play.middle);
        missile.Get<ProjectileBladeShipMissile>()!.missileTargetY = 200;
        float start = missile.position.X, y = missile.position.Y;
        // Three readings: ahead of the start after 18 frames, behind that point after 90, and past
        // it again within three more seconds.
        play.Step(18);
        float ahead = missile.position.X;
        play.Step(72);
        float back = missile.position.X;
        Assert.True(ahead > start && back < ahead);
        // it shows the height at which it will come
        Assert.Equal(y + 200 * Lib.vadDistFac, missile.position.Y, 0.01f);
        play.StepUntil(() => missile.position.X > ahead, 3);
        play.StepUntil(() => !missile.alive, 3);
    }
}
