namespace Shardwake;

/// <summary>The field around the ship that pulls energy orbs. It hangs on the ship; while the button is held it grows.</summary>
public sealed class Attract : Component
{
    const float RiseRate = 7, CircleAlpha = 0.2f, FlowRate = 0.148f;

    [Needed] public PlayerShip playerScript = null!;
    public float attractRadiusInactive = 3, attractRadiusActive = 13.5f;

    /// <summary>The rim, and a ring that runs from it to the ship.</summary>
    [Needed] public Renderer attractCircleBorder = null!, attractCircleInner = null!;

    /// <summary>The field is fully up: it slows the ship.</summary>
    public bool attractActive;

    float prog, flow;

    public bool Reaches(Vector3 place) =>
        Vector3.Distance(place, owner.position) < (prog > 0 ? attractRadiusActive : attractRadiusInactive);

    protected override void OnFrame()
    {
        Clock.AdvanceInSeconds(ref prog, playerScript.attractModeActive ? RiseRate : -RiseRate);
        attractActive = prog == 1;
        ShowCircles();
    }

    void ShowCircles()
    {
        attractCircleBorder.enabled = attractCircleInner.enabled = prog > 0;
        if (prog == 0) return;
        flow = (flow + FlowRate * Clock.ticks) % 1;
        Lib.SetAlpha(attractCircleBorder, CircleAlpha * prog);
        Lib.SetAlpha(attractCircleInner, CircleAlpha * prog * flow);
        attractCircleBorder.owner.localScale = new Vector3(Mathfx.Sinerp(0.5f, 1, prog));
        attractCircleInner.owner.localScale = new Vector3(1 - flow);
    }
}
