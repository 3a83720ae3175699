namespace Fairground.Noxhall;

/// <summary>Uses an ability, and shows how long it needs until it can be used again.</summary>
public sealed class ItemAbilityNoxhall : ItemAbilityBattle
{
    Clamper cooldown = Clamper.Zero;
    bool isAvailable, isCooldown;
    double hiddenSince;

    public Button Button { get; set; } = null!;

    public RingGauge BgFill { get; set; } = null!;

    /// <summary>Presses it as well.</summary>
    public Key Key { get; set; }

    public override UIItemType ItemType => UIItemType.ItemAbility;

    public override void Initialize(params object?[] parameters)
    {
        Key = Key.Digit1 + Math.Max(0, parameters.Get<int>());
        base.Initialize(parameters);
    }

    protected override void OnStart() => Button.OnPress(Use);

    protected override void OnUpdate()
    {
        if (isCooldown)
            CoolDown();
        if (Button.Interactable && this.Hears(Key))
            Use();
    }

    // The night goes on while the player looks at the menu.
    protected override void OnEnable()
    {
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
        isAvailable = Ability is not null && unit.AbilityIsAvailable(Ability.Id) && unit is not UnitAnimatorController { CanAct: false };
        View?.PlayAnimation(isAvailable ? UIAnimationEvent.Enable : UIAnimationEvent.Disable);
        Listen(unit.OnAbilityAvailabilityChanged, OnAvailability);
        UpdateButtonState();
    }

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
        TextCounter.Text = cooldown.Peaked ? "" : $"{MathF.Ceiling(cooldown.Max - cooldown.Current)}";
        if (!cooldown.Peaked)
            return;
        isCooldown = false;
        if (isAvailable)
            View?.PlayAnimation(UIAnimationEvent.Open);
        UpdateButtonState();
    }

    void OnAvailability(string id, bool available)
    {
        if (id != Ability?.Id || available == isAvailable)
            return;
        isAvailable = available;
        View?.PlayAnimation(!available ? UIAnimationEvent.Disable : isCooldown ? UIAnimationEvent.Enable : UIAnimationEvent.Open);
        UpdateButtonState();
    }

    void UpdateButtonState() => Button.Interactable = isAvailable && !isCooldown;
}
