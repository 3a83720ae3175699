using Fairground.Fusemark;

namespace Fairground.Bench;

/// <summary>Fifteen ships, ten of them on the track, and gold that comes in: a whole game without drawing.</summary>
static class Harbour
{
    const int Ships = 15;
    const int OnTrack = 10;

    static DateTime now;

    /// <summary>The best of three medians: the others were disturbed.</summary>
    public static double Measure(int rounds)
    {
        Open();
        return Enumerable.Range(0, 3).Min(_ => Rounds.Time(Math.Max(1, rounds / 5), PlayFrame));
    }

    /// <summary>Of a frame in which no text changes: while gold comes in, its counter runs in about every second one.</summary>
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
        var edition = new Fusemark.Fusemark();
        edition.Begin();
        Scenes.Load(edition.FirstScene);
        for (var i = 0; i < 120; i++)
            PlayFrame();
        var (slots, best) = (ReferenceType.Slots.GetDatas<DataSlots>()!, 30);
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items.Cast<DataTutorial>())
            tutorial.IsCompleted = true;
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        slots.IncrementSlots(Ships);
        slots.IncrementSpawns(OnTrack);
        foreach (var (number, slot) in slots.All.Index())
        {
            slot.SetUnit($"units.ship{best - number:000}", UnitAction.BoughtFast);
            if (number < OnTrack)
                slot.SetState(UnitState.Busy);
        }
        var gold = CommonRecords.Gold.Data!.Value;
        for (var i = 0; i < 300; i++)
            PlayFrame();
        if (CommonRecords.Gold.Data.Value <= gold)
            throw new InvalidOperationException("No ship has come in: this measures an empty harbour.");
    }

    static void PlayFrame()
    {
        now = now.AddSeconds(1 / 60.0);
        Game.Frame(1 / 60.0, now);
    }
}
