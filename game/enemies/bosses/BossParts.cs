namespace Shardwake;

/// <summary>Pieces that several bosses have, besides those of all enemies.</summary>
public static class BossParts
{
    /// <summary>What gathers before its great weapon: streaks, a glow, a ring that closes, and a rising tone.</summary>
    /// <param name="ticks">Until it fires.</param>
    public static FxBossWeaponCharge Charge(this SceneObject boss, Vector3 at, float size = 1, float ticks = 100)
    {
        var particles = new Particles(EnemyShotLooks.Charge with { radius = 2.4f * size, size = (0.12f * size, 0.3f * size) }) { playsAtOnce = false };
        var tone = SoundBank.All[Sounds.BossCharge];
        var voice = new AudioSource { clip = tone.clips[0], volume = tone.gain };
        var charge = new FxBossWeaponCharge { pfxSystem = particles, voice = voice, progSpeed = 1 / ticks };
        boss.Child("Charge", at, build: o =>
        {
            charge.layers =
            [
                (Layer("Streaks", EffectPictures.Star), 0.6f * size, 6 * size, 1),
                (Layer("Glow", Surface.Light), 0.3f * size, 3.4f * size, 1),
                (Layer("Zoom", EffectPictures.Ring), 8 * size, 1.6f * size, 0.35f),
            ];
            o.Add(particles).Add(voice).Add(charge);

            Renderer Layer(string name, Surface surface)
            {
                var look = new SpriteRenderer { surface = surface };
                o.Child(name, build: l => l.Add(look));
                return look;
            }
        });
        return charge;
    }

    /// <summary>A few that glide in from where it stands.</summary>
    /// <param name="amount">On easy, medium and hard.</param>
    /// <param name="height">Of their way's end, seen from there.</param>
    public static Template Help(string name, Template enemy, (int easy, int medium, int hard) amount, float height = 0) => new(name, o =>
    {
        SceneObject last = new("Last") { localPosition = new Vector3(2, 0, 0) }, node = new("Node") { localPosition = new Vector3(-6, height, 0) };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 6, despawnOffsetY = 3 };
        o.Child(last).Child(node).Add(screen).Add(new Spawner
        {
            enemyToSpawn = enemy,
            spawnAmount = Difficulty.Pick(amount.easy, amount.medium, amount.hard),
            screenBoundsCheck = screen,
            offsetAnchor = o,
            spawnAnchor = last,
            targetNodes = [node],
            poolDespawnAfterExecution = true,
        });
    });
}
