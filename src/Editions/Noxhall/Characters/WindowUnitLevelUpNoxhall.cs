namespace Fairground.Noxhall;

/// <summary>Somebody has reached the next level.</summary>
public sealed class WindowUnitLevelUpNoxhall : Window
{
    readonly Rows<ItemParameterViewNoxhall> charactersList = new();
    DataUnitNoxhall? unit;

    public Button AdditionalCloseButton { get; set; } = null!;

    public Label LevelText { get; set; } = null!;

    public Image Photo { get; set; } = null!;

    public SceneObject CharactersPlace { get; set; } = null!;

    public DescriptionBubble Bubble { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ShowDescription && Object.IsActive && parameters.Get<UIItemType>() == UIItemType.ItemParameterView)
            Bubble.Show(parameters);
    }

    /// <summary>What he can do from now on is told before the player goes on.</summary>
    public override void Close(float timeout, params object?[] parameters)
    {
        var learned = unit?.Abilities.Items.OfType<DataAbilityBindingBase>()
            .FirstOrDefault(binding => binding.Reference?.Level == unit.Level);
        if (learned is null)
            base.Close(timeout, parameters);
        else
            StaticType.UI.Reaction(Message.RequestPage, IsFirstLesson ? Page.SkillInfo : Page.SkillUpgrade, Page.UnitInfo, unit, learned);
    }

    protected override void OnStart()
    {
        base.OnStart();
        AdditionalCloseButton.OnPress(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        unit = parameters.Get<DataUnitNoxhall>();
        Bubble.Hide();
        if (unit?.Reference is not { } design)
            return;
        LevelText.Text = $"{design.Name.Translate()}, {string.Format("noxhall_level".Translate(), unit.Level + 1).ToLowerInvariant()}";
        Photo.Picture = design.GetSprite("full");
        ItemParameterViewNoxhall.Fill(charactersList, CharactersPlace, unit.CurrentGrade, unit.CurrentGrade);
        charactersList.ForEach(static item => item.ChangeState(UIAnimationEvent.Open));
        unit.TellFinish("finish_time");
    }

    bool IsFirstLesson => unit!
        .Abilities.Items.OfType<DataAbilityBindingBase>()
        .Count(binding => binding.Reference?.Level is > 0 and var level && level <= unit.Level) == 1;
}
