/*
 * Steps an iterator until it yields something to wait for, with nested iterators on a stack, the
 * innermost on top. Resume asks the current wait first and moves on only once that is over.
 */
using System.Collections;

namespace Shardwake.Engine;

/// <summary>A running routine; another one can wait for it.</summary>
public sealed class Routine
{
    internal readonly Component owner;
    readonly Stack<IEnumerator> stack = new();
    object? waitingFor;
    internal int lastFrame;

    internal Routine(Component owner, IEnumerator steps)
    {
        this.owner = owner;
        stack.Push(steps);
    }

    public bool done { get; private set; }

    public void Stop() => done = true;

    internal void Resume()
    {
        lastFrame = Time.frame;
        if (waitingFor is Wait wait && !wait.Over()) return;
        if (waitingFor is Routine { done: false }) return;
        waitingFor = null;
        // Stop called from inside the steps lets them run on to their next yield, since done is
        // only checked between moves.
        while (!done && stack.TryPeek(out var steps))
        {
            if (!steps.MoveNext())
            {
                stack.Pop();
                continue;
            }
            if (steps.Current is IEnumerator inner)
            {
                stack.Push(inner);
                continue;
            }
            // Anything else, such as a yielded number, throws out of Resume; RoutineList catches
            // it and stops the routine.
            if (steps.Current is not (null or Wait or Routine))
                throw new InvalidOperationException($"A routine can't wait for {steps.Current}: see {nameof(Wait)}.");
            waitingFor = steps.Current;
            return;
        }
        done = true;
    }
}
