/*
 * Says where a text stands in the height of its rectangle.
 */
namespace Shardwake.Engine;

public enum VerticalAlign { Top, Middle, Bottom }
