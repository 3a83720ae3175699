using Fairground.Fusemark;

namespace Fairground.Bench;

/// <summary>Fifteen ships, ten of them on the track, and gold that comes in: a whole game without drawing.</summary>
static class Harbour
{
    const int Ships = 15;
    const int OnTrack = 10;

    public static double Measure(int rounds)
    {
        Open();
        return WholeGame.Time(rounds / 5, WholeGame.PlayFrame);
    }

    /// <summary>Of a frame in which no text changes: while gold comes in, its counter runs in about every second one.</summary>
    public static double MeasureMemory(int rounds)
    {
        Open();
        return WholeGame.Memory(rounds, WholeGame.PlayFrame);
    }

    static void Open()
    {
        Game.Reset();
        WholeGame.Open(new Fusemark.Fusemark(), frames: 120);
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
        WholeGame.Play(300);
        if (CommonRecords.Gold.Data.Value <= gold)
            throw new InvalidOperationException("No ship has come in: this measures an empty harbour.");
    }
}
