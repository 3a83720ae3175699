using System.Diagnostics;
using System.Numerics;

namespace Fairground.Bench;

/// <summary>Plays one scene after the other in a window, as fast as it can, and prints the frame times.</summary>
sealed class PeerRun : Component
{
    static readonly Vector2 smallWindow = new(320, 180), largeWindow = new(1280, 720);

    readonly Queue<PeerScene> waiting = new();
    FrameTimer timer = new(false);
    SceneObject? scene;
    string name = "";

    /// <summary>Only the named scenes, or all. False where there is no screen.</summary>
    public static bool Play(string[] names) => GameLoop.Play("Bench", isWide: true, () =>
    {
        Game.RunsInBackground = true;
        // Nothing but figures, so that they can be compared line by line.
        Log.Handler = static line =>
        {
            if (line.Level == LogLevel.Error)
                Log.ToTerminal(line);
        };
        var run = new PeerRun();
        foreach (var scene in PeerScene.All)
        {
            if (names.Length == 0 || names.Contains(scene.Name))
                run.waiting.Enqueue(scene);
        }
        Scenes.Main.Add(new SceneObject { run });
    });

    protected override void OnStart()
    {
        Display.FrameRate = 0;
        Display.IsUnhurried = true;
        Display.Show(smallWindow, fullScreen: false);
        // The window waits for something to show.
        Scenes.Main.Add(scene = Labels.Make());
    }

    protected internal override void OnStep() => timer.CountStep();

    protected internal override void OnUpdate()
    {
        // The game plays already while its window opens.
        if (Engine.Window.Current is null)
            return;
        if (name == "")
            Begin();
        timer.CountFrame();
        if (!timer.IsDone)
            return;
        Console.WriteLine($"{name} {timer.Median:0.000}");
        PlayNext();
    }

    void Begin()
    {
        var passed = TimeProvider.System.GetLocalNow().DateTime - Process.GetCurrentProcess().StartTime;
        Console.WriteLine($"start {passed.TotalMilliseconds:0}");
        PlayNext();
    }

    void PlayNext()
    {
        scene?.DestroyNow();
        if (!waiting.TryDequeue(out var next))
        {
            Game.Quit();
            return;
        }
        Display.Show(next.IsLarge ? largeWindow : smallWindow, fullScreen: false);
        (name, timer, scene) = (next.Name, new FrameTimer(next.NeedsStep), next.Make());
        Scenes.Main.Add(scene);
    }
}
