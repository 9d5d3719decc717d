namespace Shardwake;

/// <summary>The ship for a stage with two of them. The second player's only flies: it neither leads the stage nor leaves it.</summary>
public sealed class PlayerShip_Multiplayer : PlayerShip
{
    public bool isPlayerTwo;

    public PlayerShip_Multiplayer() => playerSpeedBaseKorvo = playerSpeedBase;

    protected override InputPlayer input => Input.players[isPlayerTwo ? 1 : 0];
    protected override bool leadsStage => !isPlayerTwo;

    public override void DespawnPlayer()
    {
        if (!isPlayerTwo) base.DespawnPlayer();
    }

    public override void SetInvulnerableAfterBossBattle() { }
}
