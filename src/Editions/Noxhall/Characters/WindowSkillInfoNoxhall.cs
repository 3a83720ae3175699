namespace Fairground.Noxhall;

/// <summary>Somebody has learned something: now it wants to be tried.</summary>
public class WindowSkillInfoNoxhall : Window
{
    public Button ToBattleButton { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label DescriptorText { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        ToBattleButton.OnPress(static () => StaticType.UI.Reaction(Message.ToBattle));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<DataAbilityBindingBase>()?.Ability is not { } ability)
            return;
        Icon.Picture = ability.GetSprite();
        (NameText.Text, DescriptorText.Text) = ($"{ability.Id}.name".Translate(), $"{ability.Id}.description".Translate());
    }
}

/// <summary>The same for what comes later.</summary>
public sealed class WindowSkillUpgradedNoxhall : WindowSkillInfoNoxhall;
