namespace Fairground.Fusemark;

/// <summary>A bonus of the workshop, with what it does now and after the next grade.</summary>
public sealed class ItemShopTycoonFusemark : ItemShopRow
{
    DataPermanentBonus? bonus;

    /// <summary>Stands in the button's place when there is no better grade.</summary>
    public SceneObject? Done { get; set; }

    public override UIItemType ItemType => UIItemType.ItemShopTycoon;

    protected override Data? Record => bonus;

    public override void OnBuyClick() => StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.PermatentBonuses, bonus!.ReferenceId);

    protected override void Take(object?[] parameters) => bonus = parameters.Get<DataPermanentBonus>() ?? bonus;

    protected override void UpdateItem(IPayer payer)
    {
        if (bonus is not { Reference: { } design, CurrentGrade: { } current })
            return;
        var next = bonus.NextGrade;
        Icon.Show(design.Icon);
        NameText?.Text = (next ?? current).Name;
        Description?.Text = next is null ? EffectOf(current) : $"{EffectOf(current)} → {EffectOf(next)}";
        ButtonBuy?.Object.Active = next is not null;
        Done?.Active = next is null;
        if (next is null)
            return;
        ButtonBuy?.Interactable = next.Price.Check(payer);
        ShowPrice(next.Price, UIItemType.ItemPriceTycoonView);
    }

    /// <summary>All that the workshop has.</summary>
    public static void Fill(Rows<IUIItem> rows, SceneObject? place)
    {
        var bonuses = GetRefs<ReferencePermanentBonuses>(ReferenceType.PermatentBonuses)?.ItemsSorted.OfType<ReferencePermanentBonus>()
            .Where(static bonus => bonus.Place == BonusPlace.Boosts).Select(static bonus => bonus.Data);
        rows.Fill(UIItemType.ItemShopTycoon, place, bonuses ?? []);
    }

    /// <summary>Longer shifts are told in hours: nobody knows percents of what.</summary>
    static string EffectOf(ReferenceBonusGrade grade)
    {
        var setting = grade.Settings.List[0];
        return setting.SettingName == SettingName.Reduction
            ? $"{WindowOfflineEarningFusemark.HoursOf((1 + setting.Value.Current) * Records.Slots.Data!.Design.OfflineEarningsClamp)} "
                + "label_hours".Translate()
            : $"+{setting.ToPercent()}%";
    }
}

/// <summary>Sells better speed, and more for who is away.</summary>
public sealed class WindowShopTycoonFusemark : Window
{
    readonly Rows<IUIItem> rows = new();

    public SceneObject? ElementsPlacer { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        PanelPlayer.Instance?.Set(GetRefs<ReferenceResources>(ReferenceType.Resources)?.FilterShops);
        ItemShopTycoonFusemark.Fill(rows, ElementsPlacer);
    }
}
