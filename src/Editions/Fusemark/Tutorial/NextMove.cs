namespace Fairground.Fusemark;

/// <summary>Finds what a player could do next in his harbour; null where there is nothing of that kind.</summary>
static class NextMove
{
    /// <summary>The bin and the track, whatever the player aims at, have such a thing in their middle.</summary>
    const string Aim = "TutorialArrow";

    static IEnumerable<DataSlot> Slots => Records.Slots.Data?.All ?? [];

    static IEnumerable<DataSlot> Ready => Slots.Where(static slot => slot is { State: UnitState.Normal, DataUnit.Level: > 0 });

    static DataSlot? Best => Ready.MaxBy(static slot => slot.DataUnit!.Level);

    static bool IsMerging => Scenes.First<PanelSlots>()?.Slots.Any(static cell => cell.Unit is { IsMerging: true }) == true;

    /// <summary>Two ships that lie ready.</summary>
    public static Gesture? Merge() =>
        (from first in Slots
         where first.State == UnitState.Normal
         from second in Slots
         where second.State == UnitState.Normal && first.MergesInto(second) is not null
         select Between(first, second)).FirstOrDefault();

    /// <summary>The best ship that lies ready: each earns twice as much as the one before it.</summary>
    public static Gesture? ToTrack() => Records.Slots.Data is { HasFreeWay: true } && CellOf(Best) is { } ship
        && Scenes.First<PanelTrack>()?.Object.Child(Aim)?.Rect is { } track ? new Gesture(ship, track) : null;

    /// <summary>While no ship flies, none earns. One that has a twin merges first: it was called home for that.</summary>
    public static Gesture? ToEmptyTrack() => !IsMerging && Slots.All(static slot => !slot.IsBusy)
        && Best is { } best && !Slots.Any(other => best.MergesInto(other) is not null) ? ToTrack() : null;

    public static bool IsBestFlying =>
        Slots.Where(static slot => slot.State != UnitState.Hidden).MaxBy(static slot => slot.DataUnit?.Level) is { IsBusy: true };

    public static Gesture? Buy()
    {
        if (IsFull || Scenes.First<ButtonFastBuyUnitFusemark>() is not { } button)
            return null;
        return button.Get<Button>() is { Interactable: true } ? new Gesture(button.Rect) : null;
    }

    /// <summary>Boxes, and the visitor if he is there.</summary>
    public static Gesture? Open()
    {
        var visitor = Slots.FirstOrDefault(static slot => slot.UnitId == Records.Helicopter.Id);
        return (visitor is null ? FirstBox : CellOf(visitor)) is { } box ? new Gesture(box) : null;
    }

    /// <summary>The visitor, who waits in the air when his gift was refused.</summary>
    public static Gesture? Visitor()
    {
        var place = CellOf(Slots.FirstOrDefault(static slot => slot.UnitId == Records.Helicopter.Id))
            ?? (Scenes.First<PanelRandomBonus>() is { HeliButton: { Interactable: true } air } ? air.Rect : null);
        return place is null ? null : new Gesture(place);
    }

    /// <summary>The ship that will be missed least goes into the bin.</summary>
    public static Gesture? Remove() => CellOf(Ready.MinBy(static slot => slot.DataUnit!.Level)) is { } ship
        && Scenes.First<PanelMain>() is { Trash.Rect: var bin } ? new Gesture(ship, bin) : null;

    // If the least one flies, it is called home first: else each ship that is bought would go into the bin at once.
    static Gesture? MakeRoom()
    {
        var least = Slots.Where(static slot => slot.DataUnit?.Level > 0).MinBy(static slot => slot.DataUnit!.Level);
        return least is { State: UnitState.Busy } && CellOf(least) is { } ship ? new Gesture(ship) : Remove();
    }

    /// <summary>What leads to a better ship soonest; nothing while one is in the making.</summary>
    public static Gesture? ToBetterShip() =>
        IsMerging ? null : Merge() ?? Open() ?? Buy() ?? CallBackForMerge() ?? (IsFull ? MakeRoom() : null);

    public static bool IsFull => Records.Slots.Data?.GetFree() is null;

    /// <summary>Only the bin helps: there is no room, and no two ships are alike.</summary>
    /// <remarks>Goes by the slots alone: their cells are built anew, one by one, when the window changes its shape.</remarks>
    public static bool IsStuck => IsFull && !Slots.Any(static slot => slot.State == UnitState.Hidden
        || slot.UnitId == Records.Helicopter.Id || Slots.Any(other => slot.MergesInto(other) is not null));

    /// <summary>A ship on the track that somebody waits for.</summary>
    public static Gesture? CallBackForMerge()
    {
        var wanted = Slots.FirstOrDefault(static slot => slot.IsBusy && Slots.Any(other => slot.MergesInto(other) is not null));
        return CellOf(wanted) is { } ship ? new Gesture(ship) : null;
    }

    static RectTransform? FirstBox =>
        CellOf(Slots.FirstOrDefault(static slot => slot is { State: UnitState.Hidden, IsFree: false, DataUnit.Level: > 0 }));

    static Gesture? Between(DataSlot from, DataSlot to) =>
        CellOf(from) is { } start && CellOf(to) is { } end ? new Gesture(start, end) : null;

    static RectTransform? CellOf(DataSlot? slot) => slot is null ? null : Scenes.First<PanelSlots>()?.Find(slot)?.Rect;
}
