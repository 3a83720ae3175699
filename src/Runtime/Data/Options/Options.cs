namespace Fairground.Runtime;

/// <summary>
/// Keeps the player's settings. The rows of the settings screen tell it what was changed, and it tells everybody whom
/// that concerns.
/// </summary>
public sealed partial class Options : StaticBehaviour, IOptions
{
    readonly Dictionary<OptionType, float> reserveOptions = [];
    List<IOptionEntity> options = [];

    /// <summary>The resource folder of all options.</summary>
    public string OptionEntitiesPath { get; set; } = "Entities/Options";

    public override StaticType StaticType => StaticType.Options;

    public float GetValue(OptionType type) => Find(type)?.Value.Current ?? 0;

    public void RequestOptions(OptionsGroupType group)
    {
        foreach (var option in options.Where(option => option.GroupType == group))
            Event(Message.OptionApply, option.Type, option.Value.Current);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.InitOptions:
                Event(Message.SettingsInit, options.ToList());
                break;
            case Message.ToSettings:
                Reserve();
                Event(Message.OptionSet, OptionsGroupType.Empty, Map(options));
                break;
            case Message.OptionChanged:
                Set(parameters.Get<OptionType>(), parameters.Get<float>());
                break;
            case Message.OptionSave when parameters.Get<IItemOption>() is { } row:
                Set(row.OptionItemType, row.GetOptionValue());
                break;
            case Message.OptionApply when parameters.Get<OptionsGroupType>() == OptionsGroupType.Video:
                ShowVideo(parameters.Get<Dictionary<OptionType, IOptionEntity>>());
                break;
            case Message.OptionOk or Message.StartLogIn:
                ApplyAll();
                Reserve();
                break;
            case Message.OptionCancel:
            case Message.CancelPage when parameters.Get<Page>() == Page.Settings:
                Revert();
                ApplyAll();
                break;
            case Message.SettingsSave:
                options.ForEach(option => option.Save());
                break;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        options = [.. Resources.LoadAll<OptionEntity>(OptionEntitiesPath)];
        var stored = options.Where(option => ((OptionEntity)option).IsStored).ToList();
        foreach (var option in options)
        {
            option.FillValues();
            option.Load();
        }
        Saves.Set(SaveKey.IsFirstLoading, options.Count);
        AddSubscriber(UI as ISubscriber);
        StaticType.UI.AddSubscriber(this);
        Reserve();
        Event(Message.OptionSet, OptionsGroupType.Empty, Map(options));
        RequestOptions(OptionsGroupType.Sound);
        // A player who has never chosen a picture keeps the one that the window has found right.
        if (stored.Count == 0)
            screen = ScreenOf(Map(options));
        var video = stored.Where(option => option.GroupType == OptionsGroupType.Video);
        Event(Message.OptionApply, OptionsGroupType.Video, Map(video));
    }
}
