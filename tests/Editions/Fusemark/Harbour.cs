namespace Fairground.Fusemark.Tests;

/// <summary>A harbour whose tutorial is done, played by its records alone.</summary>
public abstract class Harbour : IDisposable
{
    protected Harbour()
    {
        Start();
        Records.Tutorial.Data!.IsCompleted = true;
        // The tutorial's first box.
        Slot(0).SetUnit("", UnitAction.Removed);
    }

    protected TestGame Test { get; } = new();

    protected static IPayer Payer => BehaviourBase.Payer!;

    protected static DataSlots Slots => ReferenceType.Slots.GetDatas<DataSlots>()!;

    protected static double Gold => CommonRecords.Gold.Data!.Value;

    protected static DataSlot Slot(int number) => Slots.All.ElementAt(number);

    protected static DataUnitMerge Ship(int level) => ReferenceType.Units.GetDatas<DataUnitsMerge>()!.ItemsByLevel[level];

    public void Dispose() => Test.Dispose();

    protected void Start()
    {
        Test.Play(new Fusemark());
        Test.Seconds(3);
    }

    /// <summary>Closes the game for some time.</summary>
    protected void Leave(double seconds, bool kill = false)
    {
        Test.Restart(kill);
        Test.Skip(TimeSpan.FromSeconds(seconds));
        Start();
    }

    /// <summary>Time passes while the game is open.</summary>
    protected void Wait(double seconds)
    {
        Test.Skip(TimeSpan.FromSeconds(seconds));
        Test.Frames(1);
    }

    /// <summary>Lets the player have had all ships up to that one.</summary>
    protected static void Reach(int level)
    {
        for (var one = 1; one <= level; one++)
            Slot(0).SetUnit(Ship(one).ReferenceId, UnitAction.BoughtFast);
        Slot(0).SetUnit("", UnitAction.Removed);
    }

    /// <summary>Puts a ship into a free slot.</summary>
    protected static DataSlot Put(int level, bool onTrack = false)
    {
        var slot = Slots.GetFree()!;
        slot.SetUnit(Ship(level).ReferenceId, UnitAction.BoughtFast);
        if (onTrack)
            slot.SetState(UnitState.Busy);
        return slot;
    }

    protected static int[] Levels => [.. Slots.All.Select(slot => (int)(slot.DataUnit?.Level ?? 0))];
}
