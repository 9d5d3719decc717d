namespace Shardwake;

/// <summary>The Dagger's hull: four parts that open together, and its flames. Whoever flies it writes its angles.</summary>
[Order(Acts.Behaviour + 1)]
public sealed class BladeShip_Body : Component
{
    public const string OpenLid = "OpenLid", IdleClose = "IdleClose", IdleOpen = "IdleOpen";

    [Needed] public Animator animShellUpper = null!, animShellLower = null!, animMidUpper = null!, animMidLower = null!;
    [Needed] public BladeShip_Exhaust exhaustUpper = null!, exhaustLower = null!;

    public float exhaustLength = 2.5f;

    /// <summary>Degrees. Pan 90 looks to the right, tilt 90 dives.</summary>
    public float tilt, pan = 90, roll;

    /// <summary>What the lids have been told, and whether they have got there.</summary>
    public bool opensLids
    {
        get => animShellUpper.GetBool(OpenLid);
        set
        {
            if (value == opensLids) return;
            foreach (var part in hull) part.Set(OpenLid, value);
            Audio.Play(Sounds.Clang, owner.position);
        }
    }
    public bool isOpen => animShellUpper.state == IdleOpen;

    Animator[] hull => [animShellUpper, animShellLower, animMidUpper, animMidLower];

    /// <summary>At once, and without a sound.</summary>
    public void Hold(bool open)
    {
        foreach (var part in hull)
        {
            part.Set(OpenLid, open);
            part.Play(open ? IdleOpen : IdleClose);
        }
    }

    protected override void OnStarted() => Show();

    protected override void OnFrame() => Show();

    void Show()
    {
        (tilt, pan, roll) = (tilt % 360, pan % 360, roll % 360);
        owner.eulerAngles = new Vector3(tilt, pan, roll);
        exhaustUpper.exhaustLength = exhaustLower.exhaustLength = exhaustLength;
    }
}
