namespace Fairground.Grovil;

/// <summary>
/// The market: with enough beds, and after a wait or a film, it buys the whole harvest. The same window stands at the end of
/// the season, where the seeds are paid.
/// </summary>
public sealed class WindowMarket : WindowGrovil
{
    /// <summary>So many seeds are worth a first season.</summary>
    const int GoodSeason = 8;

    /// <summary>With so many times the seeds the player had better pick all beds before he goes.</summary>
    const double WorthPicking = 1.1;

    int opened;
    int shownSeconds;

    /// <summary>It is the one at the end of the season.</summary>
    public bool NextSeason { get; set; }

    public SceneObject? ImagesRectLocked { get; set; }

    public SceneObject? ImagesRectUnlocked { get; set; }

    public Label? Text1 { get; set; }

    public Label? Text2 { get; set; }

    /// <summary>The seeds of this harvest.</summary>
    public Label? Value1 { get; set; }

    /// <summary>What they make of all later earnings.</summary>
    public Label? Value2 { get; set; }

    /// <summary>How long the market stays closed.</summary>
    public Label? Value3 { get; set; }

    /// <summary>What all beds earn by seeds, before and after.</summary>
    public Label? Outlook { get; set; }

    /// <summary>What the harvest would be worth with all gold that nobody has picked yet. Else it is lost.</summary>
    public Label? Unpicked { get; set; }

    /// <summary>What a longer season would bring, while this one brings little.</summary>
    public Label? Waiting { get; set; }

    public KeptThings? Kept { get; set; }

    public Button? BtnMarket { get; set; }

    /// <summary>On the button: says that it shows a film first.</summary>
    public SceneObject? Film { get; set; }

    public Label? ButtonText { get; set; }

    bool HasBeds => opened >= Grovil.Design.MarketOpensAt;

    /// <summary>It takes no harvest that isn't worth a seed: the player would lose all for nothing.</summary>
    bool IsOpen => HasBeds && Grovil.CalculateSeeds() >= 1;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var seeds = Math.Floor(Grovil.CalculateSeeds());
        Value1?.Text = $"+{seeds.ToFormatNumberGrovil(3)}";
        Value2?.Says(() => string.Format("season_more".Translate(), PercentOf(seeds)));
        var outlook = SeedsOutlook.NextSeason(seeds);
        Outlook?.Says(() => NextSeason ? string.Format("season_outlook".Translate(), outlook) : $"{outlook}");
        Kept?.Show(Grovil);
        if (NextSeason)
            return;
        opened = Grovil.Slots.Planted.Count();
        ImagesRectLocked?.Active = !IsOpen;
        ImagesRectUnlocked?.Active = IsOpen;
        Text1?.Key = IsOpen ? "market_about" : HasBeds ? "market_gold" : "market_requirement";
        Text2?.Object.Active = !IsOpen;
        Text2?.Text = HasBeds
            ? $"{SeasonGold.ToFormatNumberGrovil(3)}/{Grovil.GoldFor(seeds: 1).ToFormatNumberGrovil(3)}"
            : $"{opened}/{Grovil.Design.MarketOpensAt}";
        ButtonText?.Key = "market_button_understood";
        BtnMarket?.Interactable = true;
        // Nobody gives a whole season away by a key.
        BtnMarket?.Get<EnterKey>()?.Enabled = !IsOpen;
        var isEarly = ShowUnpicked(seeds) || !outlook.IsWorthASeason;
        BtnMarket?.Wear(IsOpen && isEarly ? Theme.Yes : UiLook.Current.Main);
        ShowWaiting(seeds);
        ShowTime();
    }

    /// <summary>Tells whoever would lose many seeds by going at once. Some gold always grows while he reads.</summary>
    bool ShowUnpicked(double seeds)
    {
        var unpicked = Grovil.CurrentTotalReadyIncome + Grovil.Silos.IdleProfit;
        var all = Math.Floor(Grovil.CalculateSeeds(unpicked));
        var isMuch = all > seeds * WorthPicking;
        Unpicked?.Object.Active = isMuch;
        Unpicked?.Says(() => string.Format(
            "market_unpicked".Translate(), unpicked.ToFormatNumberGrovil(3), all.ToFormatNumberGrovil(3)));
        return isMuch;
    }

    /// <summary>Tells at the end of a poor season what a longer one would bring.</summary>
    void ShowWaiting(double seeds)
    {
        Waiting?.Object.Active = seeds < GoodSeason;
        Waiting?.Says(() => string.Format(
            "market_waiting".Translate(), Grovil.GoldFor(GoodSeason).ToFormatNumberGrovil(3), GoodSeason, PercentOf(GoodSeason)));
    }

    static string PercentOf(double seeds) => $"+{(seeds * SeedsOutlook.PercentPerSeed).ToFormatNumberGrovil(3)}%";

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!NextSeason && shownSeconds != SecondsLeft)
            ShowTime();
    }

    void ShowTime()
    {
        shownSeconds = SecondsLeft;
        var left = Grovil.Design.TimeMarketOpens.Left;
        Value3?.Object.Active = IsOpen && left >= 0;
        Film?.Active = IsOpen && left > 0;
        if (!IsOpen)
            return;
        // It may have rested for want of a film.
        if (left <= 0)
            BtnMarket?.Interactable = true;
        ButtonText?.Key = left <= 0 ? "market_button_toMarket" : "market_button_ad";
        Value3?.Text = string.Format("market_opensIn".Translate(), Math.Truncate(left).GetTimeString(3, shortening: true));
    }

    public void CheckToMarket()
    {
        if (NextSeason)
            BeginSeason();
        else if (!IsOpen)
            Close(-1);
        else if (!DoubleClick.IsSecond())
            Sell();
    }

    void Sell()
    {
        if (Grovil.Design.TimeMarketOpens.Left <= 0)
            ToHarvest();
        else
            Grovil.Design.MarketPrice.Pay(Payer!, OnAdsComplete);
    }

    /// <summary>Only who doesn't wait until the market opens has to watch one.</summary>
    public static ReferencePriceAds? FilmToWatch()
    {
        var (root, design) = (Records.Grovil, Records.Grovil.Design);
        return design.TimeMarketOpens.Left > 0 && root.OpenedSlots >= design.MarketOpensAt && root.CalculateSeeds() >= 1
            ? design.MarketPrice
            : null;
    }

    static int SecondsLeft => (int)Math.Ceiling(Records.Grovil.Design.TimeMarketOpens.Left);

    static double SeasonGold => Records.GoldSeason.Data?.Value ?? 0;

    void OnAdsComplete(bool complete)
    {
        if (!complete)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.AdsError);
            return;
        }
        Grovil.AdsComplete();
        ToHarvest();
    }

    static void ToHarvest()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Harvest);
        StaticType.UI.Reaction(Message.ToHarvest);
    }

    void BeginSeason()
    {
        Grovil.NextSeason();
        StaticType.UI.Reaction(Message.NextSeason);
        StaticType.UI.Reaction(Message.RequestPage, Page.NextSeasonBonus);
    }
}
