using System.Numerics;

namespace Fairground.Valdren;

/// <summary>
/// The menu beside the tower. New stars fly into the bar over it, and when they are enough the tower grows.
/// </summary>
public sealed class WindowMainMenuHoppelValdren : Window
{
    const float StarSeconds = 0.1f, FillSeconds = 0.3f, SkinSeconds = 0.5f, BuildSeconds = 1.5f, StartSeconds = 1;

    /// <summary>How near the bar over the tower comes to the upper edge.</summary>
    const float BelowEdge = 84;

    readonly Dictionary<string, ItemResource> items = [];
    List<Button> lockElements = [];
    string? shownHero;
    Transform? towerPoint;
    Transform? nextStageEffect;
    Routine? openClose, skinReveal, stageStart, newStar, progress;

    public float OpenTime { get; set; } = 1;

    public float HideTime { get; set; } = 1;

    public CanvasGroup? AlphaCanvas { get; set; }

    public RectTransform? ResourceItemsPlacer { get; set; }

    public Image? SkinIcon { get; set; }

    /// <summary>Where the effect of a new skin hangs, in a wide window and in an upright one.</summary>
    public RectTransform? EffectRootLandscape { get; set; }

    /// <inheritdoc cref="EffectRootLandscape"/>
    public RectTransform? EffectRootPortrait { get; set; }

    public Label? NextLevelNumber { get; set; }

    /// <summary>Hangs over the tower with the bar.</summary>
    public RectTransform? NextGradeParent { get; set; }

    public Slider? NextGradeAmount { get; set; }

    public Label? NextGradeLabel { get; set; }

    public RectTransform? StarPosition { get; set; }

    public int NewStarEffectId { get; set; } = 1;

    public int ShowSkinEffectId { get; set; }

    public int NextStageButtonEffectId { get; set; } = 2;

    /// <summary>Flies a new star to the bar.</summary>
    public ObjectToObjectMover? StarMover { get; set; }

    public SoundEventsContainerBehaviour? SoundsContainer { get; set; }

    public SoundGetter SoundSkinShown { get; set; } = new();

    public ReferenceGetter TowerData { get; init; } = Records.Tower;

    public ReferenceGetter StarsResource { get; init; } = Records.Stars;

    public ReferenceGetter GoldResource { get; init; } = CommonRecords.Gold;

    public ReferenceGetter PlayDayLong { get; init; } = Records.PlayDay;

    public ReferenceGetter LastProcessedStarsLong { get; init; } = Records.ShownStars;

    public Button? InventoryButton { get; set; }

    public Button? SettingsButton { get; set; }

    public Button? StartNextStageButton { get; set; }

    /// <summary>Darkens the menu behind the start button, when that is all that matters.</summary>
    public SceneObject? BgDark { get; set; }

    static long CurrentStage => Records.Stages.Data?.CurrentStage ?? 0;

    double Stars => StarsResource.GetData<DataResource>()?.Value ?? 0;

    IPrice? Price => TowerData.GetData<DataTowerValdren>()?.CurrentGrade?.Price;

    double Progress => Payer is { } payer && Price?.GetAmount(payer) is > 0 and var amount ? Stars / amount : 0;

    protected override void Init()
    {
        base.Init();
        lockElements = Object.GetAllBelow<HomeArea>(alsoInactive: true).ConvertAll(static area => area.Get<Button>()!);
        lockElements.AddRange(new[] { StartNextStageButton, InventoryButton, SettingsButton }.OfType<Button>());
        StartNextStageButton?.OnPress(OnStartNextStage);
        InventoryButton?.Opens(Page.Inventory);
        SettingsButton?.Opens(Page.Settings);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // It fades behind the window that comes.
        Object.MoveToBack();
        if (TowerData.Data is { } tower)
            Listen(tower.OnChangedItem, OnFloorBought);
        if (Object.IsActive)
        {
            ShowGold();
            FadeIn();
        }
        UpdateStarsProgress();
        UpdateData();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (this.Hears(Key.Escape) && UI?.CurrentPage == Page.Base)
        {
            Input.Take(Key.Escape);
            StaticType.UI.Reaction(Message.RequestPage, Page.ExitMenu);
        }
        towerPoint = towerPoint.Alive() ?? Scenes.First<Tower>()?.MenuPoint;
        if (towerPoint is not null && NextGradeParent is not null && MainCamera is { } camera)
        {
            // The roof of a high tower is out of sight.
            var place = towerPoint.Position.From3DToUI(camera) * Rect.Size;
            NextGradeParent.AnchoredPosition = place with { Y = MathF.Min(place.Y, Rect.Size.Y - BelowEdge) };
        }
    }

    public static void SendLastPage() => StaticType.UI.Reaction(Message.LastPage, UI?.CurrentPage);

    public void UpdateData()
    {
        UpdateNextLevelNumber();
        UpdateNextGradeAmount();
    }

    public void DisableButtonsStates(bool state) => lockElements.ForEach(button => button.Interactable = !state);

    // The way into the next stage.

    void OnStartNextStage()
    {
        // The button answers a moment after it was pressed, and another page may have come since.
        if (!Object.IsActive)
            return;
        RevealSkin(false);
        SkinIcon?.Enabled = false;
        StartNextStageButton?.Transform.StopAllTweens();
        StartNextStageButton?.Transform.LocalScale = Vector3.One;
        BgDark?.Active = false;
        stageStart?.Stop();
        stageStart = Run(StartStage());
        DisableButtonsStates(true);
    }

    static IEnumerator<Wait> StartStage()
    {
        yield return Wait.Seconds(StartSeconds);
        StaticType.UI.Reaction(Message.ToBattle);
    }

    void UpdateNextLevelNumber() => NextLevelNumber?.Text = $"{CurrentStage + 1}";

    // How it comes and goes.

    protected override void AfterShow(object?[] parameters)
    {
        BgDark?.Active = false;
        base.AfterShow(parameters);
        ShowGold();
        FadeIn();
        // Newcomers don't stay: what they press on their way would open a page over the first stage.
        DisableButtonsStates(CurrentStage == 0);
        var today = Time.Utc.ToLocalTime().DayOfYear;
        if (PlayDayLong.GetData<DataLong>() is { } day && day.Value != today)
            day.Set(today);
        UpdateData();
    }

    protected override void ProcessClose(object?[] parameters)
    {
        DisableButtonsStates(true);
        openClose?.Stop();
        // Newcomers are on their way before they have seen any of it.
        if (Object.IsActive && AlphaCanvas is { Alpha: > 0 } && CurrentStage > 0)
            openClose = Run(FadeOut(parameters));
        else
            Leave(parameters);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        UpdateStarsProgress();
        if (nextStageEffect.Alive() is { } effect)
            Effects?.PutIntoPool(NextStageButtonEffectId, effect.Get<Particles>());
        nextStageEffect = null;
    }

    // Before the first stage is won nobody has left the menu: there is nothing to come back to gently.
    void FadeIn()
    {
        openClose?.Stop();
        if (CurrentStage > 0)
            openClose = Run(ShowGently());
        else
            AlphaCanvas?.Alpha = 1;
    }

    // Only a hero that is new on the button appears with a show.
    IEnumerator<Wait> ShowGently()
    {
        var hero = Records.Heroes.Data?.Current?.Reference;
        var isNew = shownHero != hero?.Id;
        SkinIcon.Show(hero?.GetSprite(""));
        SkinIcon?.Enabled = !isNew;
        yield return Run(Fades.Fade(AlphaCanvas, hides: false, OpenTime));
        if (isNew)
            RevealSkin(true);
        shownHero = hero?.Id;
    }

    IEnumerator<Wait> FadeOut(object?[] parameters)
    {
        yield return Run(Fades.Fade(AlphaCanvas, hides: true, HideTime));
        Leave(parameters);
    }

    void Leave(object?[] parameters)
    {
        Object.Active = false;
        AfterHide(parameters);
    }

    void ShowGold()
    {
        if (items.Count > 0 || GoldResource.Data is not { } gold)
            return;
        if (UIItemType.ItemResource.Create<ItemResource>(ResourceItemsPlacer?.Object, gold, 3) is { } counter)
            items[gold.ReferenceId] = counter;
    }

    void RevealSkin(bool state)
    {
        skinReveal?.Stop();
        skinReveal = Run(ShowSkin(state));
    }

    IEnumerator<Wait> ShowSkin(bool state)
    {
        SkinIcon?.Enabled = false;
        var root = Canvas.IsWide ? EffectRootLandscape : EffectRootPortrait;
        if (SkinIcon is not null && root is not null
            && Effects?.Play(ShowSkinEffectId, SkinIcon.Rect.Position, Quaternion.Identity) is { } effect)
        {
            effect.Object.SetParent(root.Object, keepWorldPlace: false);
            effect.Position = SkinIcon.Rect.Position;
        }
        SoundSkinShown.Play(Transform, Transform.Position);
        yield return Wait.Seconds(SkinSeconds);
        SkinIcon.Show(Records.Heroes.Data?.Current?.Reference?.GetSprite(""));
        SkinIcon?.Enabled = state;
    }

    // Stars.

    // What it has cost is gone: as many stars from the next stage are new ones.
    void OnFloorBought()
    {
        LastProcessedStarsLong.GetData<DataLong>()?.Set((long)Stars);
        UpdateStarsProgress();
    }

    /// <summary>Each change ends in asking the tower whether they are enough.</summary>
    public void UpdateStarsProgress()
    {
        // A tower that stands asks for nothing more.
        NextGradeParent?.Object.Active = TowerData.GetData<DataTowerValdren>() is not { Max: true };
        if (Payer is { } payer)
            NextGradeLabel?.Text = $"{Stars}/{Price?.GetAmountString(payer)}";
        progress?.Stop();
        if (Object.IsActive)
        {
            progress = Run(Fill());
            return;
        }
        NextGradeAmount?.Value = (float)Progress;
        StaticType.UI.Reaction(Message.TowerBuild);
    }

    IEnumerator<Wait> Fill()
    {
        if (NextGradeAmount is { } bar)
        {
            var (before, target) = (bar.Value, (float)Progress);
            for (var time = 0f; time < FillSeconds; time += Time.Delta)
            {
                bar.Value = float.Lerp(before, target, time / FillSeconds);
                yield return Wait.Frame;
            }
            bar.Value = target;
        }
        StaticType.UI.Reaction(Message.TowerBuild);
    }

    /// <summary>Shows stars that he has brought home since he was last here.</summary>
    void UpdateNextGradeAmount()
    {
        var shown = LastProcessedStarsLong.GetData<DataLong>();
        if (GameController is not { EndBattleCount: > 0 } || Stars <= 0 || shown is null || (long)Stars == shown.Value
            || TowerData.GetData<DataTowerValdren>() is { Max: true }
            || StarMover is not { Enabled: false } mover)
            return;
        mover.OnEndMovement += PlayNewStarEffect;
        mover.Transform.Position = new(Rect.Size / 2, 0);
        mover.Enabled = true;
        PlayAtHero("StarAppearance");
    }

    void PlayNewStarEffect(bool _)
    {
        StarMover!.OnEndMovement -= PlayNewStarEffect;
        StarMover.Enabled = false;
        newStar?.Stop();
        if (Object.IsActive)
            newStar = Run(CountStar());
    }

    IEnumerator<Wait> CountStar()
    {
        if (StarPosition is not null)
        {
            PlayAtHero("StarAdded");
            Effects?.Play(NewStarEffectId, StarPosition.Position, Quaternion.Identity);
            yield return Wait.Seconds(StarSeconds);
            var stars = Stars;
            UpdateStarsProgress();
            LastProcessedStarsLong.GetData<DataLong>()?.Set((long)stars);
            // Nobody should see the first floor rise in the dark.
            yield return Wait.Seconds(BuildSeconds);
        }
        PointAtNextStage();
    }

    void PlayAtHero(string sound) =>
        SoundsContainer?.Play(sound, PlayerData?.TransformPlayer, PlayerData?.TransformPlayer.Position ?? default);

    // Whoever has seen the first floor rise is shown how he gets to the next one.
    void PointAtNextStage()
    {
        if (CurrentStage != 1 || !Object.IsActive || StartNextStageButton is not { Interactable: true, Transform: var button })
            return;
        button.StopAllTweens();
        button.TweenScale(SetDarkBG, Vector3.One, new(1.05f), 0.6f, TweenMode.PingPong, -1);
    }

    void SetDarkBG()
    {
        if (CurrentStage != 1)
            return;
        BgDark?.Active = true;
        if (nextStageEffect.IsAlive() || !Object.IsActive || StartNextStageButton is null)
            return;
        nextStageEffect = Effects?.Play(NextStageButtonEffectId, StartNextStageButton.Rect.Position, Quaternion.Identity);
    }
}
