namespace Fairground.Rovanta;

/// <summary>A vehicle in the garage. One that isn't the player's is dark, and some are unlocked here, film by film.</summary>
public sealed class ItemUnitRovanta : UIBase, IUIItem
{
    public Image Icon { get; set; } = null!;

    /// <summary>Marks the vehicle that the player drives.</summary>
    public SceneObject Check { get; set; } = null!;

    public SceneObject Locked { get; set; } = null!;

    /// <summary>The light of a draw.</summary>
    public SceneObject Lit { get; set; } = null!;

    public Button ButtonAds { get; set; } = null!;

    public Button ButtonMain { get; set; } = null!;

    /// <summary>How many films are left.</summary>
    public Label AdsCount { get; set; } = null!;

    public DataUnitRovanta? DataUnit { get; private set; }

    public UIItemType ItemType => UIItemType.ItemUnit;

    bool IsForAds => DataUnit is { Bought: false, Reference.Page: PageUnlock.Ads };

    protected override void OnStart()
    {
        ButtonAds.Clicked.Add(OnAdsClick);
        ButtonMain.Clicked.Add(OnMainClick);
    }

    public void Initialize(params object?[] parameters)
    {
        if (DataUnit is null && parameters.Get<DataUnitRovanta>() is { } vehicle)
        {
            DataUnit = vehicle;
            Listen(vehicle.OnChangedItem, UpdateData);
        }
        UpdateData();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>In a draw the light jumps over vehicles that are still locked.</summary>
    public void SetLocked(bool value)
    {
        Locked.Active = value;
        Lit.Active = !value && DataUnit is { Bought: false };
    }

    void UpdateData()
    {
        if (DataUnit is not { Reference: { } design } vehicle)
            return;
        SetLocked(!vehicle.Bought);
        Icon.Show(!vehicle.Bought ? design.GetSprite("lock")
            : vehicle.Colors.Current?.Reference?.Order is > 0 and var paint ? design.GetSprite($"{paint}")
            : design.GetSprite());
        Check.Active = vehicle.IsCurrent;
        ButtonAds.Object.Active = IsForAds;
        AdsCount.Text = $"X{design.CountAds - vehicle.AdsCount}";
        Object.Name = $"[ItemUnit] {design.Id}";
    }

    void OnMainClick()
    {
        if (DataUnit is { Bought: true })
            StaticType.UI.Reaction(Message.ItemClick, DataUnit);
        else
            OnAdsClick();
    }

    void OnAdsClick()
    {
        if (!IsForAds || Records.Garage.Data?.Reference is not ReferenceUnitsRovanta design || Payer is not { } payer)
            return;
        if (!design.PriceAds.Pay(payer, AfterPay))
            StaticType.UI.Reaction(Message.ShowWarning);
    }

    void AfterPay(bool result)
    {
        if (!result)
        {
            StaticType.UI.Reaction(Message.ShowWarning);
            return;
        }
        DataUnit!.IncrementAds();
        if (DataUnit.Bought)
            Records.Garage.Data!.Current = DataUnit;
    }
}

/// <summary>A page of the garage.</summary>
public sealed class ItemGridRovanta : UIBase, IUIItem
{
    PageUnlock kind;

    public Label? Title { get; set; }

    public List<Element> Images { get; } = [];

    /// <summary>One for each way to get vehicles; the first for those that have none.</summary>
    public List<Color> PagesColor { get; } = [];

    /// <summary>Where its vehicles go.</summary>
    public SceneObject Cells { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemGrid;

    /// <summary>When nothing of it is left to be had, it says so.</summary>
    public void Tell(bool isLeft) => Title?.Key = isLeft ? $"label_{kind}".ToLowerInvariant() : "garage_all";

    public void Initialize(params object?[] parameters)
    {
        kind = parameters.Get<PageUnlock>();
        Tell(isLeft: true);
        if (PagesColor.Count == 0)
            return;
        var color = PagesColor[(int)kind < PagesColor.Count ? (int)kind : 0];
        Title?.Tint = color;
        foreach (var image in Images)
            image.Tint = color;
    }

    public void DestroySelf() => Object.Destroy();
}

/// <summary>A paint of the vehicle that is shown. One without a paint says how to get more of them.</summary>
public sealed class ItemColorRovanta : UIBase, IUIItem
{
    DataColorRovanta? dataColor;

    public Element Image { get; set; } = null!;

    /// <summary>What is there for a paint.</summary>
    public SceneObject Images { get; set; } = null!;

    /// <summary>What is there without one.</summary>
    public SceneObject Texts { get; set; } = null!;

    public Button Button { get; set; } = null!;

    /// <summary>Marks a paint that has to be unlocked.</summary>
    public SceneObject Ads { get; set; } = null!;

    /// <summary>Marks the paint that the vehicle has.</summary>
    public SceneObject Current { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemColor;

    protected override void OnStart() => Button.OnPress(AfterTween);

    public void Initialize(params object?[] parameters) => UpdateData(parameters.Get<DataColorRovanta>() ?? dataColor);

    public void DestroySelf() => Object.Destroy();

    public void UpdateData(DataColorRovanta? color)
    {
        dataColor = color;
        Images.Active = color is not null;
        Texts.Active = color is null;
        Button.Interactable = color is not null;
        if (color is null)
            return;
        Image.Tint = color.Reference?.Color ?? Color.White;
        Ads.Active = !color.Available;
        Current.Active = color.IsCurrent;
    }

    void AfterTween()
    {
        if (dataColor is not { DataCollection: DataColorsRovanta colors } || Payer is not { } payer)
            return;
        if (dataColor.Available)
        {
            colors.Current = dataColor;
        }
        else if (Records.Garage.Data?.Reference is ReferenceUnitsRovanta design && !design.PriceColor.Pay(payer, OnPay))
        {
            Log.Told("Can't buy color On Outside Pay!", this);
            StaticType.UI.Reaction(Message.Warning);
        }
    }

    void OnPay(bool result)
    {
        if (result)
        {
            dataColor!.Buy();
            Sounds?.Play(SoundId.Buy);
            return;
        }
        Log.Told("Can't buy color On Inside Pay!", this);
        StaticType.UI.Reaction(Message.Warning);
    }
}
