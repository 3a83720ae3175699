/*
 * Lets the player leaf through the seasons, buy one or play in one, and announces a new one in a
 * second window. Select is the centre: it keeps the season and its number, tells the rest of the
 * game which one is looked at, and redraws. Leafing changes only what is selected; the current
 * season changes in Play alone. WindowNewSeason hands its product to the seasons page, which opens
 * at the season sold by it.
 */
namespace Fairground.Rookmere;

/// <summary>The seasons, one after the other: to buy, or to play.</summary>
public sealed class WindowSeasons : Window
{
    DataSeasons? seasons;
    DataSeason? selectedSeason;
    /// <summary>
    /// Index of the selected season in seasons.Items, from which Leaf counts on.
    /// </summary>
    int seasonNumber;

    public Button LeftArrow { get; set; } = null!;

    public Button RightArrow { get; set; } = null!;

    public Button PlayButton { get; set; } = null!;

    public Button BuyButton { get; set; } = null!;

    public Label SeasonNameText { get; set; } = null!;

    public Label SeasonCostText { get; set; } = null!;

    public Image SeasonPicture { get; set; } = null!;

    protected override void Init()
    {
        base.Init();
        LeftArrow.OnPress(() => Leaf(-1));
        RightArrow.OnPress(() => Leaf(1));
        PlayButton.OnPress(Play);
        BuyButton.OnPress(() => selectedSeason?.DataPurchase, static product => product.Buy());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Connect runs until the data is there and not again after that, so UpdateData is not
        // attached anew at each showing.
        if (seasons is null)
            Connect();
        // Whoever comes because of a new one finds that.
        var asked = parameters.Get<DataPurchase>();
        // Without the test for null, a request that brings no product could match a season that
        // has none, instead of falling back to the current one.
        Select(seasons?.Items.OfType<DataSeason>().FirstOrDefault(season => asked is not null && season.DataPurchase == asked)
            ?? seasons?.Current);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        // Leafing has told of seasons that were only looked at, so on leaving the current one is
        // told again.
        Tell(seasons?.Current);
    }

    void Play()
    {
        // What he has only leafed to is no choice.
        if (selectedSeason is { } chosen && Payer is { } payer && chosen.Available(payer))
            seasons?.Current = chosen;
        // Goes out even when the selected season is not his; the match then keeps the current one.
        StaticType.UI.Reaction(Message.ToBattle);
    }

    void Connect()
    {
        seasons = Records.Seasons.Data;
        if (seasons is null)
            return;
        // Redraws when the collection changes, so the price and the buttons follow while the page
        // is open.
        Listen(seasons.OnChangedCollection, UpdateData);
        Log.Told($"seasons count = {seasons.Items.Count}", this);
        foreach (var season in seasons.Items)
            Log.Told($"*{season.ReferenceId}", this);
    }

    void Leaf(int step)
    {
        if (seasons is not { Items.Count: > 0 and var count })
            return;
        // The count is added because % keeps a minus sign: with 2 seasons, one step back from 0
        // gives (0 - 1 + 2) % 2 = 1.
        seasonNumber = (seasonNumber + step + count) % count;
        Select(seasons.Items[seasonNumber] as DataSeason);
    }

    void Select(DataSeason? season)
    {
        selectedSeason = season;
        // IndexOf gives -1 for a season that is missing or null; 0 keeps the number valid for
        // Leaf.
        seasonNumber = Math.Max(0, seasons?.Items.ToList().IndexOf(season!) ?? 0);
        Tell(season);
        UpdateData();
    }

    static void Tell(DataSeason? season)
    {
        if (season?.Reference is { } design)
            StaticType.UI.Reaction(Message.SelectItem, ReferenceType.Seasons, design.Order);
    }

    void UpdateData()
    {
        if (selectedSeason is not { Reference: { } design } season || Payer is not { } payer)
            return;
        // Decides everything below: an owned season shows Play and no price, any other shows Buy
        // and its price.
        var isOwned = season.Available(payer);
        SeasonNameText.ShowKey(design.Name);
        SeasonPicture.Show(design.GetSprite());
        SeasonCostText.Text = isOwned ? "" : season.GetFullPrice();
        PlayButton.Object.Active = isOwned;
        BuyButton.Object.Active = !isOwned;
    }
}

/// <summary>Announces one.</summary>
public sealed class WindowNewSeason : Window
{
    DataPurchase? product;

    public Image SeasonIcon { get; set; } = null!;

    public Button TryButton { get; set; } = null!;

    protected override void Init()
    {
        base.Init();
        // The product is read at the press, so this one handler serves every later showing.
        TryButton.OnPress(() => StaticType.UI.Reaction(Message.RequestPage, Page.Seasons, product));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        product = parameters.Get<DataPurchase>();
        if (product?.Reference is { } design)
            SeasonIcon.Show(design.Icon);
    }
}
