/*
 * Follows scenery from a written row to a copy in the world: PlainTable and Prop.Parse read the
 * row, PropKind knows the size and the template, and SceneryPlacer puts the copies down.
 * LevelConverterTest does the same for a single record. The tests run in a bare TestWorld, where
 * the placing object is added first and is roots[0], so copies start at index 1. Written distances
 * are multiplied by Lib.vadDistFac.
 */
namespace Shardwake.Tests;

public class SceneryTests
{
    [Theory]
    [InlineData("_ASTEROID_S_MDL 1 2 3\n\n_ASTEROID_Q_MDL 1 2 3 # new", "line 3", "_ASTEROID_Q_MDL")]
    [InlineData("# rocks\n_ASTEROID_S_MDL 1 2", "line 2", "place")]
    [InlineData("_ASTEROID_S_MDL 1 2 3, 1 2", "line 1", "three numbers")]
    [InlineData("_ASTEROID_S_MDL 1 2 3, 1, 0 9O 0", "line 1", "9O")]
    public void AWrongRowIsToldWithFileAndLine(string text, string line, string trouble)
    {
        var fault = Assert.Throws<FormatException>(() => PlainTable.Parse("stages/Moon.txt", text, Prop.Parse));
        Assert.Contains($"stages/Moon.txt, {line}:", fault.Message);
        Assert.Contains(trouble, fault.Message);
    }

    [Fact]
    public void ACopyHasItsWrittenSizeWhateverItsModel()
    {
        using var test = new TestWorld();
        var box = new MeshBuilder("Box").Box(default, new(4, 2, 1)).Build();
        // The same box pressed flat. Its depth is 0, so a scale cannot be had by dividing by the
        // model's size on that axis.
        var sheet = new Mesh("Sheet", [.. box.vertices.Select(v => v with { position = v.position with { Z = 0 } })], box.indices);
        var kind = new PropKind("Box", new(100, 0, 300), Layers.Scenery, new("Box", o => o.Add(new MeshRenderer(box))));
        var flat = new PropKind("Sheet", new(100, 200, 0), Layers.Default, new("Sheet", o => o.Add(new MeshRenderer(sheet))));
        var placer = new SceneryPlacer("Test", [new(kind, new(10, 0, -20), new(1, 2, 3), new(0, 0, 616.883f)), new(flat, default, new(2), default)])
        {
            offsetUni = new(5, 6, 7),
            execute = false,
        };
        test.Add("Scenery", placer);
        test.Step(2);
        // While execute is off only the placer itself is in the world.
        Assert.Single(test.world.roots);

        placer.execute = true;
        test.Step(3);
        // The placer and two copies, after three frames: the rows are placed once, not in every
        // frame.
        Assert.Equal(3, test.world.roots.Count);
        Assert.Single(test.lines);

        SceneObject first = test.world.roots[1], second = test.world.roots[2];
        // The offset is added as it is; only the written place is multiplied by the factor.
        Near(new Vector3(5, 6, 7) + new Vector3(10, 0, -20) * Lib.vadDistFac, first.position);
        // The kind's size times the row's scale, (100, 0, 300) * (1, 2, 3) = (100, 0, 900),
        // divided by the model's own 4, 2 and 1. A written height of 0 flattens the copy.
        Near(new Vector3(100, 0, 900) * Lib.vadDistFac / new Vector3(4, 2, 1), first.localScale);
        // 616.883 is one full turn more than 256.883.
        Near(new(0, 0, 256.883f), first.eulerAngles, 0.01f);
        // X and Y are divided by the model's 4 and 2, but for the flat Z the row's scale of 2 is
        // taken unchanged.
        Near(new(100 * Lib.vadDistFac / 4 * 2, 200 * Lib.vadDistFac / 2 * 2, 2), second.localScale);
        Assert.Equal(Layers.Scenery, first.layer);
    }

    [Fact]
    public void AFlightIsTheSameWhoeverMeasuredItsSceneryFirst()
    {
        using var test = new TestWorld();
        float next = Rng.value;
        Rng.Seed(1);
        // This template draws a random number while it is built for measuring. Prepare has to
        // leave the generator as it was, or the first draw after seeding would depend on which
        // kinds had been measured before.
        new PropKind("Barrel", Vector3.One, 0, new("Barrel", o => o.Add(new MeshRenderer(RockModels.Tiny) { pictureOffset = new(Rng.value) }))).Prepare();
        Assert.Equal(next, Rng.value);
    }

    [Fact]
    public void AFailingRowIsReportedOnceAndNothingIsPlacedTwice()
    {
        using var test = new TestWorld { expectsErrors = true };
        int built = 0;
        var good = new PropKind("Good", Vector3.One, 0, new("Good", o => o.Add(new MeshRenderer(RockModels.Tiny))));
        var bad = new PropKind("Bad", Vector3.One, 0, new("Bad", _ =>
        {
            // The first build gets through and each later one throws.
            if (built++ > 0) throw new InvalidOperationException("broken");
        }));
        test.Add("Scenery", new SceneryPlacer("Test", [.. new[] { good, good, bad }.Select(kind => new Prop(kind, default, Vector3.One, default))]));
        test.Step(5);
        Assert.Contains("row 3, Bad", Assert.Single(test.errors));
        // The placer and the two good copies. A second try after the failure would have added more
        // of them, or a second error.
        Assert.Equal(3, test.world.roots.Count);
    }

    [Fact]
    public void ASingleRecordIsPlacedWithItsHeightInZ()
    {
        using var test = new TestWorld();
        test.Add("Try", new LevelConverterTest
        {
            testObject = new("Rock", o => o.Add(new MeshRenderer(RockModels.Tiny))),
            vadPos = new(1, 2, 3),
            vadBBox = new(10, 20, 30),
            vadScale = Vector3.One,
        });
        test.Step(2);
        // The record has its height in the third number and the world has it in Y, so (1, 2, 3)
        // lands at (1, 3, 2).
        Near(new Vector3(1, 3, 2) * Lib.vadDistFac, test.world.roots[1].position);
        // The box is turned in the same way, and decides the size whatever the model measures.
        Near(new Vector3(10, 30, 20) * Lib.vadDistFac, test.world.roots[1].Get<MeshRenderer>()!.bounds.size);
    }

    /// <summary>Only the one whose edge reaches the plane of play: one sees what to fly around.</summary>
    [Fact]
    public void ARockInTheWayIsPalerThanOneBehindIt()
    {
        using var test = new TestWorld();
        var rock = PropKind.Find("_ASTEROID_M_MDL");
        // Same kind, size and rotation; only the distance in Z differs, so the shade can come from
        // nothing else.
        SceneObject inTheWay = rock.Place(new(0, 0, 1), Vector3.One, default), behind = rock.Place(new(0, 0, 4), Vector3.One, default);
        test.Step();
        Assert.True(inTheWay.Get<MeshRenderer>()!.color.g > 1.5f * behind.Get<MeshRenderer>()!.color.g);
    }

    /// <summary>
    /// Measures the distance between the points, not each axis. A NaN fails too, since it is never
    /// less than off.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual, float off = 1e-4f) =>
        Assert.True(Vector3.Distance(expected, actual) < off, $"{expected} expected, {actual} found");
}
