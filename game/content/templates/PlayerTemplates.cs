namespace Shardwake;

public static class PlayerTemplates
{
    /// <summary>Puts the ship and all that belongs to it under the rail's anchor, and returns the ship.</summary>
    public static SceneObject AddPlayer(SceneObject anchor)
    {
        var ship = new SceneObject("PlayerShip");
        anchor.Child(ship);
        return ship;
    }
}
