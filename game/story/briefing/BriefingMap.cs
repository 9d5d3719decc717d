/*
 * Fills the story's named sets with the signs of the briefing, then lets the talk switch them on
 * by number. The constructor adds the components, hides every set but the map, and keeps the
 * connections in an array of their own, since they are not sets. The other instance methods set a
 * flag or an active state and leave the rest to those components. Rings count from 0; markers,
 * spots, cards and ways count from 1.
 */
namespace Shardwake;

/// <summary>Orsel and all signs on its map. Each is switched on when the talk comes to it. Their numbers are those of the table.</summary>
public sealed class BriefingMap
{
    const int Rings = 8;
    const float BesideItsPlace = 0.75f;

    readonly StoryScene story;
    readonly BrfConnection[] ways;

    public BriefingMap(Scene scene, StoryScene story, (Vector3 from, Vector3 to, Vector3 swing)[] ways)
    {
        this.story = story;
        this.ways = [.. ways.Select(way => BrfConnection.Add(scene, way.from, way.to, way.swing))];
        for (int i = 0; i < Rings; i++) story[$"ring{i}"].Add(new BrfHexField(i));
        for (int i = 1; i <= 7; i++) story[$"marker{i}"].Add(new BrfMarker());
        for (int i = 1; i <= 3; i++) story[$"spot{i}"].Add(new BrfHotSpot());
        for (int i = 1; i <= 6; i++) story[$"card{i}"].Add(new BrfCard());
        // Moves the parts inside a card and not the set itself, so the set's own position stays
        // that of the place it tells of.
        foreach (var part in story.sets.Where(set => set.Key.StartsWith("card")).SelectMany(set => set.Value.children))
            part.localPosition += new Vector3(BesideItsPlace, 0, 0);
        for (int i = 1; i <= 6; i++)
        {
            var screen = story[$"card{i}"].Find("BRF_INFOPAN_SCR_MDL")!.Add(new BrfCardScreen());
            // The six cards share one screen model, so each gets its own sign here: card 1 takes
            // Cards[0].
            screen.Get<MeshRenderer>()!.mesh = BriefingScenery.Cards[i - 1].mesh;
        }
        var ring = story["map"].Find("BRF_RING_MDL")!;
        ring.Add(new Flicker { rend = ring.Get<Renderer>()!, alphaSeed = 255, alphaSpeed = 15, alphaMin = 0.7f });
        story["anomaly"].Add(new BrfAnomaly()).Add(new BrfSign());
        story["shards"].Add(new RotateConstantly(0, 0, 1)).Add(new BrfSign());
        foreach (var part in story["ship"].children) part.localEulerAngles = new(0, -90, 0);
        // Comes after all sets have been filled, so that the talk begins with the bare map.
        foreach (var (name, set) in story.sets) set.active = name == "map";
        foreach (var way in this.ways) way.owner.active = false;
    }

    public void ShowField()
    {
        story["ship"].active = true;
        for (int i = 0; i < Rings; i++) story[$"ring{i}"].active = true;
    }

    public void Mark(int number)
    {
        story[$"marker{number}"].Get<BrfMarker>()!.isShown = true;
        story[$"marker{number}"].active = true;
        Audio.Play(Sounds.Marker, Camera.main!.owner);
    }

    public void Unmark()
    {
        // Only the flag falls. The markers stay active, so BrfMarker can still act on it.
        for (int i = 1; i <= 7; i++) story[$"marker{i}"].Get<BrfMarker>()!.isShown = false;
    }

    public void ShowShards()
    {
        story["shards"].active = true;
        Audio.Play(Sounds.Marker, Camera.main!.owner);
    }

    public void Open(int card)
    {
        story[$"card{card}"].active = true;
        Audio.Play(Sounds.TerminalReceive, Camera.main!.owner);
    }

    /// <summary>
    /// The set stays active here, which leaves the card time to go.
    /// </summary>
    public void Close(int card) => story[$"card{card}"].Get<BrfCard>()!.isLeaving = true;

    public void Draw(int way, bool isSolved = false)
    {
        // Set before the way is switched on, so that it starts in the right state.
        ways[way - 1].isSolved = isSolved;
        ways[way - 1].owner.active = true;
    }

    public bool IsDrawn(int way) => ways[way - 1].isDrawn;

    public void Spot(int number, bool isSolved = false)
    {
        story[$"spot{number}"].Get<BrfHotSpot>()!.isSolved = isSolved;
        story[$"spot{number}"].active = true;
        if (!isSolved) Audio.Play(Sounds.Warning, Camera.main!.owner, 0.5f);
    }

    /// <summary>All that has been dealt with by now.</summary>
    public void ShowSolved()
    {
        // Needs at least four ways from the constructor, or the index runs out of range.
        for (int i = 1; i <= 4; i++) Draw(i, isSolved: true);
        for (int i = 1; i <= 3; i++) Spot(i, isSolved: true);
    }

    public void ShowAnomaly() => story["anomaly"].active = true;

    /// <summary>The air beats like a heart.</summary>
    public static void PulseRed(float time)
    {
        // One beat lasts 2.2 seconds: 0 at the start, 1 at 1.1 s, 0 again at 2.2 s. The fog's red
        // then goes from 0.06 to 0.45 and back.
        float beat = MathF.Abs(MathF.Sin(time * MathF.PI / 2.2f));
        World.current.atmosphere.fog = new(0.06f + 0.39f * beat, 0.04f, 0.07f);
        World.current.atmosphere.skyTint = new(2.4f + 3 * beat, 0.7f, 0.7f);
    }
}
