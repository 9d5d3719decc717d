using SkiaSharp;

namespace Shardwake.Tests;

/// <summary>Reads back what the graphics card has drawn.</summary>
[Collection("screen")]
public sealed class PictureTests
{
    static readonly Mesh cube = new MeshBuilder("Cube").Paint(0xffffff).Box(default, Vector3.One).Build();

    [Fact]
    public void ShowsLightShadowHaloAndFogWhereTheyBelong()
    {
        using var test = new TestWorld();
        var air = test.world.atmosphere;
        (air.fog, air.fogStart, air.fogEnd) = (Color.Hex(0x204080), 20, 100);
        (air.skyLight, air.sideLight, air.groundLight) = (Color.Hex(0x202020), Color.Hex(0x202020), Color.Hex(0x202020));
        test.Add("Camera", new Camera { fieldOfView = 90, aspect = 1 });
        test.Add("Sun", new Sun()).localEulerAngles = new Vector3(90, 0, 0);

        // seen from a little above, so that its lit top shows below its dark front
        Place("Near", new Vector3(0, -2, 4), Color.Hex(0xc0c0c0));
        Place("Glowing", new Vector3(-2, 2, 4), Color.Black).Get<MeshRenderer>()!.emission = new Color(0, 3, 0);
        Place("Far", new Vector3(80, 80, 120), Color.White).localScale = new Vector3(30);
        Place("Roof", new Vector3(0.5f, 8, 4), Color.White);
        test.Step();

        using var snapshot = new Snapshot(200, 200);
        using var picture = snapshot.Take(test.world);
        SKColor top = picture.GetPixel(94, 138), shaded = picture.GetPixel(106, 138), front = picture.GetPixel(100, 157);
        Assert.True(top.Red > front.Red + 80, $"The sun shines from above: top {top}, front {front}");
        Assert.True(top.Red > shaded.Red + 80, $"The roof throws a shadow: {shaded}, beside it {top}");
        SKColor halo = picture.GetPixel(43, 22), sky = picture.GetPixel(100, 100);
        Assert.True(halo.Green > sky.Green + 10, $"A halo around a bright thing: {halo}, elsewhere {sky}");
        SKColor far = picture.GetPixel(167, 33), plain = picture.GetPixel(167, 167);
        Assert.True(Math.Abs(far.Red - plain.Red) < 4 && Math.Abs(far.Blue - plain.Blue) < 4, $"Nothing but fog: {far}, {plain}");

        SceneObject Place(string name, Vector3 at, Color color)
        {
            var made = test.Add(name, new MeshRenderer(cube) { color = color });
            made.localPosition = at;
            return made;
        }
    }

    [Fact]
    public void TheShipIsInThePicture()
    {
        using var play = new GameWorld();
        play.Step(120);
        using var snapshot = new Snapshot(320, 180);
        using var with = snapshot.Take(play.world);
        play.ship.owner.active = false;
        using var without = snapshot.Take(play.world);
        var changed = with.Pixels.Zip(without.Pixels).Where(pair => Math.Abs(pair.First.Red - pair.Second.Red) > 60).ToList();
        Assert.InRange(changed.Count, 100, 4000);
    }
}
