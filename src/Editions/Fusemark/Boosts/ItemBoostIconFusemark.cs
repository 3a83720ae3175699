namespace Fairground.Fusemark;

/// <summary>What a boost makes more of.</summary>
public enum BoostIconType
{
    None = 0,

    /// <summary>Speed, and so gold.</summary>
    TimeLap = 1,

    TimeMoney = 2,
}

/// <summary>A boost that runs: what it does, and how long it still lasts.</summary>
public sealed class ItemBoostIconFusemark : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public Label? BoostInfoText { get; set; }

    public UIBonusTimer? Timer { get; set; }

    public Button? Button { get; set; }

    public int ID { get; set; } = -1;

    public BoostIconType Type { get; private set; }

    public UIItemType ItemType => UIItemType.ItemBoostIcon;

    /// <summary>Takes the picture's path, what is said of it, its number and its kind.</summary>
    public void Initialize(params object?[] parameters)
    {
        Icon.Show(parameters.Str() ?? "");
        BoostInfoText?.ShowKey(parameters.Get<string>(1));
        (ID, Type) = (parameters.Int(), parameters.Get<BoostIconType>());
        Timer?.BonusId = BoostOf(Type).Id;
        Look();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>It is there while its boost runs.</summary>
    public void Look() => Object.Active = BoostOf(Type).Data is { IsRunning: true };

    protected override void OnStart() => Button?.OnPress(Explain);

    // The other one comes with the helicopter alone.
    void Explain()
    {
        if (Type == BoostIconType.TimeLap)
            StaticType.UI.Reaction(Message.RequestPage, Page.SpeedBoost);
        else
            DescriptionBubble.Ask(this, "gift_gold_text".Translate(), ItemType, "gift_gold_title");
    }

    static Record<DataTimeBonus> BoostOf(BoostIconType type) => type == BoostIconType.TimeMoney ? Records.EarningBoost : Records.SpeedBoost;
}

/// <summary>All boosts that run now.</summary>
public sealed class PanelBoosts : UIBase
{
    readonly Rows<ItemBoostIconFusemark> icons = new();

    protected override void OnStart()
    {
        icons.Add(UIItemType.ItemBoostIcon, Object, Signs.Speed, "roulette_speed", 0, BoostIconType.TimeLap);
        icons.Add(UIItemType.ItemBoostIcon, Object, Signs.Gold, "gift_gold_info", 1, BoostIconType.TimeMoney);
        if (GetDatas<DataTimeBonuses>(ReferenceType.TimeBonuses) is { } boosts)
            Listen(boosts.OnChangedCollection, Look);
        Repeat(Look, 1);
    }

    void Look()
    {
        foreach (var icon in icons)
            icon.Look();
    }
}
