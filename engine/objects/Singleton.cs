namespace Shardwake.Engine;

/// <summary>
/// A component of which there is one. <see cref="instance"/> is empty before the first one is created and after
/// it is destroyed; a second one removes its own object.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    [ThreadStatic] static T? current;

    /// <summary>Empty while there is none: ask <see cref="exists"/> where that can happen.</summary>
    public static T instance => current!;

    public static bool exists => current != null;

    /// <summary>Whether a later one destroys its object, or just stays unregistered.</summary>
    protected virtual bool isExclusive => true;

    internal override bool Register()
    {
        if (current == null || ReferenceEquals(current, this))
        {
            current = (T)this;
            return true;
        }
        if (!isExclusive) return true;
        owner.Destroy();
        return false;
    }

    internal override void Unregister()
    {
        if (ReferenceEquals(current, this)) current = null;
    }
}
