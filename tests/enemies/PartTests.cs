/*
 * Builds a creature with two eyes and checks how damage, score, orbs and death are shared between
 * a body and its parts. Meet lets the creature out into a quiet world and returns the world, the
 * body and its eyes; the caller owns the world and must dispose it. The tests then hit or move one
 * of them and step the world before they look at the result.
 */
using System.Collections;

namespace Shardwake.Tests;

/// <summary>A creature with two eyes: each can be shot out alone, and at its end the creature falls before it bursts.</summary>
public class PartTests
{
    const int FallingFrames = 30;

    static readonly Template creature = new("Creature", o =>
    {
        o.Enemy(hp: (10, 10, 10), score: 500).Model(EnemyModels.GradshipBig, new BoxCollider(1, 1, 1)).BurstsMedium();
        // The upper eye is built first, so it is eyes[0] and drops no orbs, while the lower one is
        // eyes[1] and drops 4. The tests rely on this order.
        foreach (int side in (int[])[1, -1])
            o.Child("Eye", at: new(0, 2 * side, 0), eye => eye
                .Part(hp: (3, 3, 3), score: 50, orbs: side < 0 ? 4 : 0)
                .Model(EnemyModels.RollMine, new SphereCollider(0.5f))
                .BurstsSmall());
        var kill = o.Get<Enm_Kill>()!;
        kill.lastAct = Fall;

        // Sinks by 30 * 0.05 = 1.5 units, one move a frame. The explosion is swapped only after
        // the fall, so finding the big one later proves that it is chosen after the last act has
        // run.
        IEnumerator Fall()
        {
            for (int i = 0; i < FallingFrames; i++)
            {
                o.position -= new Vector3(0, 0.05f, 0);
                yield return null;
            }
            kill.explosion = EffectTemplates.BigExplosion;
        }
    });

    static (GameWorld play, SceneObject body, SceneObject[] eyes) Meet()
    {
        var play = EnemyWorld.Quiet();
        var body = play.LetOut(creature, new(5, 0, 0)).enmChildren[0];
        play.Step(3);
        return (play, body, [.. body.children.Where(child => child.name == "Eye")]);
    }

    [Fact]
    public void APartIsShotOutAloneAndCountsForNothing()
    {
        var (play, body, eyes) = Meet();
        using var _ = play;
        // Taken before the hit, so that only what the eye earns is compared.
        int score = play.game.playerScore;
        eyes[0].Hit(5);
        play.Step();
        Assert.Equal((true, false, true), (body.activeInWorld, eyes[0].activeInWorld, eyes[1].activeInWorld));
        Assert.Equal((10, 3), (body.Get<Enm_HP_Manager>()!.enemyHP, eyes[1].Get<Enm_HP_Manager>()!.enemyHP));
        Assert.Equal((0, 50), (play.Count<EnergyOrb>(), play.game.playerScore - score));
        eyes[1].Hit(5);
        play.Step();
        Assert.Equal(4, play.Count<EnergyOrb>());
        // Both eyes are gone by now, yet the creature still counts as one enemy, neither killed
        // nor missed.
        Assert.Equal((1, 0, 0, 0), (stage.enemiesTotal, stage.enemiesKilled, stage.enemiesMissed, play.game.achCheckEscaped));
    }

    [Fact]
    public void APartThatSwingsOffTheScreenComesBack()
    {
        var (play, _, eyes) = Meet();
        using var __ = play;
        var place = eyes[0].localPosition;
        // Far above the view for three frames, long enough to be removed if parts were treated
        // like enemies that leave.
        eyes[0].localPosition = new Vector3(0, 60, 0);
        play.Step(3);
        eyes[0].localPosition = place;
        play.Step(3);
        Assert.True(eyes[0].activeInWorld);
    }

    /// <summary>Whoever is hit while a part still flashes must not keep its light.</summary>
    [Fact]
    public void OnlyWhatIsHitFlashes()
    {
        var (play, body, eyes) = Meet();
        using var _ = play;
        MeshRenderer Look(SceneObject item) => item.Find("Model")!.Get<MeshRenderer>()!;
        eyes[0].Hit();
        // No step lies between the hit and this check, so the flash must start within Hit itself.
        Assert.Equal((false, true), (Look(body).emission != Color.Black, Look(eyes[0]).emission != Color.Black));
        body.Hit();
        play.Step(10);
        Assert.Equal((Color.Black, Color.Black), (Look(body).emission, Look(eyes[0]).emission));
    }

    [Fact]
    public void ItsLastActComesBeforeItIsGone()
    {
        var (play, body, eyes) = Meet();
        using var _ = play;
        // who has just come can't be hit yet
        play.Step(40);
        float height = body.position.Y;
        body.Hit(20);
        play.Step(FallingFrames);
        Assert.True(body.alive);
        Assert.Equal(height - 1.5f, body.position.Y, 0.1f);
        // While it falls, neither the body nor an eye can be touched any more.
        Assert.DoesNotContain(eyes.Append(body), part => part.Get<Collider>()!.enabled);
        // Counted before the burst: the orbs are out as soon as the health is gone, and the end
        // must not drop them again.
        int orbs = play.Count<EnergyOrb>();
        play.Step(2);
        Assert.False(body.alive);
        Assert.Contains(play.world.roots, root => root.template == EffectTemplates.BigExplosion);
        Assert.Equal((15, 15), (orbs, play.Count<EnergyOrb>()));
    }
}
