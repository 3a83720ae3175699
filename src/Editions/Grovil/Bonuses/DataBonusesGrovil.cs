namespace Fairground.Grovil;

/// <inheritdoc cref="ReferenceBonusGrovil"/>
public sealed class DataBonusGrovil : DataPermanentBonus
{
    public override ReferenceBonusGrovil? Reference => base.Reference as ReferenceBonusGrovil;

    /// <summary>Those without an end are worked out from the present one on.</summary>
    public override long LastGrade => Reference is { Dynamic: true } ? int.MaxValue : base.LastGrade;

    /// <summary>Some bring plants: their bed has them at once.</summary>
    public override bool Buy(IPayer payer)
    {
        if (!base.Buy(payer))
            return false;
        if (ReferenceId.Contains("slot.delivery"))
            Bed?.AddSeeds((long)GetBonus(SettingName.Count), payer, direct: true);
        return true;
    }

    public override void Reset(IPayer payer)
    {
        Forget();
        base.Reset(payer);
    }

    /// <summary>The bed that it acts on; null when that is all of them.</summary>
    internal DataSlotGrovil? Bed =>
        Reference is { SlotAttachment: true } design ? Records.Grovil.Slots.GetItem<DataSlotGrovil>(Records.BedId(design.SlotGroup)) : null;

    /// <summary>It makes the plants of its bed cheaper, also in later seasons.</summary>
    internal bool IsSale => ReferenceId.Contains("slot.discount");

    /// <summary>With its next grade everything earns so many times as much: ever less where each grade adds the same.</summary>
    internal string NextTimes =>
        $"{Math.Round(((NextGrade?.Settings.ValueOf(SettingName.Earning) ?? 0) + 1) / (GetBonus(SettingName.Earning) + 1), 2)}";

    /// <summary>Back to the beginning, without a word.</summary>
    internal void Forget() => Grade = 0;
}

/// <summary>
/// The permanent bonuses, and what the shop offers of them. Most have no end: their next grades are worked out whenever
/// the present one changes.
/// </summary>
public sealed class DataBonusesGrovil : DataPermanentBonuses, ISubscriber
{
    readonly Dictionary<string, long> lastGrades = [];
    List<ShopItemData> shopList = [];
    bool isSilent;

    /// <summary>Kept from an older version; nothing goes by it.</summary>
    [Saved("bonusLevelAcceleration")]
    public long BonusLevelAcceleration { get; private set; }

    /// <inheritdoc cref="BonusLevelAcceleration"/>
    [Saved("bonusLevelProfits")]
    public long BonusLevelProfits { get; private set; }

    public string Description { get; set; } = nameof(DataBonusesGrovil);

    /// <summary>What there is to buy, the cheapest first.</summary>
    public IReadOnlyList<ShopItemData> ShopList => shopList;

    /// <summary>The plants of some bed cost less.</summary>
    internal bool HasSale => Bonuses.Any(static bonus => bonus is { IsSale: true, Grade: > 0 });

    ReferenceBonusesGrovil Design => (ReferenceBonusesGrovil)Reference!;

    IEnumerable<DataBonusGrovil> Bonuses => Items.Cast<DataBonusGrovil>();

    public override void Init()
    {
        base.Init();
        ReferenceType.Resources.GetDatas<DataResources>()?.OnChangedCollection.Follow(ResourcesChanged);
        foreach (var bed in Records.Grovil.Slots.Beds)
            bed.OnPlantAdded.Follow(GenerateGrades);
        StaticType.UI.AddSubscriber(this);
        GenerateGrades();
    }

    public override void Send()
    {
        if (isSilent)
            return;
        GenerateGrades();
        base.Send();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.NextSeason)
            ResetBonuses();
    }

    protected override DataPermanentBonus Make() => new DataBonusGrovil();

    /// <summary>What is bought for a season goes with it.</summary>
    void ResetBonuses()
    {
        var lost = new List<DataBonusGrovil>();
        foreach (var bed in Records.Grovil.Slots.Beds)
            lost.AddRange(BonusesOf(bed.Reference!).Select(GetItem<DataBonusGrovil>).TakeWhile(static bonus => bonus is not null)!);
        foreach (var bonus in (Record<DataBonusGrovil>[])
            [Records.Acceleration, Records.Profits, Records.SeedsWeight, Records.SeedsPercent, Records.SeedsProfits])
            lost.Add(bonus.Data!);
        foreach (var bonus in lost)
            bonus.Forget();
        GenerateGrades();
        // Each tells those who follow it. The table speaks once, at the end.
        isSilent = true;
        foreach (var bonus in lost)
            bonus.Send();
        isSilent = false;
        Send();
    }

    /// <summary>Up to the first that a bed doesn't have: what comes after it, it keeps.</summary>
    static IEnumerable<string> BonusesOf(ReferenceSlotGrovil bed) =>
        [bed.AutomationBonusID, bed.ProfitsBonusID, bed.ProfitsSeedsBonusID, bed.Prices20BonusID];

    // The shop.

    void GenerateGrades()
    {
        var more = Design.ShopItemsCount;
        Generate(Records.Profits, grade => Grades.Profits(grade, more));
        Generate(Records.SeedsWeight, static _ => Grades.SeedsWeight());
        foreach (var (bed, start) in Design.SlotProfitsStartValue.Index())
            Generate($"pBonus.slot.profits.{bed}", grade => Grades.BedProfits(grade, more, start));
        Generate(Records.SeedsPercent, grade => Grades.SeedsPercent(grade, more));
        Generate(Records.SeedsProfits, grade => Grades.SeedsProfits(grade, more));
        Generate(Records.PermanentProfits, Grades.PermanentProfits);
        ListOffers();
    }

    void Generate(string id, Func<long, List<ReferenceBonusGrade>> work)
    {
        if (GetItem<DataBonusGrovil>(id) is not { Reference: { } design } bonus)
            return;
        if (lastGrades.TryGetValue(id, out var last) && last == bonus.Grade)
            return;
        lastGrades[id] = bonus.Grade;
        var grades = work(bonus.Grade);
        foreach (var grade in grades)
            grade.Id = $"{id}.grade.{grade.Level}";
        design.Grades.SetList(grades);
    }

    void ListOffers()
    {
        var former = shopList.Select(static offer => offer.ID).ToHashSet();
        shopList = [.. Bonuses.SelectMany(OffersOf).OrderBy(static offer => offer.Price.Amount)];
        if (shopList.Exists(offer => offer.EnoughMoney && !offer.IsLoss && !former.Contains(offer.ID)))
            StaticType.UI.Reaction(Message.ShopNotification);
    }

    static IEnumerable<ShopItemData> OffersOf(DataBonusGrovil bonus)
    {
        var design = bonus.Reference!;
        var grades = design.Grades.Records;
        var isOffered = (!design.SlotAttachment || bonus.Bed is { IsFilled: true }) && (design.Dynamic || bonus.Grade < grades.Count - 1);
        return isOffered ? grades.Skip(1).Where(grade => grade.Level > bonus.Grade).Select(grade => new ShopItemData(bonus, grade)) : [];
    }

    void ResourcesChanged()
    {
        var isNew = false;
        foreach (var offer in shopList)
            isNew |= offer.JustGotMoney && !offer.IsLoss;
        if (isNew)
            StaticType.UI.Reaction(Message.ShopNotification);
    }
}
