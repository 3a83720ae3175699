namespace Fairground.Runtime;

/// <summary>
/// The player's options in groups, one of which is open. What he sets he hears and sees at once, and it lasts if he
/// confirms.
/// </summary>
public sealed class WindowSettings : Window
{
    readonly Dictionary<OptionsGroupType, ISettingGroup> settingGroups = [];
    List<SettingGroup> settingGroupContainer = [];

    [NotAuthored]
    public override string Description { get => $"[WindowSettings] {Name}"; set => base.Description = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.SetPage && parameters.Get<Page>(1) == Page.None && UI is UIMain hub)
            PageOnClose = hub.PageAfterSettings;
        if (message == Message.SettingsGroupClick && parameters.Get<ISettingGroup>() is { } group)
            ShowSettingsGroup(group.Type);
    }

    public void ShowSettingsGroup(OptionsGroupType type)
    {
        CloseAllTabs();
        settingGroups.GetValueOrDefault(type)?.Show(true);
    }

    public void CloseAllTabs() => settingGroupContainer.ForEach(static group => group.Show(false));

    /// <summary>Who leaves in another way than by a button has not confirmed anything.</summary>
    public override void Close(float timeout, params object?[] parameters)
    {
        StaticType.UI.Reaction(Message.CancelPage, Page.Settings);
        base.Close(timeout, parameters);
    }

    protected override void OnStart()
    {
        // Before the window hides, and its groups with it.
        FillSettingGroupsDictionary();
        base.OnStart();
        this.Hear(StaticType.UI);
    }

    // Of two groups of one type the first counts.
    void FillSettingGroupsDictionary()
    {
        settingGroupContainer = Object.GetAllBelow<SettingGroup>();
        foreach (var group in settingGroupContainer)
        {
            if (group.Type != OptionsGroupType.Empty)
                settingGroups.TryAdd(group.Type, group);
        }
    }
}
