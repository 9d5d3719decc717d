/*
 * Keeps the lamps whose reach comes closest to the eye and tells which of them touch a box. Read
 * must run first in a picture: it fills the frame's lamps and the places that Near tests. Bit i of
 * Near's result stands for lamp i in the frame.
 */
namespace Shardwake.Engine;

/// <summary>Finds the lamps that light an object.</summary>
sealed class LampPicker
{
    readonly (float distance, PointLight lamp)[] nearest = new (float, PointLight)[FrameBlock.MostLamps];
    readonly Vector4[] places = new Vector4[FrameBlock.MostLamps];
    int count;

    /// <summary>Takes in the lamps nearest to the eye.</summary>
    public void Read(List<PointLight> lamps, ref FrameBlock frame)
    {
        count = 0;
        var eye = frame.eye.AsVector3();
        foreach (var lamp in lamps)
        {
            if (lamp.intensity <= 0 || lamp.range <= 0) continue;
            // Measured to the edge of its reach: range 10 at 12 away gives 2, and below zero the
            // eye is inside.
            float distance = Vector3.Distance(lamp.owner.position, eye) - lamp.range;
            int at = count;
            while (at > 0 && nearest[at - 1].distance > distance) at--;
            if (at == nearest.Length) continue;
            count = Math.Min(count + 1, nearest.Length);
            // Makes room at the insertion point. When all 64 are taken, inserting at 10 moves 53
            // entries and the farthest drops out.
            Array.Copy(nearest, at, nearest, at + 1, count - at - 1);
            nearest[at] = (distance, lamp);
        }
        for (int i = 0; i < count; i++)
        {
            var lamp = nearest[i].lamp;
            places[i] = new Vector4(lamp.owner.position, lamp.range);
            frame.lamps[i * 2] = new Vector4(lamp.owner.position, 1 / lamp.range);
            var light = lamp.color.linear * lamp.intensity;
            frame.lamps[i * 2 + 1] = new Vector4(light.r, light.g, light.b, 0);
            // Lets go of the lamp, so that this array doesn't keep it alive.
            nearest[i] = default;
        }
    }

    /// <summary>Those within reach, a bit each.</summary>
    public ulong Near(in Bounds box)
    {
        ulong near = 0;
        for (int i = 0; i < count; i++)
        {
            // The gap between lamp and box along each axis, zero where they overlap.
            var away = Vector3.Max(Vector3.Abs(places[i].AsVector3() - box.center) - box.extents, Vector3.Zero);
            if (away.LengthSquared() < places[i].W * places[i].W) near |= 1ul << i;
        }
        return near;
    }
}
