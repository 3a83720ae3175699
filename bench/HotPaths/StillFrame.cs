namespace Fairground.Bench;

/// <summary>What leaves garbage in every frame makes one of them late in the end.</summary>
static class StillFrame
{
    public static double Measure(int rounds)
    {
        Game.Reset();
        Scenes.Main.Add(Labels.Make());
        Scenes.Main.Add(Movers.Make());
        Scenes.Main.Add(Boxes.Make());
        for (var i = 0; i < rounds; i++)
            Rounds.PlayFrame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < rounds; i++)
            Rounds.PlayFrame();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)rounds;
    }
}
