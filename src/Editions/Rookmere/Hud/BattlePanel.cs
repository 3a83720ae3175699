/*
 * Keeps the battle display in step with the player. HudCards fills in the parts, then OnStart
 * subscribes to UI messages and to unit and car signals, shows the present state and raises
 * OnBattlePanelReady. Most events set texts and visibility directly. Two things take time: the car
 * button slides towards its goal in OnUpdate, and stars fade in coroutines that check the wanted
 * level again at their end. Signals of units with IsAi are passed over.
 */
namespace Fairground.Rookmere;

/// <summary>What the player has in his hand, how the police think of him, and whether there is a car to get into.</summary>
public sealed class BattlePanel : Component, ISubscriber
{
    const float BlinkDelay = 0.2f, SlideTime = 0.5f, CarButtonAway = -240;

    /// <summary>A wheel is turned more finely than one walks.</summary>
    const int StickOnFoot = 60, StickInCar = 100;

    /// <summary>For whoever explains the game.</summary>
    public static readonly Signal<BattlePanel> OnBattlePanelReady = new();

    public SceneObject? EnterCarButton { get; set; }

    public Label? AmmoLabel { get; set; }

    public Label? ReserveLabel { get; set; }

    public Image? WeaponImage { get; set; }

    public SceneObject? WeaponPanel { get; set; }

    public SceneObject? JoystickMovement { get; set; }

    public SceneObject? JoystickAimHuman { get; set; }

    public SceneObject? JoystickAimCar { get; set; }

    public SceneObject? EnterCarImage { get; set; }

    public SceneObject? ExitCarImage { get; set; }

    /// <summary>One for each wanted star.</summary>
    public List<Image> Stars { get; } = [];

    public SceneObject? InfoUI { get; set; }

    public Label? TutorialText { get; set; }

    [NotAuthored]
    public string Description { get; set; } = "";

    /// <summary>
    /// Heights of the button: 0 is in view, CarButtonAway is out of it. Messages change only the
    /// goal, and OnUpdate brings the other after it.
    /// </summary>
    float carButton = CarButtonAway, carButtonGoal = CarButtonAway;

    public void NextWeapon(int direction) => StaticType.UI.Reaction(Message.SwitchWeapon, direction);

    public void Reaction(Message message, params object?[] parameters)
    {
        // The level comes from GameComponent and not from the parameters, so a page change can
        // share this branch.
        if (message is Message.SetPage or Message.Wanted)
            SetStars(GameComponent.Wanted);
        else if (message == Message.AvailableCar)
            carButtonGoal = parameters.Get<bool>() ? 0 : CarButtonAway;
        else if (message == Message.JoystickRadius)
            SetJoystickRadius(parameters.Get<int>());
    }

    /// <summary>How far the thumb has to go until one walks at full speed.</summary>
    public void SetJoystickRadius(int radius) => JoystickMovement?.GetBelow<Stick>()?.Radius = radius;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Listen(UnitComponent.OnWeaponAmmo, (unit, slot, _, _) => ShowAmmo(unit, slot));
        Listen(UnitComponent.OnGrenadeAmmo, (unit, slot, _, _) => ShowAmmo(unit, slot));
        Listen(UnitComponent.OnSlotsChange, OnSlotsChange);
        Listen(CarComponent.OnEnter, (_, unit) => ShowDriving(unit, isDriving: true));
        Listen(CarComponent.OnLeave, (_, unit) => ShowDriving(unit, isDriving: false));
        // A star left at alpha 1 would pass for a lit one, and SetStars would blink it out at the
        // start.
        foreach (var star in Stars)
            Hide(star);
        SetStars(GameComponent.Wanted);
        // The slot may have been filled before this panel listened, so the weapon is asked for
        // once.
        if (GameComponent.CurrentUnit?.Weapon() is { } slot)
            UpdateWeapon(slot);
        MoveCarButton();
        OnBattlePanelReady.Raise(this);
    }

    // While the player lies in the street or is asked whether he leaves, his stars come and go, and nobody sees it.
    protected override void OnEnable()
    {
        // Sets alpha to 0 or 1 without a fade. A star that a broken-off fade left in between would
        // otherwise be ignored by SetStars.
        for (var i = 0; i < Stars.Count; i++)
            Show(Stars[i], i < GameComponent.Wanted);
    }

    protected override void OnUpdate()
    {
        // Exact comparison works here, since Min and Max below end on the goal itself.
        if (carButton == carButtonGoal)
            return;
        // The whole way of 240 takes 0.5 seconds, so a frame of 0.02 seconds moves it by 9.6.
        var step = Time.Delta * -CarButtonAway / SlideTime;
        carButton = carButton < carButtonGoal ? MathF.Min(carButtonGoal, carButton + step) : MathF.Max(carButtonGoal, carButton - step);
        MoveCarButton();
    }

    void MoveCarButton()
    {
        if (EnterCarButton?.Rect is not { } rect)
            return;
        // Switched off only at the very end of the way, so that it is still seen sliding out.
        EnterCarButton.Active = carButton > CarButtonAway;
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = carButton };
    }

    void OnSlotsChange(UnitComponent unit, UnitSlotComponent slot)
    {
        if (!unit.IsAi && slot.SlotConfig?.SlotType == InventorySlotType.Weapon)
            UpdateWeapon(slot);
    }

    void UpdateWeapon(UnitSlotComponent slot)
    {
        // An empty slot hides the panel, and the return below leaves the former picture and
        // numbers in it unseen.
        WeaponPanel?.Active = slot.Item is not null;
        if (slot.Item?.ItemConfig is not { } config)
            return;
        WeaponImage?.Picture = config.Sprite is { } path ? Resources.Load<Picture>(path) : null;
        ShowAmmo(slot);
    }

    void ShowAmmo(UnitComponent unit, UnitSlotComponent slot)
    {
        if (!unit.IsAi)
            ShowAmmo(slot);
    }

    /// <summary>
    /// Only grenades and weapons with a projectile template have numbers; for anything else both
    /// labels are hidden. 12 loaded and 48 in reserve read "12" and "/ 48".
    /// </summary>
    void ShowAmmo(UnitSlotComponent slot)
    {
        (int Loaded, int Reserve)? left = slot.Item switch
        {
            WeaponComponent { WeaponConfig.ProjectileTemplate: not null } weapon => (weapon.Ammo, weapon.AmmoReserve),
            GrenadeComponent grenade => (grenade.Ammo, grenade.AmmoReserve),
            _ => null,
        };
        AmmoLabel?.Object.Active = left is not null;
        ReserveLabel?.Object.Active = left is not null;
        if (left is not { } ammo)
            return;
        AmmoLabel?.Text = $"{ammo.Loaded}";
        ReserveLabel?.Text = $"/ {ammo.Reserve}";
    }

    void ShowDriving(UnitComponent unit, bool isDriving)
    {
        if (unit.IsAi)
            return;
        // Where HudCards makes no sticks these are null, and only the pictures on the car button
        // change.
        JoystickAimHuman?.Active = !isDriving;
        JoystickAimCar?.Active = isDriving;
        EnterCarImage?.Active = !isDriving;
        ExitCarImage?.Active = isDriving;
        SetJoystickRadius(isDriving ? StickInCar : StickOnFoot);
    }

    // A star that is on its way out goes, whatever comes.
    void SetStars(int wanted)
    {
        // Over the dead there is no panel. It looks again when it comes back.
        if (!Object.IsActive)
            return;
        for (var i = 0; i < Stars.Count; i++)
        {
            // Alpha is the star's state: 0 is hidden, 1 is lit, and anything between belongs to a
            // fade that is left to finish. That is why both coroutines clamp to 0.01 and 0.99.
            var alpha = Stars[i].Tint.A;
            if (!IsRunning)
                Show(Stars[i], i < wanted);
            else if (i < wanted && alpha == 0)
                Run(FadeIn(Stars[i]));
            else if (i >= wanted && alpha == 1)
                Run(BlinkOut(Stars[i]));
        }
    }

    // Those that are left stand in the middle.
    static void Hide(Image star) => Show(star, false);

    static void Show(Image star, bool isShown)
    {
        star.Tint = star.Tint.WithAlpha(isShown ? 1 : 0);
        star.Object.Active = isShown;
    }

    IEnumerator<Wait> FadeIn(Image star)
    {
        star.Object.Active = true;
        for (var part = 0f; part < 1; part += Time.Delta / BlinkDelay)
        {
            star.Tint = star.Tint.WithAlpha(Math.Clamp(part, 0.01f, 0.99f));
            yield return Wait.Frame;
        }
        star.Tint = star.Tint.WithAlpha(1);
        // It may have been taken back before it was all there.
        SetStars(GameComponent.Wanted);
    }

    IEnumerator<Wait> BlinkOut(Image star)
    {
        const int fades = 5;
        // Five fades of 0.2 seconds, down on even numbers and up on odd ones, so the last one ends
        // dark, ready for Hide. After 0.25 seconds fade is 1, part is 0.25 and so is alpha.
        for (var passed = 0f; passed < fades * BlinkDelay; passed += Time.Delta)
        {
            var (fade, part) = ((int)(passed / BlinkDelay), passed / BlinkDelay % 1);
            star.Tint = star.Tint.WithAlpha(Math.Clamp(fade % 2 == 0 ? 1 - part : part, 0.01f, 0.99f));
            yield return Wait.Frame;
        }
        Hide(star);
        // He may be wanted for it again.
        SetStars(GameComponent.Wanted);
    }
}
