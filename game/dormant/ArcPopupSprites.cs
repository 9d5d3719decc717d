namespace Shardwake;

/// <summary>A number made of pictures, the highest digit first: what it would cost to write points without letters.</summary>
public sealed class ArcPopupSprites : Component
{
    [Needed] public UIImage[] numbers = null!;

    /// <summary>0 to 9.</summary>
    [Needed] public Picture[] numberSprites = null!;

    /// <summary>Also with zeros in front.</summary>
    public bool fillZero = true;

    public void SetNumber(int number)
    {
        for (int i = numbers.Length - 1, rest = number; i >= 0; i--, rest /= 10)
        {
            numbers[i].owner.active = fillZero || rest > 0;
            numbers[i].picture = numberSprites[rest % 10];
        }
    }
}
