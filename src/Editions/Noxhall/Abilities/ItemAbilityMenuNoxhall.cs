namespace Fairground.Noxhall;

/// <summary>What somebody can do, or from which level on he will.</summary>
public sealed class ItemAbilityMenuNoxhall : ItemNoxhall
{
    DataAbilityBindingBase? dataAbility;
    DataUnitNoxhall? dataUnit;

    public Image Icon { get; set; } = null!;

    public Label Level { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public string AvailableMessageKey { get; set; } = "message_available";

    public int ID { get; set; }

    public override UIItemType ItemType => UIItemType.ItemAbilityMenu;

    bool IsAvailable => dataUnit is not null && dataAbility?.GetAvailable(dataUnit.Level) == true;

    public override void Initialize(params object?[] parameters)
    {
        ID = Math.Max(0, parameters.Get<int>());
        (dataAbility, dataUnit) = (parameters.Get<DataAbilityBindingBase>(), parameters.Get<DataUnitNoxhall>());
        Icon.Picture = dataAbility?.Ability?.GetSprite();
        Icon.Tint = Color.White.WithAlpha(IsAvailable ? 1 : 0.25f);
        Level.Object.Active = !IsAvailable;
        Level.Text = $"{dataAbility?.Reference?.Level + 1}";
        View?.PlayAnimation(UIAnimationEvent.Open);
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart() => Button.OnPress(Describe);

    void Describe()
    {
        if (dataAbility?.Ability is not { } ability)
            return;
        var text = IsAvailable
            ? $"{ability.Id}.description".Translate()
            : string.Format(AvailableMessageKey.Translate(), dataAbility.Reference!.Level + 1);
        DescriptionBubble.Ask(this, text, IsAvailable ? ItemType : UIItemType.ItemAlert, $"{ability.Id}.name");
    }
}
