namespace Fairground.Grovil;

/// <summary>A permanent bonus of the whole garden or of one bed.</summary>
public sealed class ReferenceBonusGrovil : ReferencePermanentBonus
{
    /// <summary>There is always a next grade.</summary>
    public bool Dynamic { get; set; }

    /// <summary>The number of its bed; -1 for all of them.</summary>
    public int SlotGroup { get; set; } = -1;

    public bool SlotAttachment => SlotGroup >= 0;
}

public sealed class ReferenceBonusesGrovil : ReferencePermanentBonuses
{
    /// <summary>How many grades beyond the present one are worked out, and shown in each tab of the shop.</summary>
    public int ShopItemsCount { get; set; } = 10;

    /// <summary>What it costs to make a bed three times as rich for the first time, by the bed.</summary>
    public List<double> SlotProfitsStartValue { get; init; } = [];

    public override IReference? CreateItem(Dictionary<string, object?>? data) => new ReferenceBonusGrovil().From(data);
}
