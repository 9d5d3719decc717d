namespace Shardwake;

/// <summary>Lets scrap rain from above the screen, sixteen pieces at a time.</summary>
public sealed class WasteSpawner : Component
{
    const int Pieces = 16;
    const float Spread = 115 * Lib.vadDistFac, Above = 250 * Lib.vadDistFac;

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    [Needed] public Template[] wastePiece = null!;

    /// <summary>Ticks from burst to burst: long enough to slip through in between.</summary>
    public float spawnIdle = 52;

    float timer;

    protected override void OnFrame()
    {
        if (!screenBoundsCheck.enmInside || !Clock.CountDown(ref timer)) return;
        timer = spawnIdle;
        for (int i = 0; i < Pieces; i++)
        {
            // scattered over a disc that is seen from its edge
            float x = MathF.Cos(Rng.Range(0, MathF.Tau)) * MathF.Sqrt(Rng.value) * Spread;
            var piece = Pool.Spawn(Rng.Pick(wastePiece), new Vector3(owner.position.X + x, view.BorderTop + Above, owner.position.Z));
            piece.Get<Enm_HP_Manager>()!.serialNumber = i;
        }
    }
}
