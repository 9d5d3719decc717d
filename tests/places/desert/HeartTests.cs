/*
 * Flies the real stage 120 up to its heart and checks how it takes a beating and how it renews its
 * spheres. Both tests begin with Meet, which hands over a running world that the caller must
 * dispose of.
 */
namespace Shardwake.Tests;

public class HeartTests
{
    /// <summary>The flight, set down shortly before the heart.</summary>
    static (GameWorld play, SceneObject heart, B02Mid_RigidCore core) Meet()
    {
        // The heart must still be inactive before the rail is moved, so that its waking is owed to
        // the approach. Clearing fixedTarget and pointing the rail along X lets it run on from
        // 448.
        var play = new GameWorld(120, difficulty: 2);
        play.FlyIn();
        play.game.playerLives = 99;
        var heart = play.world.roots.Single(root => root.Get<B02Mid_Controller>() != null);
        Assert.False(heart.active);
        (play.rail.owner.position, play.rail.fixedTarget, play.rail.movementDirection) = (new Vector3(448, 0, 0), null, Vector3.UnitX);
        play.StepUntil(() => heart.active);
        return (play, heart, heart.All<B02Mid_RigidCore>().Single());
    }

    [Fact]
    public void ItFleesWhenItIsBeatenAndTheRailRacesAfterIt()
    {
        var (play, heart, core) = Meet();
        using var _ = play;
        play.StepUntil(() => play.rail.camSpeedFactor == 0 && core.activeSpheres == B02Mid_RigidCore.MostSpheres, 20);
        Assert.True(play.ui.bossUI.active);
        // Far more than a usual hit, yet the core must stay alive and active for now: beaten, it
        // leaves instead of dying.
        core.owner.Hit(strength: 1000);
        play.Step(3);
        Assert.False(play.ui.bossUI.active);
        Assert.True(core.owner.alive && core.owner.active);
        Assert.True(play.game.achievementStatus[Achievements.FastHeart - 1]);
        play.StepUntil(() => !core.owner.active);
        Assert.Equal(0, core.activeSpheres);
        play.StepUntil(() => play.rail.camSpeedFactor > 3.9f, 20);
    }

    [Fact]
    public void ItSendsNewSpheresWhenTheOldOnesAreGone()
    {
        var (play, _, core) = Meet();
        using var __ = play;
        // Searches the world anew at each call, so a result held in a variable doesn't learn of
        // later spheres.
        SceneObject[] Spheres() => [.. play.All<MovPlasmaSphere>().Select(sphere => sphere.owner)];

        // a spark flies ahead for more than a second, then the sphere grows where it ends
        play.StepUntil(() => play.Count<B02Mid_PlasmaSphereSpawner>() > 0, 40);
        play.Step(60);
        Assert.Empty(Spheres());
        play.StepUntil(() => Spheres().Length > 0, 2);
        var first = Spheres()[0];
        for (int picture = 0; picture < 3; picture++)
        {
            Assert.InRange(first.localScale.X, 0, 0.6f);
            play.Step();
        }
        play.StepUntil(() => first.localScale.X > 1, 1);

        for (int round = 0; round < 2; round++)
        {
            // The second round can only begin once the full number has grown again after the first
            // was shot down. The core's own count is checked beside the objects, as it must fall
            // with them.
            play.StepUntil(() => Spheres().Length == B02Mid_RigidCore.MostSpheres, 40);
            foreach (var sphere in Spheres()) sphere.Hit(strength: 100);
            play.Step(2);
            Assert.Equal(0, core.activeSpheres);
        }
    }
}
