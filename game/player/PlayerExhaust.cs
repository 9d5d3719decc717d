namespace Shardwake;

/// <summary>Lights the flame: from then on it flickers.</summary>
public sealed class PlayerExhaust : Component
{
    public const string Idle = "Idle";

    [Needed] public Animator m_Animator = null!;

    protected override void OnCreated() => m_Animator.Play(Idle);
}
