/*
 * Runs the main menu: its doors, offers, event button, marks and the film that pays money. Init
 * wires the buttons, OnStart listens to the player's records, and AfterShow brings everything up
 * to date. Changes that arrive while the menu is hidden are mostly passed over, because the update
 * methods check whether the object is active; AfterShow makes up for them. UpdateData ends in
 * CheckAvailablePurchases, which sets the marks. UpdateTimer keeps itself going once a second
 * while the offer lasts, and AfterHide stops it.
 */
namespace Fairground.Rookmere;

/// <summary>Between two matches: leads everywhere, and says where there is something new.</summary>
public sealed class WindowMainMenu : Window
{
    /// <summary>An event is announced to those who know the game.</summary>
    const long BattlesBeforeEvents = 3;

    /// <summary>
    /// Set in Init and not cleared here; Instance passes it through Alive, so a menu that is gone
    /// isn't handed out.
    /// </summary>
    static readonly PerRun<WindowMainMenu?> instance = new(() => null);

    ItemEventPellix? eventButtonItem;
    Routine? timeUpdate;

    /// <summary>The last one that woke.</summary>
    public static WindowMainMenu? Instance => instance.Value.Alive();

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    public SceneObject SkinsButtonPlace { get; set; } = null!;

    public SceneObject EffectsButtonPlace { get; set; } = null!;

    /// <summary>Money for a film.</summary>
    public Button FreeMoneyButton { get; set; } = null!;

    public Label FreeMoneyText { get; set; } = null!;

    public SceneObject OfferButtonPlacer { get; set; } = null!;

    public Label OfferTimeLeft { get; set; } = null!;

    public SceneObject EventButtonPlacer { get; set; } = null!;

    public Button EditUserNicknameButton { get; set; } = null!;

    public SceneObject SocialButton { get; set; } = null!;

    public Button PlayButton { get; set; } = null!;

    public List<MenuDoor> Doors { get; } = [];

    public MenuMarker QuestDone { get; set; } = null!;

    public MenuMarker AvailableSkins { get; set; } = null!;

    public MenuMarker NewSkins { get; set; } = null!;

    public MenuMarker AvailableEffects { get; set; } = null!;

    public MenuMarker NewEffects { get; set; } = null!;

    /// <summary>
    /// Three days, counted in seconds: 259200.
    /// </summary>
    public RateUsHelperRookmere RateUsHelper { get; set; } = new() { RefRateUsTime = new(Records.RateUsTimer, 3 * 24 * 3600) };

    protected override void Init()
    {
        base.Init();
        instance.Value = this;
        // Written once, from the same number that OnWatched pays out, so a different GameConfig
        // has to be set before Init.
        FreeMoneyText.Text = $"+{GameConfig.MenuAdsReward}";
        FreeMoneyButton.OnPress(WatchForMoney);
        EditUserNicknameButton.OnPress(() => Event(Message.SetPage, Page.EditUserName, Page.Base));
        PlayButton.OnPress(static () => StaticType.UI.Reaction(Message.ToBattle));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Follow(Records.Battles.Data?.OnChangedItem, UpdateData);
        Follow(Records.PeoplesBonus.Data?.OnChangedItem, UpdateData);
        Follow(Records.RemoveAds.Data?.OnChangedItem, UpdateData);
        // Vip is followed twice: buying it ends the offer, which is UpdateTimer's work, and takes
        // away the film button, which is UpdateData's.
        Follow(Records.Vip.Data?.OnChangedItem, UpdateTimer);
        Follow(Records.Vip.Data?.OnChangedItem, UpdateData);
        Follow(Records.Skins.Data?.OnChangedCollection, CheckAvailablePurchases);
        Follow(Records.Effects.Data?.OnChangedCollection, CheckAvailablePurchases);
        Follow(Records.Events.Data?.OnChangedCollection, UpdateEvents);
        // Older saves counted only how often he came home.
        if (CommonRecords.Sessions.Data is { Value: > 1 } sessions && Records.Battles.Data is { Value: < 1 } battles)
            battles.Set(sessions.Value);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateEvents();
        UpdateData();
        UpdateTimer();
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        // Otherwise the countdown would wake once more after the menu is hidden.
        timeUpdate?.Stop();
        eventButtonItem.Alive()?.StopUpdate();
        // Notices of the menu would lie over what comes next.
        GameInformer?.ClearQueue();
        Scenes.First<GameInformerPanel>()?.Restart();
    }

    void Follow(Signal? changes, Action update)
    {
        // A record without data has no signal, and then there is nothing to follow.
        if (changes is not null)
            Listen(changes, update);
    }

    void UpdateData()
    {
        if (!Object.IsActive)
            return;
        foreach (var door in Doors)
            door.Look(Records.Battles.Data?.Value ?? 0);
        // Both counts must be known and below 1. A comparison with null is false, so a missing
        // record hides the button as surely as a purchase does.
        FreeMoneyButton.Object.Active = Records.RemoveAds.Data?.Count < 1 && Records.Vip.Data?.Count < 1;
        SocialButton.Active = Records.Social.Data is { Available: true } && Records.SocialOpened.Data is { Value: false };
        if (Payer is { } payer)
            RateUsHelper.Init(payer, []);
        CheckAvailablePurchases();
    }

    void UpdateTimer()
    {
        // Showing the menu, a change of Vip and the countdown itself all lead here. Stopping the
        // old routine first keeps it to one countdown at a time.
        timeUpdate?.Stop();
        // With no sale to read, -1 counts as run out, and the offer is hidden.
        var left = Records.Vip.Data?.Reference?.SaleRequirement.Left ?? -1;
        var isOffered = left > 0 && Records.Vip.Data is { Count: < 1 };
        OfferButtonPlacer.Active = isOffered;
        if (!isOffered || !Object.IsActive)
            return;
        OfferTimeLeft.Text = left.ToTime();
        // One wait for each pass: a second later NextSecond calls UpdateTimer, which reads the
        // time left anew instead of counting down by itself. When nothing is left, that pass hides
        // the offer and starts no further wait.
        timeUpdate = Run(NextSecond());
    }

    IEnumerator<Wait> NextSecond()
    {
        yield return Wait.Seconds(1);
        UpdateTimer();
    }

    void UpdateEvents()
    {
        if (!Object.IsActive || Records.Events.Data is not { CurrentIsActual: true, Current: { } present })
            return;
        // More than 3 battles, so from the fourth on. Without the record the comparison is false
        // and nothing is announced.
        var isKnown = TutorialSystem.IsComplete() && Records.Battles.Data?.Value > BattlesBeforeEvents;
        // UpdateEvents runs at every showing and every change of the events, so it asks whether
        // the page already waits in the queue before adding it. Without a queue the comparison
        // with false fails too, and nothing is added.
        if (!present.IsInformed && isKnown && EventsQueue?.Awaits(Page.Event) == false)
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.Event, Page.Base, present);
        // A button that still lives is given the present event; a new one is made only when there
        // is none, or they would pile up in the placer.
        if (eventButtonItem.Alive() is { } button)
            button.Init(present);
        else
            eventButtonItem = UIItemType.ItemEvent.Create<ItemEventPellix>(EventButtonPlacer, present);
    }

    void CheckAvailablePurchases()
    {
        if (!Object.IsActive)
            return;
        // The mark goes only where its parent is active, so no notice comes up for a button that
        // can't be seen.
        QuestDone.Show(QuestDone.Object.Parent!.IsActive
            && Records.Quests.Data?.Items.Any(static quest => quest is DataQuest { State: QuestState.Completed }) == true);
        Check(Records.Effects.Data, EffectsButtonPlace, AvailableEffects, NewEffects);
        Check(Records.Skins.Data, SkinsButtonPlace, AvailableSkins, NewSkins);
    }

    /// <summary>
    /// Sets the two marks of one button, of which at most one shows: new things outrank affordable
    /// ones. With one thing he can pay for and another newly available, canBuy and isNew are both
    /// true, so only the fresh mark appears.
    /// </summary>
    static void Check(DataObjectsPellix? things, SceneObject button, MenuMarker available, MenuMarker fresh)
    {
        var (canBuy, isNew) = (false, false);
        // With the button hidden, or no payer or things, both stay false and both marks are taken
        // away below.
        if (button.IsActive && Payer is { } payer && things is not null)
        {
            foreach (var item in things.Items)
            {
                // Things already bought, or without a design, count for neither mark.
                if (item is not DataObjectPellix { Bought: false, Reference: { } design } thing)
                    continue;
                canBuy |= design.CanBuy && !things.IsLocked(thing) && design.PriceResource.Check(payer);
                isNew |= thing.FirstTimeAvailable && thing.Available(payer);
            }
        }
        // Both are called every time, since Show with false is what removes a mark. A mark that is
        // already there gives no second notice.
        available.Show(canBuy && !isNew);
        fresh.Show(isNew);
    }

    void WatchForMoney()
    {
        // With no film to show, a popup is raised instead and OnWatched isn't handed on.
        if (!Runtime.GameComponent.isVideoAvailable)
        {
            Runtime.GameComponent.OpenNoVidPopup.Raise();
            return;
        }
        Runtime.GameComponent.OnVideoRewarded.Raise("reward_place", OnWatched);
    }

    void OnWatched(bool isWatched)
    {
        // A film that wasn't watched pays nothing, and neither does one without a payer.
        if (!isWatched || Payer is not { } payer)
            return;
        var reward = new ReferenceRewardUniversal(CommonRecords.Money, GameConfig.MenuAdsReward);
        reward.Do(payer);
        News.Open(Page.CongratulationUniversal, Page.Base, "quests.ads.description", "", RewardIcons.Money, reward);
    }
}
