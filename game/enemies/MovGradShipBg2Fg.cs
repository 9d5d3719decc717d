/*
 * Sets the row gap and speeds that MovBg2Fg flies by.
 */
namespace Shardwake;

public sealed class MovGradShipBg2Fg : MovBg2Fg
{
    public MovGradShipBg2Fg() => (gap, speedBehind, speedRight, speedLeft) = (150, 50, 40, 50);
}
