namespace Shardwake;

/// <summary>Half of the jaw: it slides along the axis of the wheel, and springs.</summary>
public sealed class B01_Lid : Component
{
    const float Reach = 1.12f, OpenSpeed = 2;

    [Needed] public B01_Main bossMain = null!;

    /// <summary>1 or -1.</summary>
    public float openDirection = 1;

    float openProg;

    protected override void OnFrame()
    {
        Clock.AdvanceInSeconds(ref openProg, bossMain.openLids ? OpenSpeed : -OpenSpeed);
        owner.localPosition = new Vector3(Mathfx.Berp(0, Reach, openProg) * openDirection, 0, 0);
    }
}
