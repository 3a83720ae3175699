namespace Fairground.Bench;

/// <summary>A game from its first scene on, without drawing.</summary>
static class WholeGame
{
    const double FrameSeconds = 1 / 60.0;

    static DateTime now;

    public static void Open(Edition edition, int frames)
    {
        // A first start has much to say about files that aren't there.
        Log.Handler = static _ => { };
        now = new DateTime(2029, 1, 1, 8, 0, 0, DateTimeKind.Utc);
        edition.Begin();
        Scenes.Load(edition.FirstScene);
        Play(frames);
    }

    public static void Play(int frames)
    {
        for (var i = 0; i < frames; i++)
            PlayFrame();
    }

    public static void PlayFrame()
    {
        now = now.AddSeconds(FrameSeconds);
        Game.Frame(FrameSeconds, now);
    }

    /// <summary>The best of three medians: the others were disturbed.</summary>
    public static double Time(int rounds, Action playFrame) =>
        Enumerable.Range(0, 3).Min(_ => Rounds.Time(Math.Max(1, rounds), playFrame));

    /// <summary>The bytes of a frame in which little happens.</summary>
    public static double Memory(int rounds, Action playFrame) => Enumerable.Range(0, rounds).Select(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        playFrame();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }).Order().ElementAt(rounds / 4);
}
