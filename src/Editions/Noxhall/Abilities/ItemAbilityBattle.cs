namespace Fairground.Noxhall;

/// <summary>An ability of the player's unit, as he sees it in a match. It waits for the unit.</summary>
public abstract class ItemAbilityBattle : ItemNoxhall
{
    public Image Icon { get; set; } = null!;

    /// <summary>How often it is left or has worked.</summary>
    public Label TextCounter { get; set; } = null!;

    /// <summary>They take the colour of the player's side.</summary>
    public List<RingGauge> SituateColoredImages { get; } = [];

    protected DataAbilityBindingBase? DataAbility { get; private set; }

    protected ReferenceAbility? Ability => DataAbility?.Ability;

    protected IUnitController? Current { get; private set; }

    /// <summary>Elsewhere there is no unit to wait for.</summary>
    protected bool IsBattle { get; set; } = true;

    public override void Initialize(params object?[] parameters)
    {
        View?.Index = Math.Max(0, parameters.Get<int>());
        DataAbility = parameters.Get<DataAbilityBindingBase>();
        if (IsBattle)
            Run(InitRoutine());
    }

    public override void DestroySelf() => Object.Destroy();

    [MustCallBase]
    protected virtual void Begin(IUnitController unit)
    {
        Icon.Picture = Ability?.GetSprite();
        TextCounter.Text = "";
        if (Ability is { HasCounter: true })
            Listen(unit.OnAbilityCounterChangedCallback, OnCounter);
    }

    IEnumerator<Wait> InitRoutine()
    {
        while (GameManager?.Current is null)
            yield return Wait.Frame;
        Current = GameManager.Current;
        Begin(Current);
        var color = UI?.GetSchemeColor(GameManager.Me?.Team == 0 ? "Survivor" : "Maniak", Color.Hex(0x3A78D8)) ?? Color.White;
        SituateColoredImages.ForEach(image => image.Fill = color);
    }

    void OnCounter(string id, int count)
    {
        if (id != Ability?.Id)
            return;
        var number = count * (int)Ability.Settings.ValueOf(SettingName.Coefficient);
        TextCounter.Text = number < 1 ? "" : $"{number}";
        View?.PlayAnimation(UIAnimationEvent.Custom1);
    }
}

/// <summary>One that works by itself.</summary>
public sealed class ItemAbilityPassiveNoxhall : ItemAbilityBattle
{
    public override UIItemType ItemType => UIItemType.ItemAbilityPassive;

    protected override void Begin(IUnitController unit)
    {
        base.Begin(unit);
        View?.PlayAnimation(UIAnimationEvent.Open);
    }
}
