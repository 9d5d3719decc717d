namespace Shardwake.Engine;

/// <summary>Keys or buttons. One that is pressed and let go between two frames still counts for one.</summary>
sealed class Switches(int count)
{
    readonly bool[] held = new bool[count], tapped = new bool[count];

    public bool this[int index] => held[index] || tapped[index];

    public void Set(int index, bool down)
    {
        if ((uint)index >= (uint)held.Length) return;
        held[index] = down;
        tapped[index] |= down;
    }

    public void EndFrame() => Array.Clear(tapped);

    public void ReleaseAll()
    {
        Array.Clear(held);
        Array.Clear(tapped);
    }
}
