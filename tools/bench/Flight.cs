/*
 * Runs one stage or film in a hidden window and gathers its costs in fields that Print turns into
 * a table beside the aims. The constructor loads the scene, draws the first picture and then
 * clears the picture sums, so that start-up counts apart. Fly alternates the pilot's actions with
 * timed world steps and now and then draws a row of pictures. Call Fly before Print, as the
 * averages divide by what it has counted, and Dispose last.
 */
using System.Diagnostics;
using Shardwake.Tools;

namespace Shardwake.Bench;

/// <summary>A stage flown to its goal by a pilot, or a film: what its logic costs, and every few seconds what its pictures cost.</summary>
sealed class Flight : IDisposable
{
    const int Width = 1280, Height = 720, FramesBetweenPictures = 300, FramesInCutscene = 60, PicturesInRow = 15, MostSeconds = 600;

    /// <summary>The pilot leaves three times as much behind as the game does.</summary>
    const long PilotLitter = 300_000_000;

    static readonly PictureArea area = new(0, 0, Width, Height);

    readonly Window window = new("", Width, Height, isHidden: true);
    readonly SceneView view;
    readonly Unpainted unpainted;
    readonly World world = new();
    readonly Speakers speakers;
    readonly Action act;
    readonly double load, firstPicture;

    /// <summary>Nobody flies here.</summary>
    readonly bool isFilm;
    readonly int stage;

    /// <summary>
    /// Seconds throughout. Logic, own, submit and shown are sums; worst and pause are the longest
    /// single values.
    /// </summary>
    double logic, worst, worstAt, pause, own, submit, shown;
    long memory;
    int frames, pictures, drawCalls;
    (int count, double at) triangles;
    (double rate, float scale, double at) slowest = (double.MaxValue, 1, 0);

    /// <summary>
    /// A film ends once no cutscene is set or its currentScene is negative; a flown stage ends when
    /// the camera reports it over. A change of stage ends either.
    /// </summary>
    bool isOver => game.currentStage != stage || (isFilm ? CameraManager.instance.cutSceneGeneric is not { currentScene: >= 0 } : CameraManager.isStageOver);

    /// <param name="stage">The first thing that a fresh process does, or the time to the first picture means nothing.</param>
    public Flight(Stage stage)
    {
        this.stage = stage.id;
        act = stage.kind == StageKind.Tutorial ? new PilotStudent().Act : new Pilot().Act;
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy");
        view = new SceneView(window.gl) { isAdaptive = true };
        speakers = Audio.Open(SoundBank.All.Values, Music.Find);
        // Times Game.Start alone; the first step and the first picture stay out of the load
        // figure.
        long start = Stopwatch.GetTimestamp();
        Game.Start(world, stage.id);
        load = Stopwatch.GetElapsedTime(start).TotalSeconds;
        world.Step();
        // Read after one step: a stage that is already over by then has nothing to fly. Without
        // this, isOver would end a film at once.
        isFilm = CameraManager.isStageOver;
        Draw();
        // Counts from the start of the process, so the runtime, the window and the sound setup are
        // included.
        firstPicture = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        unpainted = new Unpainted();
        // Its time is dropped, so own starts from zero like the sums cleared below, and first-use
        // costs don't enter the averages.
        unpainted.Draw(world, area);
        (submit, shown, pictures) = (0, 0, 0);
        // a player needs longer for the first seconds than this flight
        GarbageCollection.PutOff(PilotLitter);
        // Waits for the rehearsal to end, so its work doesn't run beside the measured steps.
        Rehearsal.Begin(stage.scene).Join();
    }

    public void Fly()
    {
        while (!isOver && frames < MostSeconds * 60)
        {
            act();
            Step();
            bool isFilmed = CameraManager.instance.cutsceneActive;
            // what later shots show is made ready in the time that a player watches
            if (isFilmed) Thread.Sleep(1000 / 60);
            // Step has already counted the frame, so the first row of a flight comes at frame 300,
            // five seconds in; during a cutscene a row comes once a second.
            if (frames % (isFilmed ? FramesInCutscene : FramesBetweenPictures) == 0) DrawRow();
        }
    }

    public void Print()
    {
        double seconds = frames / 60.0;
        Line("start to first picture", $"{firstPicture:0.00} s", "under 2 s");
        Line("scene load", $"{load:0.00} s", "under 1 s");
        Line("flown", $"{seconds:0} s", "");
        // Flown time over time spent in world steps: 120 s flown in 1.5 s of logic is 80 times
        // real time.
        Line("headless speed", $"{seconds / logic:0} x real time", "over 60");
        Line("worst logic frame", $"{worst * 1000:0.0} ms at {worstAt:0} s", "under 4 ms");
        Line("memory made", $"{memory / seconds / 1e6:0.00} MB a second", "under 1 MB");
        Line("longest collection pause", $"{pause * 1000:0.0} ms", "under 2 ms");
        Line("draw calls, at most", $"{drawCalls}", "under 150");
        Line("time to submit", $"{own / pictures * 1000:0.0} ms", "under 2 ms");
        Line("with the driver's part", $"{submit / pictures * 1000:0.0} ms", "");
        Line("triangles, at most", $"{triangles.count} at {triangles.at:0} s", "");
        Line("pictures a second", $"{pictures / shown:0} at {view.scale:0%} size", "over 30");
        Line("where they are slowest", $"{slowest.rate:0} at {slowest.scale:0%} size, at {slowest.at:0} s", "over 30");

        static void Line(string figure, FormattableString value, string aim) =>
            Console.WriteLine($"{figure,-28}{FormattableString.Invariant(value),-26}{aim}");
    }

    public void Dispose()
    {
        // The view draws through the window's gl, so the window must go last.
        unpainted.Dispose();
        speakers.Dispose();
        world.Dispose();
        view.Dispose();
        window.Dispose();
    }

    void Step()
    {
        // Counts only this thread's allocations during the step. The pilot acts before it and
        // pictures are drawn after it, so neither enters the memory figure.
        long made = GC.GetAllocatedBytesForCurrentThread();
        var paused = GC.GetTotalPauseDuration();
        double start = WorkTime.now;
        world.Step();
        double took = WorkTime.now - start;
        pause = Math.Max(pause, (GC.GetTotalPauseDuration() - paused).TotalSeconds);
        memory += GC.GetAllocatedBytesForCurrentThread() - made;
        logic += took;
        frames++;
        // The frame is already counted: the 120th step is reported at 2 s.
        if (took > worst) (worst, worstAt) = (took, frames / 60.0);
    }

    void DrawRow()
    {
        double before = shown;
        for (int i = 0; i < PicturesInRow; i++)
        {
            // first, or the other would take what is made ready ahead
            Draw();
            // Once for each picture drawn, so that own can be divided by the same count as submit.
            own += unpainted.Draw(world, area);
        }
        // Only Draw adds to shown, so the unpainted pass doesn't lower the rate: 15 pictures in
        // 0.5 s make 30 a second.
        double rate = PicturesInRow / (shown - before), at = frames / 60.0;
        if (rate < slowest.rate) slowest = (rate, view.scale, at);
        if (view.triangles > triangles.count) triangles = (view.triangles, at);
        drawCalls = Math.Max(drawCalls, view.drawCalls);
    }

    void Draw()
    {
        long start = Stopwatch.GetTimestamp();
        double before = WorkTime.now;
        view.Draw(world, area);
        // Taken before the window shows the picture, so submit leaves out the wait for the
        // graphics card that shown includes.
        submit += WorkTime.now - before;
        window.Show();
        // Blocks until the graphics card is done; without it, shown would mostly measure the
        // handing over of commands.
        window.gl.Finish();
        shown += Stopwatch.GetElapsedTime(start).TotalSeconds;
        pictures++;
    }
}
