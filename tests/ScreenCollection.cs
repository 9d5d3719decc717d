namespace Shardwake.Tests;

/// <summary>Tests that open windows or pads, one after another: the system's side of them is shared by all threads.</summary>
[CollectionDefinition("screen", DisableParallelization = true)]
public class ScreenCollection;
