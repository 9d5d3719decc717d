using System.Runtime;

namespace Shardwake.Engine;

/// <summary>Puts off the collection of garbage.</summary>
public static class Leisure
{
    /// <summary>More than a stage, its rehearsal and the making of all sounds leave behind.</summary>
    const long Room = 200_000_000;

    /// <summary>Collects now, then not before so much has been made: call it where nobody sees the game stand still.</summary>
    public static void Begin()
    {
        try
        {
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // the room was used up in this moment
        }
        GC.TryStartNoGCRegion(Room);
    }
}
