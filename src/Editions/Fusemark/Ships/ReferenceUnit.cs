namespace Fairground.Fusemark;

/// <summary>A ship of one level. What isn't authored follows from the level.</summary>
public sealed class ReferenceUnit : Reference
{
    const string Folder = "UI/Icons/Units";
    const string Category = "shop_ships";

    /// <summary>Gold a second of the first ship, and how many times as much each further one earns.</summary>
    const float FirstEarning = 4.3f;
    const float EarningGrowth = 2.105f;

    string id = "";
    ReferenceUnit? nextUnit;
    ReferenceUnit? levelUpUnit;

    public override string Id
    {
        get => id;
        set
        {
            id = value;
            NamePrices();
        }
    }

    public override string Name { get => base.Name.Length > 0 ? base.Name : $"{id}.name"; set => base.Name = value; }

    /// <summary>Counts from 1; what flies here and is no ship of the player's has -1.</summary>
    [Saved("level")]
    public long Level { get; set; }

    /// <summary>The level that an upgrade right after the purchase gives; the first ship has none.</summary>
    [Saved("levelOnUpgrade")]
    public long LevelOnUpgrade { get => field == 0 && Level > 1 ? Level + 1 : field; set; }

    /// <summary>Its speed, and its earning, which the speed multiplies.</summary>
    [Saved("settings")]
    public Settings Settings { get => field.Count < 2 ? field = UsualSettings : field; set; } = new();

    /// <summary>In gold. Each ship of this level that was bought makes the next one dearer.</summary>
    [Saved("price")]
    public ReferencePriceGeometryProgression Price { get; set; } = new() { ResourceId = CommonRecords.Gold };

    [Saved("priceAds")]
    public ReferencePriceAds PriceAds { get; set; } = new();

    [Saved("priceInGems")]
    public ReferencePriceResource PriceInGems { get; set; } = new() { ResourceId = CommonRecords.Gems };

    /// <summary>Of an upgrade.</summary>
    public ReferencePriceAds PriceLevelUpAds { get; } = Costs.Ad("upgrade", Records.UpgradeAd, minutes: 5);

    /// <inheritdoc cref="PriceLevelUpAds"/>
    [Saved("priceLevelUpInGems")]
    public ReferencePriceResource PriceLevelUpInGems { get; set; } = Costs.Gems(3, Category);

    /// <summary>For each merge that makes this ship.</summary>
    [Saved("rewardOnCreate")]
    public ReferenceRewardResource RewardOnCreate { get; set; } = new();

    public UIItemType ItemType { get; set; } = UIItemType.ItemUnit;

    /// <summary>Until then the shop doesn't sell it.</summary>
    [Saved("requirement")]
    public RequirementUnitLevel Requirement { get; set; } = new();

    /// <summary>Until then gold doesn't buy it.</summary>
    [Saved("requirementGoldPrice")]
    public RequirementUnitLevel RequirementGoldPrice { get; set; } = new();

    /// <summary>While that ship is the player's best, this one is sold for an ad.</summary>
    [Saved("requirementAdsPriceUnit")]
    public RequirementUnitLevelEqual RequirementAdsPriceUnit { get; set; } = new();

    [Saved("iconSlot")]
    public string IconSlot { get => OwnPicture(field, "slot"); set; } = "";

    /// <summary>On the track.</summary>
    [Saved("iconAction")]
    public string IconAction { get => OwnPicture(field, "track"); set; } = "";

    /// <summary>Its outline, while the player doesn't know it.</summary>
    [Saved("iconHidden")]
    public string IconHidden { get => OwnPicture(field, "hidden"); set; } = "";

    [Saved("iconBack")]
    public string IconBack { get => OwnPicture(field, "back"); set; } = "";

    [Saved("iconButton")]
    public string IconButton { get => OwnPicture(field, "button"); set; } = "";

    public override string Icon { get => base.Icon.Length > 0 ? base.Icon : $"{Folder}/unit_{Level}"; set => base.Icon = value; }

    public override DataUnitMerge? Data => base.Data as DataUnitMerge;

    /// <summary>What two of these make; null for the last.</summary>
    public ReferenceUnit? NextUnit => nextUnit ??= Find(Level + 1, "Next level");

    /// <summary>What an upgrade makes of it; null when there is none.</summary>
    public ReferenceUnit? LevelUpUnit => levelUpUnit ??= Find(LevelOnUpgrade, "LevelUpUnit level");

    /// <summary>What the shop asks for it now.</summary>
    public ReferencePrice GetPrice(IPayer payer) =>
        IsSoldForAd(payer) ? PriceAds : RequirementGoldPrice.Check(payer) ? Price : PriceInGems;

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        // Too few numbers leave the usual ones as they are.
        if (data.Extract<Dictionary<string, object?>>("settings").Extract<List<object?>>("items") is not { Count: >= 2 })
            return;
        Settings[SettingName.Speed].Max = 6;
        Settings[SettingName.Earning].Max = Settings[SettingName.Earning] * 50 / Level;
    }

    Settings UsualSettings
    {
        get
        {
            var speed = Level / 10f + 1;
            return new()
            {
                [SettingName.Speed] = new(speed),
                [SettingName.Earning] = new(MathF.Round(FirstEarning * MathF.Pow(EarningGrowth, Level - 1)) / speed),
            };
        }
    }

    bool IsSoldForAd(IPayer payer) => RequirementAdsPriceUnit.UnitLevel == ReferenceSettingsLevelHelper.CurrentSettings?.Level
        && RequirementAdsPriceUnit.Check(payer) && PriceAds.Check(payer);

    // A path that names another level was copied from there.
    string OwnPicture(string path, string kind) => path.Contains($"{Level}") ? path : $"{Folder}/unit_{Level}_{kind}";

    ReferenceUnit? Find(long level, string what)
    {
        var found = ReferenceType.Units.GetRefs<ReferenceUnits>()?.ItemsByLevel.GetValueOrDefault(level);
        if (found is null)
            Log.Warning($"{what} not found: {id}: {level}");
        return found;
    }

    void NamePrices()
    {
        foreach (var (price, name) in ((ReferencePrice, string)[])
        [
            (Price, "price"), (PriceAds, "priceAds"), (PriceLevelUpAds, "priceLevelUpAds"), (PriceInGems, "priceInGems"),
            (PriceLevelUpInGems, "priceLevelUpInGems"), (RewardOnCreate, "rewardOnCreate"),
        ])
        {
            price.Id = $"{id}.{name}";
            price.Category = Category;
        }
        (Price.DiscountId, Price.DependenceReferenceId) = (Records.UnitsDiscount, id);
    }
}

public sealed class ReferenceUnits() : ReferenceTable<ReferenceUnit>(ReferenceType.Units)
{
    Dictionary<long, ReferenceUnit>? itemsByLevel;

    public IReadOnlyDictionary<long, ReferenceUnit> ItemsByLevel
    {
        get
        {
            if (itemsByLevel is not null)
                return itemsByLevel;
            itemsByLevel = [];
            foreach (var unit in Records)
                itemsByLevel[unit.Level] = unit;
            return itemsByLevel;
        }
    }

    protected override void Forget()
    {
        base.Forget();
        itemsByLevel = null;
    }
}
