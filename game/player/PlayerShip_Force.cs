namespace Shardwake;

/// <summary>Up to four shards that fly with the ship in one of four positions. Two buttons move them.</summary>
public sealed class PlayerShip_Force : Component
{
    /// <summary>What <see cref="myState"/> tells: a move was just asked for, or where the shards are.</summary>
    public const int Change = 1, Back = 10, MiddleBack = 20, MiddleFront = 30, Front = 40;

    const float HeightRate = 0.8f, PulseRate = 25, StoneTurnRate = 6.25f, CircleRadius = 0.75f, Halo = 0.35f;

    public bool isPlayerTwo;
    [Needed] public Shooting playerShootingScript = null!;

    /// <summary>What the shards gather around, and from whose height they feel for walls.</summary>
    [Needed] public SceneObject ship = null!;
    public SceneObject[] objForceShard = [];

    /// <summary>The light around each shard, and its stone, which always faces the camera.</summary>
    public Renderer[] glows = [], stones = [];

    /// <summary>Degrees a second that gathered shards spin, and moves a second.</summary>
    public float rotationSpeed = 180, switchSpeed = 4;
    public string moveForceRightSound = Sounds.ForceRight, moveForceLeftSound = Sounds.ForceLeft;

    public int myState = Front;

    /// <summary>0 back to 3 front; 4 until the first move.</summary>
    public int forcePosition = 4;

    /// <summary>Which shards are in use and settled.</summary>
    public readonly bool[] entActive = new bool[4];

    /// <summary>All shards share one point, ahead or behind.</summary>
    public bool isGathered => myState is Front or Back;

    readonly ShardPose[] from = new ShardPose[4], now = new ShardPose[4];
    readonly float[] yAdjustment = new float[4];
    float prog = 1, spin, pulse, stoneTurn, circle;
    int weaponBefore;
    bool released = true;

    InputPlayer player => Input.players[isPlayerTwo ? 1 : 0];
    static int weapon => game.playerWpnType;

    /// <summary>Where a death leaves it.</summary>
    public void ReturnToFront() => (myState, forcePosition) = (Front, 3);

    protected override void OnStarted() => weaponBefore = weapon;

    protected override void OnFrame()
    {
        if (weapon != weaponBefore && !isGathered) myState = Change;
        weaponBefore = weapon;
        if (isGathered) spin = (spin + rotationSpeed * Time.delta) % 360;
        if (myState == Change && forcePosition <= 3) StartChange();
        Clock.AdvanceInSeconds(ref prog, switchSpeed);
        for (int i = 0; i < objForceShard.Length; i++) Place(i);
        if (Time.scale > 0 && !playerShootingScript.pShip.playerStats.hasReachedStageGoal) ReadButtons();
        ShowShards();
        Glow();
    }

    void StartChange()
    {
        prog = 0;
        now.CopyTo(from, 0);
        myState = (forcePosition + 1) * 10;
    }

    void Place(int shard)
    {
        var target = ShardFormations.Get(myState, weapon, shard);
        if (isGathered || prog < 1) yAdjustment[shard] = 0;
        else KeepOutOfWalls(shard, ship.position.Y + target.offset.Y);
        target = target with { offset = target.offset + new Vector3(0, yAdjustment[shard], 0) };

        now[shard] = ShardPose.Blend(from[shard], target, prog);
        var item = objForceShard[shard];
        item.position = ship.position + now[shard].offset;
        item.rotation = Turn.Euler(now[shard].tilt, now[shard].pan, isGathered ? spin + 90 * shard : 0);
    }

    /// <summary>Shards 1 and 3 stand above the ship, 2 and 4 below: what is between pulls them to its surface.</summary>
    void KeepOutOfWalls(int shard, float wantedHeight)
    {
        float height = objForceShard[shard].position.Y;
        var origin = objForceShard[shard].position with { Y = ship.position.Y };
        var way = shard % 2 == 0 ? Vector3.UnitY : -Vector3.UnitY;
        bool isBlocked = Physics.Ray(origin, way, MathF.Abs(height - origin.Y), Layers.Ground, out var hit);
        yAdjustment[shard] += ((isBlocked ? hit.point.Y : wantedHeight) - height) * HeightRate * Clock.ticks;
    }

    void ReadButtons()
    {
        int before = forcePosition;
        bool left = player.Held(Actions.ForceLeft), right = player.Held(Actions.ForceRight);
        if (playerShootingScript.localForceLevel < 1)
        {
            forcePosition = 3;
        }
        else if (released && left && TutorialGates.Allow(TutorialGates.ForceLeft))
        {
            released = false;
            if (forcePosition > 0) Move(-1, moveForceLeftSound);
        }
        else if (released && right && TutorialGates.Allow(TutorialGates.ForceRight))
        {
            released = false;
            if (forcePosition < 3) Move(1, moveForceRightSound);
        }
        released |= !left && !right;
        if (forcePosition != before) myState = Change;
    }

    void Move(int by, string sound)
    {
        forcePosition += by;
        Audio.Play(sound, owner.position);
    }

    void ShowShards()
    {
        for (int i = 0; i < objForceShard.Length; i++)
        {
            bool inUse = i < playerShootingScript.localForceLevel;
            objForceShard[i].active = inUse;
            entActive[i] = inUse && prog == 1;
        }
    }

    void Glow()
    {
        var color = MainWeapons.current.shardLight * (1.1f + 0.35f * Clock.Swing(ref pulse, PulseRate));
        // gathered shards share one point and circle it, each on its own side
        circle = Clock.Toward(circle, isGathered ? CircleRadius : 0, 0.5f);
        stoneTurn = (stoneTurn + StoneTurnRate * Clock.ticks) % 360;
        for (int i = 0; i < glows.Length; i++)
        {
            glows[i].color = color * Halo;
            stones[i].color = color;
            var look = glows[i].owner;
            look.localPosition = new Vector3(0, circle, 0);
            look.rotation = Turn.Euler(0, 0, stoneTurn);
        }
    }
}
