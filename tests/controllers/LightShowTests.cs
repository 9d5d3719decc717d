/*
 * Checks what reaches a controller's lights and page during a flight, and how LEDSimulator turns
 * encoded bytes into colours. The first test runs the whole game and reads its messages; the
 * others drive a ring directly, without a controller. Hear keeps the latest message of each kind,
 * so earlier ones are overwritten.
 */
namespace Shardwake.Tests;

public class LightShowTests
{
    /// <summary>What a controller was told last, by the kind of event.</summary>
    static Dictionary<EventCode, string> Hear(FakeController controller)
    {
        var last = new Dictionary<EventCode, string>();
        controller.heard += reader => last[(EventCode)reader.ReadByte()] = Convert.ToHexString(reader.rest);
        return last;
    }

    [Fact]
    public void AControllerGlowsLikeItsWeaponAndShowsTheFlight()
    {
        using var game = new ControllerGame();
        // The flight has to be under way before the controller joins, since both the weapon and
        // the level are set on the running game.
        game.StepUntil(() => game.system.isGameInPlay, seconds: 20);
        var pilot = game.Join(1);
        var heard = Hear(pilot);
        foreach (int weapon in new[] { 1, 3 })
        {
            game.play.game.playerWpnType = weapon;
            game.play.game.playerForceLevel = weapon;
            game.Step(60);
            var color = MainWeapons.All[weapon].controllerLight;
            // Levels are cut off, not rounded: 0.5 * 255 = 127.5 becomes 127, or 7F.
            string rgb = string.Concat(new[] { color.r, color.g, color.b }.Select(level => $"{(int)(level * 255):X2}"));
            Assert.Equal("00FF00" + rgb, heard[EventCode.ControllerRingLEDs]);
        }
        byte[]? page = null;
        // The file is asked for by the hash of its name, and the content arrives some frames later
        // through the callback.
        pilot.files!.RequestBlob(Names.HashLC("flight.pavo"), content => page = content);
        game.Step(60);
        Assert.Equal(ControllerPages.Files["flight.pavo"], page);
        // The text message is the hash of the label, a length of 1 in two bytes, low byte first,
        // and the character 3, the level set in the last round of the loop.
        Assert.Equal($"{Convert.ToHexString(BitConverter.GetBytes(Names.HashLC("Shards")))}0100{(int)'3':X2}", heard[EventCode.PavoSetText]);
    }

    [Theory]
    [InlineData("00", 0, LedDecodeResult.errEndOfData, "")]
    [InlineData("01", 0, LedDecodeResult.errUnkownEncodeType, "")]
    [InlineData("000101000000FF00", 40, LedDecodeResult.success, "GGGGGG")]
    [InlineData("000101000000FF00", 0, LedDecodeResult.success, "G.....")]
    [InlineData("0002000301000000FF00", 0, LedDecodeResult.success, "..GGG.")]
    [InlineData("0004020001FF000000FF00", 0, LedDecodeResult.success, "RGRG..")]
    [InlineData("1002FF000000FF00020200000001", 0, LedDecodeResult.success, "RG....")]
    [InlineData("1002FF000000FF000101000002", 0, LedDecodeResult.errPaletteIndex, "")]
    [InlineData("0001030000FF000000FF00FFFF", 0, LedDecodeResult.errNotEnoughColors, "")]
    [InlineData("0000000000", 40, LedDecodeResult.errEndOfData, "")]
    public void AnEncodingBecomesLights(string encoding, int count, LedDecodeResult expected, string firstLights)
    {
        var ring = new LEDSimulator();
        // With a count of 40 one encoded green light is repeated, while with 0 it stays a single
        // light.
        Assert.Equal(expected, ring.Assign(Convert.FromHexString(encoding), 0, count));
        // Red is tested before green, and a light with neither above one half becomes a dot.
        // Encodings that fail expect no letters, so only their result is checked.
        var letters = ring.leds.Take(firstLights.Length).Select(color => color.r > 0.5f ? 'R' : color.g > 0.5f ? 'G' : '.');
        Assert.Equal(firstLights, string.Concat(letters));
    }

    [Fact]
    public void ColoursCrawlAndMorph()
    {
        using var world = new TestWorld();
        var ring = new LEDSimulator();
        byte[] redAndGreen = Convert.FromHexString("0004020001FF000000FF00"), green = Convert.FromHexString("002801000000FF00");
        ring.Assign(redAndGreen, 0, 0);
        ring.crawler.Start(2);
        // The pattern starts with red and alternates with green. After 31 frames, just over half a
        // second, the first light has no red left, so the pattern has moved.
        Step(31);
        Assert.Equal(0, ring.leds[0].r);
        ring.crawler.Stop();

        ring.Assign(Convert.FromHexString("00280100000000FF"), 0, 0);
        ring.MorphTo(green, 2, LedWave.Linear);
        // 61 of 120 frames make about 0.51 of the way from blue to green, which is why both are
        // rounded to one digit.
        Step(61);
        Assert.Equal((0.5f, 0.5f), (MathF.Round(ring.leds[7].g, 1), MathF.Round(ring.leds[7].b, 1)));
        // In total 123 frames, past the two seconds: the morph must have switched itself off and
        // left the exact target colour.
        Step(62);
        Assert.Equal((false, new Color(0, 1, 0)), (ring.morpher.isActive, ring.leds[39]));

        void Step(int frames)
        {
            for (; frames > 0; frames--)
            {
                // The ring is not part of the world, so it is updated by hand after each step.
                world.Step();
                ring.Update();
            }
        }
    }
}
