/*
 * Walks the components of an object and its whole tree, switched off or not, and yields path, type
 * and member for each needed reference that reads as null.
 */
using System.Reflection;

namespace Shardwake.Engine;

/// <summary>Finds references marked <see cref="NeededAttribute"/> that a scene or template left empty.</summary>
public static class Needs
{
    /// <summary>
    /// The query is lazy: members are read while the caller enumerates, not when this is called.
    /// </summary>
    public static IEnumerable<string> Missing(SceneObject root) =>
        from component in root.All<Component>()
        from member in component.hooks.needed
        where Value(member, component) == null
        select $"{component.owner.path}: {component.GetType().Name}.{member.Name}";

    static object? Value(MemberInfo member, Component component) => member switch
    {
        FieldInfo field => field.GetValue(component),
        PropertyInfo property => property.GetValue(component),
        _ => null,
    };
}
