using System.Runtime.CompilerServices;

namespace Shardwake.Tests;

/// <summary>Alone, as other tests would make the system collect.</summary>
[Collection("screen")]
public class GarbageCollectionTests
{
    [Fact]
    public void WhatAStageLeavesBehindIsGoneWhenTheNextOneHasLoaded()
    {
        var stage = new object[1];
        var trace = Load(stage);
        GarbageCollection.PutOff();
        GarbageCollection.PutOff();
        Assert.True(trace.IsAlive);
        stage[0] = "the next one";
        GarbageCollection.PutOff();
        Assert.False(trace.IsAlive);
    }

    /// <summary>On its own, or the caller would hold on to what is loaded.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Load(object[] stage) => new(stage[0] = new object());
}
