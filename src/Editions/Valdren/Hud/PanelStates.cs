/*
 * Runs the window that lies over a stage in play: gold counter, progress slider, settings button
 * and weapon row. UpdateData fills the row and orders the counter once; UpdateButtonsState locks
 * or frees weapons and settings together. AfterShow fades the window in, ProcessClose fades it out
 * or drops it at once. The fields fade and close keep the running routines, so that a new showing
 * can stop a closing still under way.
 */
namespace Fairground.Valdren;

/// <summary>What one needs to know while playing: gold, the way to the boss, and the weapons to choose from.</summary>
public sealed class PanelStates : Window
{
    /// <summary>Digits that the counter has room for.</summary>
    const int GoldDigits = 5;

    readonly Rows<ItemWeaponValdren> weapons = new();
    ItemResource? gold;
    /// <summary>
    /// Stays true after the first order. It covers the time until the end of the frame, when gold
    /// is still null and a second UpdateData would make another counter.
    /// </summary>
    bool isMakingGold;
    Routine? fade, close;

    public Button? SettingsButton { get; set; }

    /// <summary>What fades.</summary>
    public CanvasGroup? AlphaWindow { get; set; }

    public RectTransform? ResourceItemsPlacer { get; set; }

    public RectTransform? InventoryPlacer { get; set; }

    public Slider? ProgressSlider { get; set; }

    public ReferenceGetter GoldResource { get; init; } = CommonRecords.Gold;

    public float ElementsHideTime { get; set; } = 0.5f;

    public float ElementsShowTime { get; set; } = 0.5f;

    protected override void Init()
    {
        base.Init();
        this.Hear(StaticType.UI);
        if (GameController is { } controller)
            Listen(controller.OnChangedStageProgress, UpdateProgress);
        SettingsButton?.OnPress(OpenMenu);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // It fades behind the window that comes.
        Object.MoveToBack();
        UpdateData();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Escape does what the settings button does, so it is deaf whenever that button is locked
        // or another page is open.
        if (this.Hears(Key.Escape) && UI?.CurrentPage == Page.GameMode && SettingsButton is { Interactable: true })
        {
            Input.Take(Key.Escape);
            OpenMenu();
        }
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // The fight is over: the buttons stay locked until the window is shown again.
        if (message is Message.PlayerDie or Message.BossDie)
            UpdateButtonsState(false);
    }

    /// <summary>
    /// The value handed over is ignored; progress is read afresh from the controller.
    /// </summary>
    public void UpdateProgress(float _) => ProgressSlider?.Value = GameController?.StageProgress ?? 0;

    public void UpdateButtonsState(bool state)
    {
        foreach (var weapon in weapons)
            weapon.SetActive(state);
        SettingsButton?.Interactable = state;
    }

    public static void UpdateWeapon(ItemWeaponValdren weapon, params object?[] parameters) => weapon.Initialize(parameters);

    /// <summary>Tells the settings where to lead back to.</summary>
    public static void SendLastPage() => StaticType.UI.Reaction(Message.LastPage, UI?.CurrentPage);

    /// <summary>Brings the buttons in line with what the hero carries.</summary>
    public void UpdateData()
    {
        // An inactive panel orders no counter; the next call while it is active does.
        if (Object.IsActive && gold is null && !isMakingGold)
            Run(MakeGold());
        var carried = Records.Heroes.Data?.Current?.Weapons.ItemsSorted ?? [];
        weapons.Fill(UIItemType.ItemWeaponValdren, InventoryPlacer?.Object, carried, static (weapon, _) => [weapon, false]);
    }

    static void OpenMenu() => StaticType.UI.Reaction(Message.RequestPage, Page.FastMenu, Page.GameMode);

    IEnumerator<Wait> MakeGold()
    {
        isMakingGold = true;
        var counter = UIItemType.ItemResource.Create<ItemResource>(ResourceItemsPlacer?.Object, GoldResource.Data, 0, GoldDigits);
        yield return Wait.FrameEnd;
        gold = counter;
        // AfterShow may have run while gold was still null and so have cleared the holder. This
        // fills it in, but leaves one that is already set.
        GameController?.CoinHolderTransform ??= gold?.Rect;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // First of all: a closing left to run would switch the window off in the middle of its
        // showing.
        close?.Stop();
        UpdateData();
        // After UpdateData, because filling a weapon enables its button even if the weapon isn't
        // available.
        UpdateButtonsState(true);
        fade?.Stop();
        if (Object.IsActive)
            fade = Run(Fades.Fade(AlphaWindow, hides: false, ElementsShowTime));
        GameController?.CoinHolderTransform = gold?.Rect;
    }

    // On the first stage it stays: there is no menu yet to go to. Before the quick menu it goes at once.
    protected override void ProcessClose(object?[] parameters)
    {
        var page = parameters.Get<Page>();
        // With CurrentStage 0, a change to Page.Inventory returns here, while Page.FastMenu goes
        // on. Without stage data the comparison with null is false, so the window closes as on
        // later stages.
        if (!Object.IsActive || Records.Stages.Data?.CurrentStage < 1 && page is not (Page.FastMenu or Page.None))
            return;
        close?.Stop();
        // Before the fade, so that nothing can be pressed while it runs.
        UpdateButtonsState(false);
        if (page is Page.FastMenu or Page.None)
        {
            AlphaWindow?.Alpha = 0;
            Object.Active = false;
            AfterHide(parameters);
        }
        else
        {
            close = Run(CloseWindow(ElementsHideTime, parameters));
        }
    }

    IEnumerator<Wait> CloseWindow(float delay, object?[] parameters)
    {
        fade?.Stop();
        fade = Run(Fades.Fade(AlphaWindow, hides: true, delay));
        // As long as the fade: the object is switched off only once it can't be seen, and
        // AfterHide comes last, as in the quick way.
        yield return Wait.Seconds(delay);
        Object.Active = false;
        AfterHide(parameters);
    }
}
