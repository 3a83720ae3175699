using System.Diagnostics;
using System.Numerics;
using Fairground.Bench;

if (args is ["micro"]) { Micro.Print(); return; }
if (args is ["towers"]) { Towers.Print(); return; }
foreach (var scene in PeerScenes.All)
{
    if (args.Length > 1 && !args.Contains(scene.Name))
        continue;
    Game.Reset();
    Display.Report(new Vector2(320, 180));
    Physics.UsesThreads = Environment.GetEnvironmentVariable("THREADS") == "1";
    var timer = new FrameTimer { NeedsStep = scene.NeedsStep };
    Scenes.Main.Add(new SceneObject { timer });
    Scenes.Main.Add(scene.Make());
    var last = Stopwatch.GetTimestamp();
    while (!timer.IsDone)
    {
        var now = Stopwatch.GetTimestamp();
        Game.Frame(Environment.GetEnvironmentVariable("STEPS") == "1" ? 0.02 : Stopwatch.GetElapsedTime(last, now).TotalSeconds, DateTime.UnixEpoch);
        foreach (var sheet in Canvases.Sheets)
            _ = sheet.Painting;
        last = now;
    }
    if (scene.NeedsStep) { DebugPhysics.Print(); Game.Frame(0.02, DateTime.UnixEpoch); DebugPhysics.Print(); }
    Console.WriteLine($"{scene.Name} {timer.Median:0.000}");
}
