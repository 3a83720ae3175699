namespace Fairground.Fusemark;

/// <summary>How a ship lies in its slot.</summary>
public enum UnitState
{
    /// <summary>In a closed box, or there is none.</summary>
    Hidden = 0,

    Normal = 1,

    /// <summary>On the track.</summary>
    Busy = 2,
}

/// <summary>The box that a ship came in.</summary>
public enum UnitBoxType
{
    Usual = 0,
    Shop = 1,
    Gold = 2,
}

/// <summary>How a slot comes by its ship, or loses it.</summary>
public enum UnitAction
{
    Moved = 0,
    Merged = 1,
    Bought = 2,
    BoughtFast = 3,
    Generated = 4,
    Removed = 5,
    GeneratedGold = 6,
}

/// <summary>A place of the harbour for one ship. While the ship is on the track, its place is kept.</summary>
public sealed class DataSlot : Data
{
    const int HighestLevel = 50;

    DataUnitMerge? dataUnit;

    /// <summary>The ship's id; empty for a free slot.</summary>
    [Saved("unitId")]
    public string UnitId { get; private set; } = "";

    [Saved("state")]
    public UnitState State { get; private set; }

    /// <summary>When its ship was last paid; 0 for never.</summary>
    [Saved("lastEarnedTS", Least = 0)]
    public double LastEarnedTS { get; private set; }

    public UnitBoxType BoxType { get; private set; }

    public bool IsFree => UnitId.Length == 0;

    /// <summary>It has a ship on the track.</summary>
    public bool IsBusy => State == UnitState.Busy && DataUnit is not null;

    /// <summary>Its ship has earned for as long as ships do without the player, and nothing since.</summary>
    public bool IsResting => LastEarnedTS > 0 && ExtensionsBase.CurrentTime - LastEarnedTS >= DataUnitMerge.CurrentTimeReduction;

    /// <summary>Null for a free slot.</summary>
    public DataUnitMerge? DataUnit => IsFree ? null
        : dataUnit?.ReferenceId == UnitId ? dataUnit
        : dataUnit = ReferenceType.Units.GetData<DataUnitMerge>(UnitId);

    static DataSlots Slots => Records.Slots.Data!;

    public void SetUnit(string unitId, UnitAction action)
    {
        UnitId = unitId;
        State = action is UnitAction.Bought or UnitAction.Generated or UnitAction.GeneratedGold || IsFree
            ? UnitState.Hidden
            : UnitState.Normal;
        BoxType = action switch
        {
            UnitAction.Bought => UnitBoxType.Shop,
            UnitAction.GeneratedGold => UnitBoxType.Gold,
            _ => UnitBoxType.Usual,
        };
        if (!IsFree && action is not (UnitAction.Moved or UnitAction.Removed))
            DataUnit?.IncrementOwnNumber(merged: action == UnitAction.Merged);
        Send();
    }

    public void SetState(UnitState state)
    {
        State = state;
        if (state == UnitState.Busy)
            SaveEarningTS();
        Send();
    }

    // What the player does with two slots.

    /// <summary>The ship goes to a free slot.</summary>
    public void MoveTo(DataSlot free)
    {
        free.SetUnit(UnitId, UnitAction.Moved);
        SetUnit("", UnitAction.Removed);
    }

    public void SwapWith(DataSlot other)
    {
        var own = UnitId;
        SetUnit(other.UnitId, UnitAction.Moved);
        other.SetUnit(own, UnitAction.Moved);
    }

    /// <summary>What the two ships make together; null for ships of different levels, for the last ones and for one alone.</summary>
    public ReferenceUnit? MergesInto(DataSlot other) =>
        other != this && other.UnitId == UnitId && DataUnit is { Level: > 0 and < HighestLevel } unit ? unit.Reference?.NextUnit : null;

    /// <summary>Ends a merge: this slot has the new ship, the other one was emptied when it began.</summary>
    public void Merge(ReferenceUnit next, IPayer payer)
    {
        SetUnit(next.Id, UnitAction.Merged);
        next.RewardOnCreate.Pay(payer);
        if (next.Data?.OwnNumber == 1)
            NewShips.Announce(next, payer);
    }

    // What its ship earns.

    /// <summary>The ship passes one end of its lane: pays out what it has earned since the last one, and answers how much.</summary>
    /// <param name="k">What the player's taps make of it.</param>
    public double Earning(float k)
    {
        var amount = LastEarnedTS == 0 ? 0 : DataUnit?.Earning(LastEarnedTS, k) ?? 0;
        SaveEarningTS();
        return amount;
    }

    /// <summary>Without telling anybody. It is saved with the gold: whoever starts the game anew isn't paid twice.</summary>
    public void SaveEarningTS()
    {
        LastEarnedTS = ExtensionsBase.CurrentTime;
        Slots.Changed = true;
    }

    /// <summary>What it has earned in the player's absence. Counts from now on again.</summary>
    public double GetFullEarning()
    {
        var amount = LastEarnedTS == 0 ? 0 : DataUnit?.GetEarning(LastEarnedTS) ?? 0;
        SaveEarningTS();
        Send();
        return amount * DataUnitMerge.AbsenceBonus;
    }

    /// <summary>More slots; below zero, places on the track.</summary>
    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        var amount = (long)price.GetAmount(payer, 1);
        if (amount > 0)
            Slots.IncrementSlots(amount);
        else
            Slots.IncrementSpawns(-amount);
        return true;
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (IsFree && State == UnitState.Busy)
            State = UnitState.Hidden;
    }

    /// <summary>Its slot goes: the ship stays as it is, in a box, on the track or at rest.</summary>
    internal void TakeOver(DataSlot other)
    {
        var ship = (other.UnitId, other.State, other.BoxType, other.LastEarnedTS);
        // Whatever flies from either slot is called back first.
        SetUnit("", UnitAction.Removed);
        other.SetUnit("", UnitAction.Removed);
        (UnitId, State, BoxType, LastEarnedTS) = ship;
        Send();
    }
}
