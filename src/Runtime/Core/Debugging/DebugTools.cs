namespace Fairground.Runtime;

/// <summary>A log in which every line has an owner, whose lines can be coloured and switched off.</summary>
public sealed partial class DebugTools : BehaviourBase
{
    static readonly PerRun<DebugTools?> instance = new(() => null);
    static readonly DebugSubjectSettings usual = new();

    Dictionary<DebugSubject, DebugSubjectSettings>? settings;

    public List<DebugSubjectSettings> Owners { get; } = [];

    /// <summary>The one in the scene, else the template's.</summary>
    public static DebugTools? Instance =>
        instance.Value.Alive() ?? (instance.Value = Resources.Load<DebugTools>("SystemInstantiator/DebugTools"));

    public static DebugSubject MeSubject => Instance?.Me?.Subject ?? DebugSubject.None;

    public DebugSubjectSettings? Me => Owners.Find(owner => owner.IsMine);

    public Dictionary<DebugSubject, DebugSubjectSettings> Settings
    {
        get
        {
            if (settings is not null)
                return settings;
            settings = [];
            foreach (var owner in Owners)
                settings[owner.Subject] = owner;
            return settings;
        }
    }

    /// <summary>Keeps the switches for the next start.</summary>
    public void Save() => Files?.PutIntoFile(FileType.Debug, new Dictionary<string, object?>
    {
        ["settings"] = Owners.Select(object? (owner) => owner.Serialize()).ToList(),
    });

    protected override void OnWake()
    {
        instance.Value = this;
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        if (Files?.GetFromFile(FileType.Debug)?.GetValueOrDefault("settings") is not List<object?> saved)
            return;
        foreach (var data in saved.OfType<Dictionary<string, object?>>())
            Settings.GetValueOrDefault((DebugSubject)data.Extract<long>("subject"))?.Deserialize(data);
    }

    static DebugSubjectSettings? SettingsOf(DebugSubject subject) => Instance is { } tools
        ? tools.Settings.GetValueOrDefault(subject) ?? tools.Settings.GetValueOrDefault(DebugSubject.None)
        : usual;
}
