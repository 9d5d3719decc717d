namespace Shardwake.Tests;

public class SpaceSceneryTests
{
    const float Step = 0.5f, HalfHeight = 8, HullSize = 0.8f;

    static readonly Prop[] props = Prop.Read("places/space/Scenery.txt");

    [Fact]
    public void EveryKindStandsAsOftenAsPlanned()
    {
        (string kind, int count)[] plan =
        [
            ("FX_GLOW_MDL", 1), ("_SPHERE_MDL", 2), ("_SR_NODE_MDL", 24), ("_SR_GEN_MDL", 6), ("_SUNFLARE02_TGA", 1), ("I_1UP_MDL", 1),
            ("_OP_TOWTOP3_MDL", 1), ("CUBE_MDL", 16), ("I_ARC_MDL", 12), ("_BARREL_MDL", 5), ("_OP_AIRLOCK_MDL", 17), ("_OUTPOST_SATTWR_MDL", 2),
            ("_CONSTR04A_MDL", 4), ("_CONSTR04B_MDL", 4), ("_CONSTR05B_MDL", 2), ("_BASE01B_MDL", 1), ("_CONSTR02B_MDL", 3), ("_CONSTR01B_MDL", 1),
            ("_BGSHIP_L_MDL", 13), ("_ASTEROID_M_MDL", 6), ("_ASTEROID_S_MDL", 11), ("_ASTEROID_T_MDL", 14), ("_HAZE02_TGA", 17),
            ("_ASTEROID_L_MDL", 15), ("_BELT_MDL", 14), ("_HAZE01_TGA", 6), ("_OP_TOWTOP2_MDL", 1), ("_OP_TOWER_MDL", 4), ("_OP_PLATFORM_MDL", 1),
            ("_OP_DOME_MDL", 1), ("_BGSHIP_M_MDL", 1), ("_BG_SHIP_DST_MDL", 1), ("_ASTEROID_XL_MDL", 1), ("_SS_EXT_MDL", 1), ("_RING_MDL", 3),
        ];
        Assert.Equal(plan, props.GroupBy(prop => prop.kind.name).Select(group => (group.Key, group.Count())));
        Assert.Equal(170, props.Count(prop => prop.turn != default));
        Assert.Equal(91, props.Count(prop => prop.place.Z == 0));

        var box = props.Aggregate(new Bounds(props[0].place, default), (soFar, prop) => soFar.Grow(new Bounds(prop.place, default)));
        Assert.True(Vector3.Distance(new(-27850.537f, -7249.955f, -814.118f), box.min) < 0.01f, $"It begins at {box.min}.");
        Assert.True(Vector3.Distance(new(22670.354f, 5287.552f, 31545.543f), box.max) < 0.01f, $"It ends at {box.max}.");
    }

    /// <summary>From the start to the goal, without ever flying back. Gates open in time.</summary>
    [Fact]
    public void AShipFindsAWayThrough()
    {
        using var play = new GameWorld();
        play.Step(3);
        int rows = (int)(HalfHeight * 2 / Step) + 1;
        var reached = Enumerable.Repeat(true, rows).ToArray();
        for (float x = 0; x < Space.Goal; x += Step)
        {
            bool[] free = [.. Enumerable.Range(0, rows).Select(i => IsFree(new(x, i * Step - HalfHeight, 0)))];
            for (int i = 0; i < rows; i++) reached[i] &= free[i];
            for (int i = 1; i < rows; i++) reached[i] |= free[i] && reached[i - 1];
            for (int i = rows - 2; i >= 0; i--) reached[i] |= free[i] && reached[i + 1];
            Assert.True(reached.Contains(true), $"The way ends at {x}.");
        }
    }

    static bool IsFree(Vector3 place) => Physics.Near(place, HullSize, Layers.Ground).All(thing => thing.isTrigger || thing.owner.Get<MovGate>() != null);
}
