/*
 * Gathers the camera, sun, sky light, fog and dimming of one picture into a block of plain values.
 * The constructor reads them from the world and its atmosphere. It leaves the lamps at zero, and
 * LampPicker.Read writes them afterwards.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>What all shaders know about a picture; the same layout as in frame.glsl.</summary>
[StructLayout(LayoutKind.Sequential)]
struct FrameBlock
{
    /// <summary>
    /// LampPicker.Near gives each lamp one bit of a ulong, so more than 64 would not fit.
    /// </summary>
    public const int MostLamps = 64;

    /// <summary>Far things take on the colour of the sky behind them, so that they melt into it.</summary>
    const float SkyInFog = 0.7f;

    /// <summary>
    /// Two vectors per lamp: place with 1 / range, then light.
    /// </summary>
    [InlineArray(MostLamps * 2)]
    public struct LampArray { Vector4 first; }

    public Matrix4x4 viewProjection, shadowView, skyView;
    public Vector4 eye, viewRight, viewUp, viewForward;
    public Vector4 sunWay;
    public Color sunLight, skyLight, sideLight, groundLight, fog, skyTint;
    public Vector4 fogRange, dimRange;
    public LampArray lamps;

    public FrameBlock(World world, Camera camera, Target target)
    {
        var eye = camera.owner;
        var air = world.atmosphere;
        viewProjection = camera.view * camera.projection;
        skyView = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(air.skyRotation));
        this.eye = new Vector4(eye.position + camera.shake, 1);
        // The spare fourth component carries the width of a pixel as a share of the target; viewUp
        // does the same for the height.
        viewRight = new Vector4(eye.right * camera.halfHeight * PictureArea.Aspect, 1f / target.width);
        viewUp = new Vector4(eye.up * camera.halfHeight, 1f / target.height);
        viewForward = new Vector4(eye.forward, 0);
        // Only the first sun counts; without one, its direction and light stay zero.
        if (world.visuals.suns.Count > 0)
        {
            var sun = world.visuals.suns[0];
            sunWay = new Vector4(-sun.owner.forward, sun.shadowStrength);
            sunLight = sun.color.linear * sun.intensity;
        }
        (skyLight, sideLight, groundLight) = (air.skyLight.linear, air.sideLight.linear, air.groundLight.linear);
        (fog, skyTint) = (air.fog.linear, air.skyTint);
        // Fog from 10 to 60 stores 10 and 1 / 50 = 0.02. The lower limit avoids a division by zero
        // when start and end meet.
        fogRange = new Vector4(air.fogStart, 1 / MathF.Max(air.fogEnd - air.fogStart, 0.001f), air.sky == null ? 0 : SkyInFog, 0);
        dimRange = new Vector4(air.dimStart, 1 / MathF.Max(air.dimEnd - air.dimStart, 0.001f), air.dimming, 0);
    }
}
