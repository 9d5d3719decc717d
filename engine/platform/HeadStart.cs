using System.Reflection;
using System.Runtime.CompilerServices;

namespace Shardwake.Engine;

/// <summary>Has code compiled before it is needed, or the first explosion of a run would wait for the compiler.</summary>
public static class HeadStart
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>In the background, giving way to the game. The thread ends when all is ready.</summary>
    public static Thread Begin(Assembly game)
    {
        Assembly[] all = [typeof(Jitter2.Collision.NarrowPhase).Assembly, typeof(World).Assembly, game];
        var thread = new Thread(() => Array.ForEach(all, Compile)) { IsBackground = true, Priority = ThreadPriority.BelowNormal };
        thread.Start();
        return thread;
    }

    static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.ContainsGenericParameters) continue;
            foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own & ~BindingFlags.Static)))
                if (!method.IsAbstract && !method.ContainsGenericParameters) Compile(method);
        }
    }

    /// <summary>Some are for other processors or systems only.</summary>
    static void Compile(MethodBase method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception)
        {
            // It fails again, where it can be seen, if it is ever called.
        }
    }
}
