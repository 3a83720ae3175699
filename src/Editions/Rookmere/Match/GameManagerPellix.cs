namespace Fairground.Rookmere;

/// <summary>
/// Leads from the menu into a match and back: builds the player's group, loads the maps, and knows who takes part. Who wins
/// is up to <see cref="GameFinishSystem"/>.
/// </summary>
public sealed partial class GameManagerPellix : GameManager
{
    /// <summary>Breaks without advertising come first.</summary>
    const long AskForRatingAfter = 3;

    static readonly PerRun<bool> firstLaunch = new(() => true);

    bool skip, hasBattled;

    /// <summary>Seconds on the clock of a match. It only informs.</summary>
    public int Timer { get; set; } = 120;

    public float ActionRadius { get; set; } = 8;

    public bool CanStop { get; set; }

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    public InterstitialAdsHelper InterstitialAdsHelper { get; set; } =
        new() { PurchasesAds = { Records.RemoveAds, Records.Vip }, OfferPage = Page.NoAds };

    static DataUnitPellix? ChosenSkin => Records.Skins.Data?.Current;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ProfileLoaded:
                Begin();
                break;
            case Message.ToBattle when !IsTravelling:
                Profile?.SaveImmediate();
                AllowSave(false);
                travel = Run(ToBattle());
                break;
            case Message.SetPage:
                OnPage(parameters.Get<Page>(), parameters);
                break;
            case Message.GamePhase when parameters.Get<GamePhase>() == GamePhase.Result:
                EndGame();
                break;
            case Message.Respawn:
                Revive();
                Forward(message, parameters);
                break;
            case Message.Shot or Message.SwitchWeapon:
                Forward(message, parameters);
                break;
            case Message.ItemClick when parameters.Get<ReferenceType>() == ReferenceType.Effects:
                DrawEffect(parameters.Get<DataEffectPellix>());
                break;
            case Message.ItemClick when parameters.Get<ReferenceType>() == ReferenceType.Units:
                SetCurrent(parameters.Get<DataUnitPellix>());
                break;
            case Message.ToHangar:
                Log.Error("Page.ToHangar", this);
                break;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(GameComponent.OnGameWin, OnGameFinish);
    }

    void Begin()
    {
        if (Records.Skins.Data is { } skins)
            Listen(skins.OnChangedCollection, UpdateUnit);
        if (Records.PeoplesBonus.Data is { } bonus)
            Listen(bonus.OnChangedItem, UpdateUnit);
        if (CommonRecords.Sessions.Data is { } sessions)
            Listen(sessions.OnChangedItem, UpdateSessions);
        StopRoutines();
        travel = Run(ToMenuMap());
    }

    void OnPage(Page page, object?[] parameters)
    {
        switch (page)
        {
            // The first time, the player comes from nowhere.
            case Page.Base when parameters.Get<bool>() && hasBattled:
                AllowSave(true);
                CommonRecords.Sessions.Data?.Increment(1);
                skip = parameters.Get<RewardAds>() == RewardAds.Rewarded || IsTimeForRating;
                GameMenu();
                break;
            // What he has only tried on stays in the shop.
            case Page.Base when IsInMenu && !IsTravelling && current is not null:
                SetCurrent(ChosenSkin);
                WearEffect();
                ShowFollowers(true);
                Leader?.Customizer?.SetQuality(false);
                break;
            case Page.Result:
                EndGame();
                StopRoutines();
                break;
            case Page.Respawn:
                EndGame();
                break;
            case var shop when IsShop(shop):
                ShowFollowers(false);
                Leader?.Customizer?.SetQuality(true);
                break;
        }
    }

    // There the leader stands alone beside the wares.
    static bool IsShop(Page page) => page is Page.Equipment or Page.CloakRoom or Page.Inventory or Page.Shop;

    // He will be asked what he thinks of the game, and shouldn't come to that from an advertisement.
    static bool IsTimeForRating =>
        Records.WinsDaily.Data is not null && Preferences.Get("rate_us", 0) == 0 && CommonRecords.Sessions.Data?.Value == AskForRatingAfter;

    void Forward(Message message, object?[] parameters) => (Current as ISubscriber)?.Reaction(message, parameters);

    // In a match nobody changes his clothes, and the dead don't rise by themselves.
    void UpdateUnit()
    {
        if (IsInMenu)
            SetCurrent(ChosenSkin);
    }

    // While somebody fights, a save would cost him frames.
    static void AllowSave(bool isAllowed) => Profile?.AllowSave = isAllowed;

    /// <summary>Keeps the special offer's time running: it begins when the player has come to know the game.</summary>
    static void UpdateSessions()
    {
        const long known = 5;
        if (CommonRecords.Sessions.Data?.Value <= known || Payer is not { } payer
            || Records.Vip.Data?.Reference?.SaleRequirement is not RequirementTimeResource sale || sale.DataResource is not { } start)
            return;
        if (start.Value <= 0 || sale.Left > 2 * sale.Seconds)
            sale.Update(payer);
    }
}
