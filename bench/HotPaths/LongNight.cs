using Fairground.Valdren;

namespace Fairground.Bench;

/// <summary>The fullest stage of the tower game, with everybody awake: a whole game without drawing.</summary>
static class LongNight
{
    const int Stage = 11;

    static DateTime now;
    static int frame, nextTap;
    static PlayerValdren player = null!;

    /// <summary>The best of three medians: the others were disturbed.</summary>
    public static double Measure(int rounds)
    {
        Open();
        return Enumerable.Range(0, 3).Min(_ => Rounds.Time(Math.Max(1, rounds / 5), PlayFrame));
    }

    /// <summary>Of a frame in which nothing is hit, picked up or written.</summary>
    public static double MeasureMemory(int rounds)
    {
        Open();
        return Enumerable.Range(0, rounds).Select(static _ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            PlayFrame();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }).Order().ElementAt(rounds / 4);
    }

    static void Open()
    {
        Game.Reset();
        // A first start has much to say about files that aren't there.
        Log.Handler = static _ => { };
        now = new DateTime(2029, 1, 1, 8, 0, 0, DateTimeKind.Utc);
        var edition = new Valdren.Valdren();
        edition.Begin();
        Scenes.Load(edition.FirstScene);
        for (var i = 0; i < 120; i++)
            Advance();
        ReferenceType.Stages.GetDatas<DataStagesValdren>()!.CurrentStage = Stage;
        StaticType.UI.Reaction(Message.ToBattle);
        (frame, nextTap) = (0, 0);
        player = Scenes.First<PlayerValdren>()!;
        for (var i = 0; i < 600; i++)
            PlayFrame();
        if (player.Transform.Position.X < 10)
            throw new InvalidOperationException("The hero has stayed at home: this measures an empty way.");
    }

    // He goes on and on, now sooner and now later. Blows break on him; where he falls he gets up again.
    static void PlayFrame()
    {
        if (++frame >= nextTap)
        {
            player.ApplyBonus(WeaponValdrenType.Shield, fromStart: true);
            player.PerformMovement();
            nextTap = frame + 15 + frame * 31 % 47;
        }
        if (player.IsDead)
            StaticType.UI.Reaction(Message.RespawnRequest);
        Advance();
    }

    static void Advance()
    {
        now = now.AddSeconds(1 / 60.0);
        Game.Frame(1 / 60.0, now);
    }
}
