using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Keeps the player's settings. The rows of the settings screen tell it what was changed, and it tells everybody whom
/// that concerns.
/// </summary>
public sealed class Options : StaticBehaviour, IOptions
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
                foreach (var option in options.Where(option => hasChosenScreen || !IsOfScreen(option)))
                    option.Save();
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
        this.Hear(StaticType.UI);
        Reserve();
        Event(Message.OptionSet, OptionsGroupType.Empty, Map(options));
        RequestOptions(OptionsGroupType.Sound);
        // A player who has never chosen a picture keeps the one that the window has found right.
        if (!stored.Exists(IsOfScreen))
            screen = ScreenOf(Map(options));
        var video = stored.Where(option => option.GroupType == OptionsGroupType.Video);
        Event(Message.OptionApply, OptionsGroupType.Video, Map(video));
    }

    // From a number in the settings screen to what the player hears and sees.

    static readonly OptionsGroupType[] groups =
        [OptionsGroupType.About, OptionsGroupType.Game, OptionsGroupType.Sound, OptionsGroupType.Video];

    // A window that the player has drawn to his size keeps it when he confirms other options.
    (Vector2 Size, bool IsFull)? screen;

    /// <summary>Else the list only shows the size next to the window's own, which the next start would take for his wish.</summary>
    bool hasChosenScreen;

    /// <summary>Tells a group's options to everybody who must act on them.</summary>
    public void ApplySettings(OptionsGroupType group)
    {
        Event(Message.OptionApply, group, Map(options.Where(option => option.GroupType == group)));
        if (group == OptionsGroupType.Sound)
            RequestOptions(group);
    }

    /// <summary>Lets the rows of a group show its values again.</summary>
    public void RefreshOptionUIElements(OptionsGroupType group) =>
        Event(Message.OptionSet, group, Map(options.Where(option => option.GroupType == group)));

    /// <summary>Of several options of one type the first counts.</summary>
    static Dictionary<OptionType, IOptionEntity> Map(IEnumerable<IOptionEntity> options)
    {
        var map = new Dictionary<OptionType, IOptionEntity>();
        foreach (var option in options)
        {
            if (option.Type != OptionType.None)
                map.TryAdd(option.Type, option);
        }
        return map;
    }

    void ShowVideo(Dictionary<OptionType, IOptionEntity>? map)
    {
        if (Chosen<Quality>(map, OptionType.Quality) is { } quality)
            Display.Quality = quality;
        if (ScreenOf(map) is not { } wanted || wanted == screen)
            return;
        (screen, hasChosenScreen) = (wanted, true);
        Display.Show(wanted.Size, wanted.IsFull);
    }

    static (Vector2 Size, bool IsFull)? ScreenOf(Dictionary<OptionType, IOptionEntity>? map) =>
        Chosen<Resolution>(map, OptionType.Resolution) is { } resolution && map!.TryGetValue(OptionType.FullScreen, out var isFull)
            ? (resolution.Size, isFull.Value.Current != 0)
            : null;

    static bool IsOfScreen(IOptionEntity option) => option.Type is OptionType.Resolution or OptionType.FullScreen;

    // The range of a list ends behind its last choice.
    static T? Chosen<T>(Dictionary<OptionType, IOptionEntity>? map, OptionType type) where T : struct =>
        map?.GetValueOrDefault(type) is { Values: { Length: > 0 } values } option
            ? (T)values[Math.Clamp((int)option.Value.Current, 0, values.Length - 1)]!
            : null;

    IOptionEntity? Find(OptionType type) => type == OptionType.None ? null : options.Find(option => option.Type == type);

    void Set(OptionType type, float value)
    {
        if (Find(type) is not { } option)
            return;
        option.Value.Current = value;
        option.IsChanged = true;
        // The list shows the size next to the window's own: whoever picks that one wants it all the same.
        if (type == OptionType.Resolution)
            screen = null;
        var map = Map([option]);
        Event(Message.OptionSet, option.GroupType, map);
        if (option.GroupType == OptionsGroupType.Sound)
            Event(Message.OptionApply, option.GroupType, map, type, Convert.ToSingle(option.GetValue()));
        else if (option.GroupType == OptionsGroupType.Video)
            Event(Message.OptionApply, option.GroupType, map);
    }

    void ApplyAll()
    {
        foreach (var group in groups)
            ApplySettings(group);
        Event(Message.SettingsSave);
    }

    void Reserve()
    {
        foreach (var option in options)
            reserveOptions[option.Type] = option.Value.Current;
    }

    void Revert()
    {
        foreach (var option in options)
            option.Value.Current = reserveOptions.GetValueOrDefault(option.Type, option.Value.Current);
        screen = ScreenOf(Map(options));
    }
}
