namespace Fairground.Grovil;

/// <summary>
/// One offer of the shop: the next grades of a bonus, an exchange, a time warp or a product of the store. The record
/// that is set says which.
/// </summary>
public sealed class ShopItemData : IShopItemData
{
    bool enoughMoneyPrevious;

    public ShopItemData(DataBonusGrovil bonus, ReferenceBonusGrade grade) : this(bonus, grade.Price)
    {
        (Bonus, Grade) = (bonus, grade);
        (Name, ID) = (bonus.Reference!.Name, $"{bonus.ReferenceId}_{grade.Id}");
        Plant = bonus.Bed?.DataPlant;
    }

    public ShopItemData(DataAction action) : this(action, (ReferencePriceResource)action.Reference!.Price)
    {
        Action = action;
        (Name, ID) = (action.Reference.Name, $"action_{action.ReferenceId}");
    }

    public ShopItemData(DataTimeWarp timeWarp) : this(timeWarp, timeWarp.Reference!.Price)
    {
        TimeWarp = timeWarp;
        (Name, ID) = (timeWarp.Reference.Name, $"timeWarp_{timeWarp.ReferenceId}");
    }

    public ShopItemData(DataPurchase purchase) : this(purchase, new(CommonRecords.Money, purchase.Reference!.BaseCost))
    {
        Purchase = purchase;
        (Name, ID) = (purchase.Reference.Name, $"purchase_{purchase.ReferenceId}");
    }

    ShopItemData(Data data, ReferencePriceResource price)
    {
        (Data, Price) = (data, price);
        enoughMoneyPrevious = EnoughMoney;
    }

    public Data Data { get; }

    public DataBonusGrovil? Bonus { get; }

    public ReferenceBonusGrade? Grade { get; }

    public DataAction? Action { get; }

    public DataTimeWarp? TimeWarp { get; }

    public DataPurchase? Purchase { get; }

    /// <summary>What grows in the bonus's bed.</summary>
    public DataPlant? Plant { get; }

    public ReferencePriceResource Price { get; }

    public string ResourceID => Price.ResourceId;

    /// <summary>What it is paid with; null for real money.</summary>
    public DataResource? Resource => Purchase is null ? field ??= Price.Resource.GetData<DataResource>() : null;

    /// <summary>The key of its name.</summary>
    public string Name { get; } = "";

    public string ID { get; } = "";

    public string Icon => Data.Reference switch
    {
        ReferenceIcon { Icon.Length: > 0 } design => design.Icon,
        _ => Plant?.Reference?.Icon ?? "",
    };

    /// <summary>What would bring nothing isn't sold at all.</summary>
    public bool EnoughMoney => CanPay && IsWorthIt;

    bool CanPay => Price.Amount <= Resource?.Value;

    // A season can be worth no seed yet, without a gardener nothing is earned in hours to come, and boxes can have nothing new.
    bool IsWorthIt =>
        IsSeason ? Records.Grovil.CalculateSeeds() >= 1
        : IsBox ? Records.Grovil.LootBoxes.AreSold
        : TimeWarp is null || Records.Grovil.Slots.EarningPerSecond > 0;

    bool IsBox => Action?.ReferenceId is { } id && (id == BoxTable.Single || id == BoxTable.Ten || id == BoxTable.Golden);

    /// <summary>
    /// What it does to the income of all beds, where seeds come or go, and where each grade does less than the former. None while
    /// the player can't pay: it would tell of seeds that he doesn't have.
    /// </summary>
    public SeedsOutlook? Outlook =>
        !CanPay ? null
        : IsPermanent ? new(Bonus!.GetBonus(SettingName.Earning) + 1, Grade!.Settings.ValueOf(SettingName.Earning) + 1)
        : Grade is not null && ResourceID == Records.Seeds ? SeedsOutlook.Buying(Bonus!, Grade)
        : IsSeason ? SeedsOutlook.With(Math.Floor(Records.Grovil.CalculateSeeds()))
        : null;

    /// <summary>The seeds that it costs earn more than it does.</summary>
    public bool IsLoss => Outlook is { IsLoss: true };

    /// <summary>Grades are bought one after the other, and each once.</summary>
    public bool IsNext => Grade is null || Grade.Level == Bonus!.Grade + 1;

    /// <summary>The key of how long a bonus lasts. The one for gems bears it in its name.</summary>
    public string Lasting => Bonus is null || IsPermanent ? "" : Bonus.IsSale ? "shop_forGood" : "shop_forSeason";

    bool IsPermanent => Bonus?.ReferenceId == Records.PermanentProfits;

    /// <summary>The seeds that the season is worth when they are bought.</summary>
    bool IsSeason => Action?.ReferenceId == ShopTable.QuickSeeds;

    /// <summary>True once when it can be paid after it could not.</summary>
    public bool JustGotMoney
    {
        get
        {
            var former = enoughMoneyPrevious;
            enoughMoneyPrevious = EnoughMoney;
            return enoughMoneyPrevious && !former;
        }
    }

    /// <summary>What it does, with the plant, how much and how long, and what comes of it in all. Of a loss only that counts.</summary>
    public string Describe() => Outlook is { IsChange: true } outlook && IsNext
        ? $"{(outlook.IsLoss ? "shop_loss".Translate() : Effect())}\n{outlook}"
        : Effect();

    string Effect()
    {
        var text = Name.Replace("title", "text").Translate();
        if (TimeWarp is { } warp)
            return string.Format(text, warp.Reference!.Reward.Seconds.GetTimeString(1, alwaysTwoDigits: false, spaceAfterNumber: true));
        if (IsSeason)
            return string.Format(text, Math.Floor(Records.Grovil.CalculateSeeds()).ToFormatNumberGrovil(3));
        if (IsPermanent)
            return string.Format(text, Bonus!.NextTimes);
        if (Grade is not { } grade)
            return text;
        var count = grade.Settings.ValueOf(SettingName.Count);
        if (ID.StartsWith($"{Records.SeedsProfits}_"))
            return string.Format(text, ExtensionMethods.GetLocatizedInclination((int)count, "count", withNumber: true));
        if (Plant is not { } plant)
            return string.Format(text, count);
        var amount = ID.Contains("slot.profits.") ? $"{count}X" : ID.Contains("slot.discount.") ? $"{count * 100:0}" : $"{count}";
        return string.Format(text, plant.Reference!.Name.Translate(), amount);
    }

    /// <summary>Gems are worth a question: the answer comes back here, confirmed.</summary>
    /// <returns>Whether it is paid. Sales of the store are confirmed later.</returns>
    public bool Buy(IPayer payer, bool confirmed)
    {
        if (!confirmed && ResourceID == CommonRecords.Gems)
            StaticType.UI.Reaction(Message.RequestPage, Page.PurchaseConfirm, Page.Shop, this);
        else if (Purchase is not null)
            Purchase.Buy();
        else if (TryBuy(payer))
            return Tell(payer);
        return false;
    }

    bool TryBuy(IPayer payer)
    {
        if (IsSeason)
            Records.Grovil.UpdateQuickSeeds();
        return IsNext && EnoughMoney && (Bonus?.Buy(payer) ?? Action?.Buy(payer) ?? TimeWarp!.Buy(payer));
    }

    // Only what is paid is announced and counted.
    bool Tell(IPayer payer)
    {
        if (IsSeason)
            Records.SeedsTotal.Data?.Increment(Action!.Reference!.Reward.GetAmount(payer));
        StaticType.UI.Reaction(Message.NewPopup, PopupType.Purchase, ResourceID);
        // It lies in the beds, where nobody looks now.
        var seconds = TimeWarp?.Reference!.Reward.Seconds ?? 0;
        if (seconds > 0)
            StaticType.UI.Reaction(Message.NewPopup, PopupType.TimeWarp, Records.Grovil.Slots.EarningPerSecond * seconds);
        if (ResourceID == CommonRecords.Gold)
            Records.ShopGold.Data?.Increment(1);
        else if (ResourceID == Records.Seeds)
            Records.ShopSeeds.Data?.Increment(1);
        return true;
    }
}
