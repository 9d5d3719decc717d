namespace Shardwake;

/// <summary>The words that jump up where a life was taken, letter by letter.</summary>
public sealed class ItemOneUpPickup : Component
{
    const float TicksBetweenLetters = 1.5f;

    public ItemOneUpPickupText[] txtObj = [];
    float timer;
    int activatedTextObjects;

    protected override void OnFrame()
    {
        if (activatedTextObjects == txtObj.Length)
        {
            if (txtObj.All(letter => letter.isDone)) Pool.Despawn(owner);
            return;
        }
        if (!Clock.CountDown(ref timer)) return;
        timer = TicksBetweenLetters;
        txtObj[activatedTextObjects++].Appear();
    }
}
