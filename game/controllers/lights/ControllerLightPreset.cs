namespace Shardwake;

/// <summary>How the lights of a controller go with what is played.</summary>
public enum ControllerLightPreset
{
    none, Default, Loading, DecisionDefault, DecisionRedGreen, InGame, TutorialMove, TutorialAttract, TutorialBulletBlade,
}
