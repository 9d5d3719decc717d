namespace Shardwake;

/// <summary>The heart gathers its armour and travels between ten places. It attacks as it leaves, and where it arrives; then it rests.</summary>
public sealed partial class B06_Controller
{
    public const int Born = 200, Gathers = 203, Rests = 250, Travels = 260;

    const float BirthRate = 0.05f, RestTime = 32;

    /// <summary>
    /// Seen from the middle of the screen: where to, how many ticks it takes, what it leaves behind as it departs, and what
    /// it releases there.
    /// </summary>
    static readonly (Vector2 place, float ticks, Template[] departure, Template[] arrival)[] travels =
    [
        (new(5, 0), 19, [], [KeeperTemplates.Atom, KeeperTemplates.Sweep]),
        (new(10, 0), 19, [], [KeeperTemplates.LaserFan]),
        (new(10, -5), 96, [KeeperTemplates.Spiral, KeeperTemplates.WideSpiral], [KeeperTemplates.Atom, KeeperTemplates.Sweep]),
        (new(-3, -6), 48, [KeeperTemplates.Volleys], [KeeperTemplates.Atom]),
        (new(10, 5), 38, [KeeperTemplates.Sweep], [KeeperTemplates.Atom]),
        (new(10, -5), 96, [KeeperTemplates.Spiral, KeeperTemplates.WideSpiral], [KeeperTemplates.Atom, KeeperTemplates.Sweep]),
        (new(3, 0), 19, [], [KeeperTemplates.LongSweep]),
        (new(10, 0), 32, [], [KeeperTemplates.LaserFan, KeeperTemplates.Volleys]),
        (new(10, 6), 19, [], [KeeperTemplates.Atom, KeeperTemplates.Sweep]),
        (new(-3, 6), 48, [KeeperTemplates.Volleys], [KeeperTemplates.Atom]),
    ];

    /// <summary>So many of them show all that it has.</summary>
    const int Ideas = 4;

    /// <summary>The next of them.</summary>
    int movePhase;
    bool hasShownHeart;

    void BeginHeart()
    {
        BeginForm(Heart, secondFormHp, "label_bossname_core_plasmoid", TppMessage.TPP_MSG_FINALBOSS_FORM2);
        game.ambientFader.currentAmbientProfile = KeeperMoods.Heart;
        core.hexWall.isBeating = true;
        speedTunnel.state = B06_SpeedTunnel.Spinning;
        Audio.Play(Sounds.CoreAway, goCore.position);
        Enter(Born, from: goCore.position, to: rail);
    }

    void FightAsHeart(bool mayAct)
    {
        switch (state)
        {
            case Born when Glide(goCore, BirthRate):
                foreach (var shell in fracShells) shell.owner.active = true;
                Enter(Gathers, pause: 60);
                break;
            case Gathers when mayAct:
                hpManagerCore.isInvulnerable = false;
                Depart();
                break;
            case Rests when mayAct || isBroken:
                Depart();
                break;
            case Travels when Glide(goCore, 1 / travels[movePhase].ticks):
                Release(travels[movePhase].arrival);
                movePhase = (movePhase + 1) % travels.Length;
                hasShownHeart |= movePhase == Ideas;
                Enter(Rests, RestTime);
                break;
        }
        if (isBroken) hpManagerCore.isInvulnerable = true;
        if (isBroken && hasShownHeart) BeginLight();
    }

    /// <summary>It rests no more, and ends when it has shown what it has.</summary>
    bool isBroken => totalHP <= EndOfForm;

    void Depart()
    {
        var next = travels[movePhase];
        Enter(Travels, from: goCore.position, to: rail + new Vector3(next.place, 0));
        Release(next.departure);
    }

    /// <summary>What has arms rides on the core; the rest flies on its own.</summary>
    void Release(Template[] weapons)
    {
        foreach (var weapon in weapons)
        {
            var made = Pool.Spawn(weapon, goCore.position);
            if (made.Get<B06_CoreWeapon>() is not { } rig) continue;
            rig.bossController = this;
            made.SetParent(goCore);
        }
    }
}
