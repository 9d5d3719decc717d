/*
 * A surface's blend setting; the letter sheet, for one, picks Transparent.
 */
namespace Shardwake.Engine;

public enum Blend { Solid, Transparent, Additive }
