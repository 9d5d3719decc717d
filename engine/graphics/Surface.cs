namespace Shardwake.Engine;
