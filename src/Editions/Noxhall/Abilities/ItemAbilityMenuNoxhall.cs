/*
 * Shows one ability in a menu, dimmed and with a level while it is not yet learned, and describes
 * it when pressed. Initialize takes the binding and the unit, from which IsAvailable is worked out
 * at each read. The static Describe also serves ItemAbilityNoxhall outside of matches.
 */
namespace Fairground.Noxhall;

/// <summary>What somebody can do, or from which level on he will.</summary>
public sealed class ItemAbilityMenuNoxhall : ItemNoxhall
{
    DataAbilityBindingBase? dataAbility;
    DataUnitNoxhall? dataUnit;

    public Image Icon { get; set; } = null!;

    /// <summary>Says when he will learn it.</summary>
    public SceneObject Locked { get; set; } = null!;

    public Label Level { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public string AvailableMessageKey { get; set; } = "message_available";

    public int ID { get; set; }

    public override UIItemType ItemType => UIItemType.ItemAbilityMenu;

    /// <summary>
    /// Without a unit or a binding the answer is no, since null does not equal true.
    /// </summary>
    bool IsAvailable => dataUnit is not null && dataAbility?.GetAvailable(dataUnit.Level) == true;

    public override void Initialize(params object?[] parameters)
    {
        ID = Math.Max(0, parameters.Get<int>());
        (dataAbility, dataUnit) = (parameters.Get<DataAbilityBindingBase>(), parameters.Get<DataUnitNoxhall>());
        Icon.Picture = dataAbility?.Ability?.GetSprite();
        Icon.Tint = Color.White.WithAlpha(IsAvailable ? 1 : 0.55f);
        Locked.Active = !IsAvailable;
        // Levels are stored from zero, so a stored 4 reads as 5. Without a reference the sum is
        // null and the text empty.
        Level.Text = $"{dataAbility?.Reference?.Level + 1}";
        View?.PlayAnimation(UIAnimationEvent.Open);
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart() => Button.OnPress(Describe);

    void Describe() => Describe(this, dataAbility, IsAvailable, AvailableMessageKey);

    /// <summary>Lets the page say what an ability does, and before it is learned also when it will be.</summary>
    internal static void Describe(ItemNoxhall item, DataAbilityBindingBase? binding, bool isAvailable, string messageKey)
    {
        // Without both the ability and its lesson no bubble is asked for.
        if (binding is not { Ability: { } ability, Reference: { } lesson })
            return;
        var text = $"{ability.Id}.description".Translate();
        // The level goes in front of the description, and the bubble then takes the look of an
        // alert instead of that of the item.
        if (!isAvailable)
            text = $"{string.Format(messageKey.Translate(), lesson.Level + 1)}. {text}";
        DescriptionBubble.Ask(item, text, isAvailable ? item.ItemType : UIItemType.ItemAlert, $"{ability.Id}.name");
    }
}
