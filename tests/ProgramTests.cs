using System.Diagnostics;
using SDL;

namespace Shardwake.Tests;

/// <summary>The real program on a screen that nobody sees, with the garbage collector that it has on macOS.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("shardwake").FullName;

    string progressFile => Path.Combine(folder, "Shardwake", "progress.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void KeysFocusAndSavesReachTheGame()
    {
        // without films it is soon in flight
        var progress = new Preferences(progressFile);
        progress.Set(SaveDataIO.AlwaysSaved, 0);
        progress.Set("DialogsAndCutscenes", 0);
        progress.Save();
        Assert.True(progress.Finish());

        using var program = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Shardwake.dll")])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            Environment =
            {
                ["DOTNET_GCName"] = "libclrgc.so",
                ["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location,
                ["SDL_VIDEO_DRIVER"] = "offscreen",
                ["XDG_DATA_HOME"] = folder,
            },
        })!;
        try
        {
            string told = "";
            program.OutputDataReceived += (_, line) => told += line.Data + "\n";
            program.BeginOutputReadLine();
            // the first menu of a flight comes when the window loses the focus, and its second line leads home
            for (int i = 0; i < 300 && !told.Contains($"finished with stageID {StageTable.MainMenu}\n"); i++)
            {
                foreach (object happens in new object[] { SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST, SDL_Scancode.SDL_SCANCODE_DOWN, SDL_Scancode.SDL_SCANCODE_RETURN })
                {
                    program.StandardInput.WriteLine(happens);
                    Thread.Sleep(100);
                }
            }
            program.StandardInput.WriteLine(SDL_EventType.SDL_EVENT_QUIT);
            Assert.True(program.WaitForExit(10_000) && program.ExitCode == 0, told);
            Assert.Contains($"finished with stageID {StageTable.MainMenu}\n", told);
            // options that nobody has changed are only saved at the end
            var saved = new Preferences(progressFile);
            Assert.Equal((0, 1f), (saved.Get("DialogsAndCutscenes", 1), saved.Get("MasterVolume", 0f)));
        }
        finally
        {
            program.Kill();
        }
    }
}
