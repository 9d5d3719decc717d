Console.WriteLine("Shardwake");
