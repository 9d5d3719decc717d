using System.Collections;

namespace Shardwake;

/// <summary>Keeps the online leaderboards from being asked too often.</summary>
public sealed partial class GameManager
{
    public enum CallSlotType { Upload, Download }

    const int SlotCount = 99;

    /// <summary>Seconds that a call takes up its slot.</summary>
    public float downloadSlotTimer = 999, uploadSlotTimer = 999;
    public readonly bool[] callSlotsDownload = new bool[SlotCount], callSlotsUpload = new bool[SlotCount];

    public int GetFreeCallSlotsAmount(CallSlotType type) => Slots(type).Count(taken => !taken);
    public int GetOccupiedCallSlotsAmount(CallSlotType type) => SlotCount - GetFreeCallSlotsAmount(type);
    public bool CheckForFreeCallSlot(CallSlotType type) => GetFreeCallSlotsAmount(type) > 0;

    /// <summary>Takes a slot for a while. -1 when all are taken: then don't call.</summary>
    public int ReserveFreeCallSlot(CallSlotType type)
    {
        int slot = Array.IndexOf(Slots(type), false);
        if (slot >= 0) StartRoutine(RegisterCall(type, slot));
        else Log.Info($"ReserveFreeCallSlot [{type}]: No free slot found!");
        return slot;
    }

    public IEnumerator RegisterCall(CallSlotType type, int slot)
    {
        Slots(type)[slot] = true;
        yield return Wait.Seconds(type == CallSlotType.Download ? downloadSlotTimer : uploadSlotTimer);
        Slots(type)[slot] = false;
    }

    bool[] Slots(CallSlotType type) => type == CallSlotType.Download ? callSlotsDownload : callSlotsUpload;
}
