namespace Fairground.Grovil;

public sealed class ReferenceLootBoxesGrovil : ReferenceLootBoxes
{
    /// <summary>Gold for the first box that is bought. Each further one costs three times as much.</summary>
    public double StartPrice { get; set; } = 1000;
}

/// <summary>What was in a box, for whoever shows it: the player has it already.</summary>
/// <param name="IsDuplicate">He had that piece before and got gems for it.</param>
/// <param name="FormerLevel">Of the plant, before the piece was found.</param>
/// <param name="FormerParts">The pieces that were found of it before: a bit for each.</param>
public sealed record FoundPart(DataPlant Plant, int Part, bool IsDuplicate, int FormerLevel, long FormerParts);

/// <summary>A box with one piece of a plant.</summary>
public sealed class DataLootBoxGrovil : DataLootBox
{
    /// <summary>There is always something new in it.</summary>
    public bool IsGolden => ReferenceId == Records.GoldenBox;

    /// <summary>
    /// Opens it. What is in it belongs to the player at once: a window that is closed too soon must not cost him a piece.
    /// </summary>
    public override bool Buy(IPayer payer, bool ads, Action<bool>? callback)
    {
        if (DrawPlant() is not { } plant)
            return false;
        if (!IsGolden)
        {
            if (Boxes.Owned < 1)
                return false;
            Boxes.AddLootBoxes(-1);
        }
        var part = plant.GetRandomUpgradable(fromAll: !IsGolden, out var isDuplicate);
        var found = new FoundPart(plant, part, isDuplicate, plant.Level, plant.UnlockState);
        if (isDuplicate)
            Records.Grovil.PayForDuplicates(1);
        else
            plant.UpgradeAt(part);
        StaticType.UI.Event(Message.OpenBox, plant, this, found);
        return true;
    }

    /// <summary>Golden boxes aren't kept: each is opened when it is given.</summary>
    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        var boxes = (long)price.GetAmount(payer);
        if (!IsGolden)
            Boxes.AddLootBoxes(boxes);
        for (; IsGolden && boxes > 0; boxes--)
            Buy(payer, ads: false, null);
        return true;
    }

    /// <summary>Whose piece is in it: the box names a box of its own for each rarity.</summary>
    public DataPlant? DrawPlant() => IsGolden && !Records.Grovil.Plants.AreComplete ? DrawUnfinished() : DrawFrom(DrawBox());

    // In golden boxes nothing is drawn that the player could not use.
    DataPlant? DrawUnfinished()
    {
        var box = Only(Reference!.Rewards, static rarity => BoxOf(rarity)!.Rewards.Records.Any(IsUnfinished)).GetOne();
        return PlantOf(Only(BoxOf(box)!.Rewards, IsUnfinished).GetOne());
    }

    static ReferenceRewardsWeight Only(ReferenceRewardsWeight rewards, Func<ReferenceRewardWeight, bool> isDrawn)
    {
        var drawn = new ReferenceRewardsWeight();
        drawn.SetList([.. rewards.Records.Where(isDrawn)]);
        return drawn;
    }

    static bool IsUnfinished(ReferenceRewardWeight reward) => PlantOf(reward) is { IsFinished: false };

    /// <summary>A box with plants of one rarity.</summary>
    internal ReferenceLootBox? DrawBox() => BoxOf(GetReward());

    internal static DataPlant? DrawFrom(ReferenceLootBox? box) => PlantOf(box?.Rewards.GetOne());

    static ReferenceLootBox? BoxOf(ReferenceRewardWeight? reward) => reward?.Resource.GetRef<ReferenceLootBox>();

    static DataPlant? PlantOf(ReferenceRewardWeight? reward) => reward?.Resource.GetData<DataPlant>();

    static DataLootBoxesGrovil Boxes => Records.Grovil.LootBoxes;
}

/// <summary>The boxes that wait to be opened.</summary>
public sealed class DataLootBoxesGrovil : DataLootBoxes
{
    [Saved("owned")]
    public long Owned { get; private set; }

    /// <summary>How many were bought for gold, one by one.</summary>
    [Saved("bought")]
    public long Bought { get; private set; }

    /// <summary>Of the next one for gold.</summary>
    public double CurrentPrice => ((ReferenceLootBoxesGrovil)Reference!).StartPrice * Math.Pow(3, Bought);

    /// <summary>Once all beds were planted, and as long as there is something to find.</summary>
    public bool AreSold => Records.Grovil.AllSlotsOpened && !Records.Grovil.Plants.AreComplete;

    public void AddLootBoxes(long count)
    {
        Owned += count;
        if (count > 0)
            Records.Boxes.Data?.Increment(count);
        StaticType.UI.Reaction(Message.BoxReceived);
        Send();
    }

    /// <summary>One was paid for: the next one for gold costs more.</summary>
    public void OneBought(bool golden)
    {
        // All others were counted when they were given.
        if (golden)
            Records.Boxes.Data?.Increment(1);
        else
            Bought++;
        UpdatePrice();
        Send();
    }

    public override void Init()
    {
        base.Init();
        UpdatePrice();
    }

    protected override DataLootBox Make() => new DataLootBoxGrovil();

    void UpdatePrice() => (BoxTable.Single.Reference as ReferenceAction)?.Price.Amount = CurrentPrice;
}
