namespace Shardwake.Link;

/// <summary>A line or button of a dialog, placed by the one before it or by the panel.</summary>
public readonly record struct DialogItem(
    string label, int id, TextAnchor textAnchor, DialogItemKind kind, TextAnchor chainAnchor, DialogChaining chaining,
    float chainOffsetVert, float chainOffsetHorz, float scaleVert, float scaleHorz);
