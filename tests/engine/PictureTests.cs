/*
 * Renders small worlds into pictures through Snapshot and compares pixels with what the geometry
 * predicts, so the camera, places and pixel coordinates of a test have to be changed together.
 * Objects are set up in a world, stepped where that matters, and Take draws the world into a
 * bitmap. One cube mesh is shared, and scale and colour turn it into walls, roofs and glowing
 * boxes.
 */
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
        // At 90 degrees the view reaches as far up as it is deep, so 100 rows stand for the depth:
        // the front of Near, 3.5 away and 1.5 to 2.5 down, covers rows 143 to 171.
        test.Add("Camera", new Camera { fieldOfView = 90 });
        // Turned to shine straight down. The light from around is equal on every side, so top and
        // front differ by the sun alone.
        test.Add("Sun", new Sun()).localEulerAngles = new Vector3(90, 0, 0);

        // seen from a little above, so that its lit top shows below its dark front
        Place("Near", new Vector3(0, -2, 4), Color.Hex(0xc0c0c0));
        Place("Glowing", new Vector3(-2, 2, 4), Color.Black).Get<MeshRenderer>()!.emission = new Color(0, 3, 0);
        Place("Far", new Vector3(80, 80, 120), Color.White).localScale = new Vector3(30);
        Place("Roof", new Vector3(0.5f, 8, 4), Color.White);
        test.Step();

        using var snapshot = new Snapshot(356, 200);
        using var picture = snapshot.Take(test.world);
        // Row 138 is on the top of Near, six pixels left and right of its middle; the roof covers
        // x from 0 to 1 and so shades only the right one.
        SKColor top = picture.GetPixel(172, 138), shaded = picture.GetPixel(184, 138), front = picture.GetPixel(178, 157);
        Assert.True(top.Red > front.Red + 80, $"The sun shines from above: top {top}, front {front}");
        Assert.True(top.Red > shaded.Red + 80, $"The roof throws a shadow: {shaded}, beside it {top}");
        SKColor halo = picture.GetPixel(121, 22), sky = picture.GetPixel(178, 100);
        Assert.True(halo.Green > sky.Green + 10, $"A halo around a bright thing: {halo}, elsewhere {sky}");
        // Far begins at 105, beyond the fog's end at 100, so it must look like the empty place
        // mirrored below the middle.
        SKColor far = picture.GetPixel(245, 33), plain = picture.GetPixel(245, 167);
        Assert.True(Math.Abs(far.Red - plain.Red) < 4 && Math.Abs(far.Blue - plain.Blue) < 4, $"Nothing but fog: {far}, {plain}");

        SceneObject Place(string name, Vector3 at, Color color)
        {
            var made = test.Add(name, new MeshRenderer(cube) { color = color });
            made.localPosition = at;
            return made;
        }
    }

    [Fact]
    public void TheSkyTurnsAndTheHazeWithIt()
    {
        using var test = new TestWorld();
        var air = test.world.atmosphere;
        (air.fogStart, air.fogEnd) = (0, 1);
        air.sky = new Sky("Quarters", way => new Color(way.X > 0 ? 1 : 0, way.Y > 0 ? 1 : 0, 0));
        test.Add("Camera", new Camera());
        test.Add("Wall", new MeshRenderer(cube)).localPosition = new(2, 2, 10);
        using var snapshot = new Snapshot(320, 180);
        // Both pixels look up and to the right, where the unturned sky is red and green; a quarter
        // turn brings the purely red quarter there and a half turn the black one. The fog is full
        // from 1 on, so the wall shows the sky's colour behind it.
        foreach (var (turn, seen) in new[] { (0, (true, true)), (90, (true, false)), (180, (false, false)) })
        {
            air.skyRotation = Turn.Euler(0, 0, turn);
            // so do the smaller pictures of slow machines
            snapshot.view.Coarsen();
            using var picture = snapshot.Take(test.world);
            foreach (var (x, y) in new[] { (201, 49), (300, 20) })
                Assert.Equal(seen, (picture.GetPixel(x, y).Red > 100, picture.GetPixel(x, y).Green > 100));
        }
    }

    [Fact]
    public void ManyLampsLightAWallEachItsOwnPart()
    {
        using var test = new TestWorld();
        test.Add("Camera", new Camera { fieldOfView = 90 });
        var wall = test.Add("Wall", new MeshRenderer(cube));
        (wall.localPosition, wall.localScale) = (new(0, 0, 10), new(60, 2, 1));
        float[] places = [.. Enumerable.Range(0, 48).Select(i => i * 0.7f - 16.5f)];
        // A lamp stands 0.3 before the wall and lights a circle of radius 0.58 on it, less than
        // the 0.7 to its neighbour, so a lamp that is left out leaves a dark spot.
        foreach (float x in places) test.Add("Lamp", new PointLight { range = 0.65f, intensity = 20 }).localPosition = new(x, 0, 9.2f);
        using var snapshot = new Snapshot(320, 180);
        using var picture = snapshot.Take(test.world);
        // a unit is 9.5 pixels wide
        Assert.All(places, x => Assert.True(picture.GetPixel((int)(160 + x * 90 / 9.5f), 90).Red > 200, $"No light at {x}"));
    }

    [Fact]
    public void WhatIsAnnouncedIsNotSeenYet()
    {
        using var test = new TestWorld();
        test.Add("Camera", new Camera());
        SceneObject[] items = [.. new[] { Surface.Solid, Surface.Glass, Surface.Light }.SelectMany((surface, i) => new[] { true, false }.Select(isAwake =>
        {
            var made = test.Add("Cube", new MeshRenderer(cube) { surface = surface, color = new Color(0.3f, 0.3f, 0.3f, 0.5f) });
            (made.localPosition, made.active) = (new(i * 2 - 2, isAwake ? 1 : -1, 8), isAwake);
            return made;
        }))];
        using var snapshot = new Snapshot(320, 180);
        using var before = snapshot.Take(test.world);
        // Holds awake and sleeping items of three surfaces; neither may change a pixel in the four
        // pictures that follow.
        test.world.visuals.coming = items;
        for (int i = 0; i < 4; i++)
        {
            using var after = snapshot.Take(test.world);
            Assert.Equal(before.Pixels, after.Pixels);
        }
    }

    /// <summary>Others would judder on a screen that doesn't keep time with the game, or smear across it.</summary>
    [Theory]
    [InlineData(2, 1, 2)]
    [InlineData(2, 0.5f, 1)]
    [InlineData(2, 0.25f, 0.5f)]
    [InlineData(5, 0.5f, 5)]
    public void WhatMovesIsSeenOnItsWayUnlessItWasPutElsewhere(float way, float part, float seenAt)
    {
        using var test = new TestWorld();
        test.Add("Camera", new Camera { fieldOfView = 90 });
        var parent = test.Add("Parent");
        parent.Child("Cube", new(0, 0, 10), cube => cube.Add(new MeshRenderer(PictureTests.cube) { emission = Color.White }));
        using var snapshot = new Snapshot(320, 180);
        test.Step();
        // Remember keeps the places before the move, and Take blends from them by part: 0.25 of a
        // way of 2 is 0.5. A leap of 5 in one step counts as put elsewhere and shows at 5 at once.
        snapshot.view.Remember(test.world);
        test.Step();
        parent.position = new(way, 0, 0);
        using var picture = snapshot.Take(test.world, part);
        var bright = Enumerable.Range(0, 320).Where(x => picture.GetPixel(x, 90).Red > 200).ToList();
        // a unit is 9 pixels wide
        Assert.InRange(bright.Average(), 159.5 + seenAt * 9 - 2, 159.5 + seenAt * 9 + 2);
        Assert.Equal(way, parent.children[0].position.X);
    }

    [Fact]
    public void TwoAtOnceBothShowThePictureOfAWindowOfTheirShape()
    {
        using var test = new TestWorld();
        (test.world.atmosphere.fog, test.world.atmosphere.fogStart, test.world.atmosphere.fogEnd) = (new Color(0, 1, 0), 0, 1);
        test.Add("Camera", new Camera());
        using var flat = new Snapshot(320, 180);
        using var tall = new Snapshot(160, 190);
        using var flatPicture = flat.Take(test.world);
        using var tallPicture = tall.Take(test.world);
        Assert.True(flatPicture.GetPixel(317, 2).Green > 150);
        // A picture 160 wide is 90 high at 16 to 9, which leaves bars of 50 rows in a height of
        // 190: row 48 is bar, row 52 is picture.
        Assert.Equal(0, tallPicture.GetPixel(80, 48).Green);
        Assert.True(tallPicture.GetPixel(80, 52).Green > 150);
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
        // No step runs between the two pictures, so hiding the ship is the only change. Its pixels
        // must be neither too few to see nor more than 4000 of the 57600.
        var changed = with.Pixels.Zip(without.Pixels).Where(pair => Math.Abs(pair.First.Red - pair.Second.Red) > 60).ToList();
        Assert.InRange(changed.Count, 100, 4000);
    }
}
