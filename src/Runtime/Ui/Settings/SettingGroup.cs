/*
 * Keeps the options of one group and a row for each, driven by messages. OnStart subscribes and
 * asks with InitOptions; SettingsInit brings the options, of which Take keeps those of this Type,
 * and CreateOptionItems makes the rows. OptionSet then writes new values into existing rows, and
 * opening the settings page builds the rows anew from the options kept.
 */
namespace Fairground.Runtime;

/// <summary>A part of the settings screen, behind a tab.</summary>
public interface ISettingGroup
{
    void Show(bool flag);

    OptionsGroupType Type { get; set; }
}

/// <summary>Shows the options of one group and follows their values. It knows their service by messages only.</summary>
public sealed class SettingGroup : UIBase, ISettingGroup, ISender, ISubscriber
{
    readonly Dictionary<OptionType, IOptionEntity> entityDictionary = [];
    readonly Dictionary<OptionType, ItemOption> itemsDictionary = [];
    /// <summary>
    /// Set once CreateOptionItems has run with a container; from then on SettingsInit is ignored.
    /// </summary>
    bool itemsInited;

    public OptionsGroupType Type { get; set; } = OptionsGroupType.Empty;

    /// <summary>Is open when the player first comes; where nothing else is said, the game's own options are.</summary>
    public bool IsFirst { get => field || Type == OptionsGroupType.Game; set; }

    /// <summary>Where the rows go.</summary>
    public SceneObject? ItemContainer { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[SettingGroup] {Name}"; set => Object.Name = value; }

    public void Show(bool flag) => Object.Active = flag;

    /// <summary>The group's tab was clicked.</summary>
    public void Click() => Subscribers.Tell(Message.SettingsGroupClick, [this]);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SettingsInit && !itemsInited)
        {
            Take(parameters.Get<IEnumerable<IOptionEntity>>() ?? []);
            CreateOptionItems();
            Show(IsFirst);
        }
        else if (message == Message.SetPage && parameters.Get<Page>() == Page.Settings)
        {
            // Clearing comes first, because CreateOptionItems passes over types that already have
            // a row.
            ClearOptions();
            CreateOptionItems();
        }
        else if (message == Message.OptionSet && IsMeant(parameters.Get<OptionsGroupType>()))
        {
            Update(parameters.Get<Dictionary<OptionType, IOptionEntity>>() ?? []);
        }
        else if (message == Message.OptionRefresh)
        {
            // Only the marks of change are taken back; values and rows stay.
            foreach (var option in entityDictionary.Values)
                option.IsChanged = false;
        }
    }

    public void CreateOptionItems()
    {
        if (ItemContainer is null)
            return;
        foreach (var (type, option) in entityDictionary)
        {
            // The number of rows so far is the next free place: after two rows the third gets 2.
            // An option for which no row could be made leaves no gap.
            var place = itemsDictionary.Count;
            if (!itemsDictionary.ContainsKey(type) && ItemOption.Create(ItemContainer, place, option) is { } row)
                itemsDictionary.Add(type, row);
        }
        itemsInited = true;
    }

    public void ClearOptions()
    {
        // Only the rows go. The options stay in entityDictionary, from which new rows can be made.
        foreach (var row in itemsDictionary.Values)
            row.DestroySelf();
        itemsDictionary.Clear();
    }

    protected override void OnStart()
    {
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
        // Listening starts before InitOptions is told, so that an answer sent at once isn't
        // missed.
        this.Hear(StaticType.UI);
        Subscribers.Tell(Message.InitOptions, [true]);
    }

    /// <summary>
    /// Empty addresses every group.
    /// </summary>
    bool IsMeant(OptionsGroupType group) => group == Type || group == OptionsGroupType.Empty;

    void Take(IEnumerable<IOptionEntity> options)
    {
        foreach (var option in options)
        {
            if (option.GroupType == Type)
                entityDictionary.TryAdd(option.Type, option);
        }
    }

    void Update(Dictionary<OptionType, IOptionEntity> options)
    {
        // Types without a row here are skipped. The value reaches the control through SetValue,
        // which keeps it from being told again as the player's change.
        foreach (var (type, option) in options)
            itemsDictionary.GetValueOrDefault(type)?.SetOptionValue(option.Value.Current);
    }
}
