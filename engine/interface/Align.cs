/*
 * Sideways placement choices for a text; UIText starts with Left.
 */
namespace Shardwake.Engine;

public enum Align { Left, Center, Right }
