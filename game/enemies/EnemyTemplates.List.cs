/*
 * Looks up templates by the name of their public field, not by the name given to Template.
 */
namespace Shardwake;

/// <summary>All enemies, also those of single places, for tables that name them.</summary>
public static partial class EnemyTemplates
{
    /// <summary>
    /// Lazy, so fields are read on first use. Two types with an equal field name make ToDictionary
    /// throw.
    /// </summary>
    static readonly Lazy<Dictionary<string, Template>> byName = new(() =>
        SceneList.Places.SelectMany(place => place.enemies).Prepend(typeof(EnemyTemplates)).SelectMany(type => type.GetFields()).Where(field => field.FieldType == typeof(Template))
            .ToDictionary(field => field.Name, field => (Template)field.GetValue(null)!));

    public static IEnumerable<string> Names => byName.Value.Keys;

    public static Template Find(string name) => PlainTable.Find(byName.Value, name, "enemy");
}
