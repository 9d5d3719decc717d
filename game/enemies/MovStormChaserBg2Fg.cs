namespace Shardwake;

/// <summary>Overtakes far behind the field and turns into it, faster than all others.</summary>
public sealed class MovStormChaserBg2Fg : MovBg2Fg
{
    public MovStormChaserBg2Fg() => (gap, speedBehind, speedRight, speedLeft) = (180, 70, 70, 80);

    /// <summary>From the right the last of the group comes first.</summary>
    protected override int place => reverseDirection ? serialNumber : groupSize - serialNumber;
}
