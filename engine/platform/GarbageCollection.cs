using System.Runtime;

namespace Shardwake.Engine;

/// <summary>Puts off the collections of garbage, each of which makes the game stand still for a moment.</summary>
public static class GarbageCollection
{
    /// <summary>More than a stage, its rehearsal and the making of all sounds leave behind. macOS grants hardly enough.</summary>
    public static readonly long Room = OperatingSystem.IsMacOS() ? 240_000_000 : 300_000_000;

    /// <summary>Collects now, then not before so much has been made: call it where nobody sees the game stand still.</summary>
    public static void PutOff(long moreRoom = 0)
    {
        try
        {
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // the room was used up in this moment
        }
        // putting off alone collects nothing while the system has memory left
        GC.Collect();
        try
        {
            GC.TryStartNoGCRegion(Room + moreRoom);
        }
        catch (ArgumentOutOfRangeException)
        {
            // this system grants less: the game stands still now and then
        }
    }
}
