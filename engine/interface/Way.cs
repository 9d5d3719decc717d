/*
 * Names four directions, clockwise from Up, with values 0 to 3.
 */
namespace Shardwake.Engine;

public enum Way { Up, Right, Down, Left }
