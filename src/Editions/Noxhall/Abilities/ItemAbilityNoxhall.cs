/*
 * Runs the button of an active ability. In a match the base class waits for the unit and calls
 * Begin; then a press or the key leads to Use, which sends Message.Use and starts the cooldown
 * that OnUpdate fills. Two flags, isAvailable and isCooldown, decide whether the button can be
 * pressed, and whoever changes them calls UpdateButtonState. Outside of matches ShowLesson sets
 * the item up once, and a press describes the ability.
 */
namespace Fairground.Noxhall;

/// <summary>
/// In a match it uses an ability, and shows how long that needs until it can be used again. Elsewhere it tells what the ability does,
/// or from which level on there is one.
/// </summary>
public sealed class ItemAbilityNoxhall : ItemAbilityBattle
{
    /// <summary>
    /// Runs upwards: empty just after use, full when the ability is ready again.
    /// </summary>
    Clamper cooldown = Clamper.Zero;
    bool isAvailable, isCooldown;
    double hiddenSince;

    public Button Button { get; set; } = null!;

    public RingGauge BgFill { get; set; } = null!;

    /// <summary>Presses it as well.</summary>
    public Key Key { get; set; }

    /// <summary>From which level on: only outside of matches.</summary>
    public Label? Level { get; set; }

    public string AvailableMessageKey { get; set; } = "message_available";

    public override UIItemType ItemType => UIItemType.ItemAbility;

    public override void Initialize(params object?[] parameters)
    {
        // Must be set before the base method, which decides by it whether to wait for a unit.
        IsBattle = parameters.Get<bool>();
        // Index 0 listens to the key 1, index 2 to the key 3. Outside of matches no key is given.
        Key = IsBattle ? Key.Digit1 + Math.Max(0, parameters.Get<int>()) : default;
        base.Initialize(parameters);
        Level?.Object.Active = false;
        // Comes after the base method, which sets the binding, and after the label was hidden, as
        // a locked ability shows it again.
        if (!IsBattle)
            ShowLesson(parameters.Get<DataUnitNoxhall>());
    }

    protected override void OnStart() => Button.OnPress(Press);

    protected override void OnUpdate()
    {
        // Goes first, so that a key pressed in the very frame in which the cooldown ends already
        // counts.
        if (isCooldown)
            CoolDown();
        if (Button.Interactable && this.Hears(Key))
            Use();
    }

    // The night goes on while the player looks at the menu.
    protected override void OnEnable()
    {
        // OnUpdate does not run while the item is disabled, so the time spent hidden is added in
        // one go. The next CoolDown sees whether that was enough.
        if (isCooldown)
            cooldown.Plus((float)(Time.Now - hiddenSince));
    }

    protected override void OnDisable() => hiddenSince = Time.Now;

    protected override void Begin(IUnitController unit)
    {
        base.Begin(unit);
        // The number belongs to the ability itself: a new match finds it ready.
        cooldown = Ability?.Settings[SettingName.Cooldown] ?? Clamper.Zero;
        cooldown.Refresh();
        BgFill.Value = 1;
        // An animated unit that cannot act makes the ability unavailable from the start; for other
        // kinds of units the first two tests decide.
        isAvailable = Ability is not null && unit.AbilityIsAvailable(Ability.Id) && unit is not UnitAnimatorController { CanAct: false };
        View?.PlayAnimation(isAvailable ? UIAnimationEvent.Enable : UIAnimationEvent.Disable);
        Listen(unit.OnAbilityAvailabilityChanged, OnAvailability);
        UpdateButtonState();
    }

    void ShowLesson(DataUnitNoxhall? unit)
    {
        isAvailable = unit is not null && DataAbility?.GetAvailable(unit.Level) == true;
        Icon.Picture = Ability?.GetSprite();
        Icon.Object.Active = isAvailable;
        TextCounter.Text = "";
        BgFill.Value = isAvailable ? 0 : 1;
        Level?.Object.Active = !isAvailable;
        Level?.Text = $"{DataAbility?.Reference?.Level + 1}";
        // Stays pressable even when locked, because a press here explains the ability.
        Button.Interactable = true;
    }

    void Press()
    {
        if (IsBattle)
            Use();
        else
            ItemAbilityMenuNoxhall.Describe(this, DataAbility, isAvailable, AvailableMessageKey);
    }

    /// <summary>
    /// Tests both flags itself, whichever way it was called. The cooldown starts at once, without
    /// waiting for an answer to the message.
    /// </summary>
    void Use()
    {
        if (isCooldown || !isAvailable)
            return;
        StaticType.UI.Reaction(Message.Use, DataAbility);
        isCooldown = true;
        cooldown.Reset();
        UpdateButtonState();
    }

    void CoolDown()
    {
        cooldown.Plus(Time.Delta);
        BgFill.Value = cooldown.Percent;
        // Rounded up: 2.3 seconds left read as 3, and the text goes when the time is full.
        TextCounter.Text = cooldown.Peaked ? "" : $"{MathF.Ceiling(cooldown.Max - cooldown.Current)}";
        if (!cooldown.Peaked)
            return;
        isCooldown = false;
        // An ability that became unavailable meanwhile stays dimmed; OnAvailability plays Open
        // when it returns.
        if (isAvailable)
            View?.PlayAnimation(UIAnimationEvent.Open);
        UpdateButtonState();
    }

    void OnAvailability(string id, bool available)
    {
        // Skips other abilities, and repeated news that would start the animation again.
        if (id != Ability?.Id || available == isAvailable)
            return;
        isAvailable = available;
        // If it returns during the cooldown it is merely lit; CoolDown plays Open at the end.
        View?.PlayAnimation(!available ? UIAnimationEvent.Disable : isCooldown ? UIAnimationEvent.Enable : UIAnimationEvent.Open);
        UpdateButtonState();
    }

    void UpdateButtonState() => Button.Interactable = isAvailable && !isCooldown;
}
