/*
 * Writes log lines in the name of a subject, with that subject's colour and only if its settings
 * let them through. The many short overloads only fill in the mode or a missing object; they end
 * in Debug or DebugTo, which format the text and pass it to Write, where the decision falls.
 * Settings come from the current Instance: OnWake makes the component in the scene current, and
 * OnStart lays the saved switches over its owners.
 */
namespace Fairground.Runtime;

public enum DebugMode
{
    Log = 0,
    Warning = 1,
    Error = 2,
}

/// <summary>A log in which every line has an owner, whose lines can be coloured and switched off.</summary>
public sealed class DebugTools : BehaviourBase
{
    /// <summary>
    /// Set by OnWake, or by Instance when a line is logged while no living one is known.
    /// </summary>
    static readonly PerRun<DebugTools?> instance = new(() => null);
    /// <summary>
    /// Applies when there are no tools at all: white, enabled and nobody's own.
    /// </summary>
    static readonly DebugSubjectSettings usual = new();

    /// <summary>
    /// Null until Settings is first read.
    /// </summary>
    Dictionary<DebugSubject, DebugSubjectSettings>? settings;

    public List<DebugSubjectSettings> Owners { get; } = [];

    /// <summary>The one in the scene, else the template's.</summary>
    public static DebugTools? Instance =>
        instance.Value.Alive() ?? (instance.Value = Resources.Load<DebugTools>("SystemInstantiator/DebugTools"));

    /// <summary>
    /// The first owner marked as mine, or null.
    /// </summary>
    public DebugSubjectSettings? Me => Owners.Find(owner => owner.IsMine);

    public static DebugSubject MeSubject => Instance?.Me?.Subject ?? DebugSubject.None;

    public Dictionary<DebugSubject, DebugSubjectSettings> Settings
    {
        // Built once, so an owner added to the list after the first read is not found here. Of two
        // owners with one subject the later counts. The values are the objects in Owners
        // themselves, which is why switches restored through this table are also what Save writes.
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

    /// <summary>
    /// With no file, or no list in it, the owners keep the switches they were built with.
    /// </summary>
    protected override void OnStart()
    {
        if (Files?.GetFromFile(FileType.Debug)?.GetValueOrDefault("settings") is not List<object?> saved)
            return;
        // A saved subject that no longer has an owner is passed over.
        foreach (var data in saved.OfType<Dictionary<string, object?>>())
            Settings.GetValueOrDefault((DebugSubject)data.Extract<long>("subject"))?.Deserialize(data);
    }

    /// <summary>
    /// A subject without an entry uses the one for None. If that is missing too the result is null,
    /// and Write drops the line.
    /// </summary>
    static DebugSubjectSettings? SettingsOf(DebugSubject subject) => Instance is { } tools
        ? tools.Settings.GetValueOrDefault(subject) ?? tools.Settings.GetValueOrDefault(DebugSubject.None)
        : usual;

    // Each kind of line comes with and without the thing that it is about.

    public static void Log(DebugSubject owner, string message, params object?[] parameters) =>
        Debug(null, DebugMode.Log, owner, message, parameters);

    /// <summary>
    /// The object goes to the engine's log as the line's context.
    /// </summary>
    public static void Log(object? obj, DebugSubject owner, string message, params object?[] parameters) =>
        Debug(obj, DebugMode.Log, owner, message, parameters);

    public static void Warning(DebugSubject owner, string message, params object?[] parameters) =>
        Debug(null, DebugMode.Warning, owner, message, parameters);

    public static void Warning(object? obj, DebugSubject owner, string message, params object?[] parameters) =>
        Debug(obj, DebugMode.Warning, owner, message, parameters);

    public static void Error(DebugSubject owner, string message, params object?[] parameters) =>
        Debug(null, DebugMode.Error, owner, message, parameters);

    public static void Error(object? obj, DebugSubject owner, string message, params object?[] parameters) =>
        Debug(obj, DebugMode.Error, owner, message, parameters);

    public static void Debug(DebugMode mode, DebugSubject owner, string message, params object?[] parameters) =>
        Debug(null, mode, owner, message, parameters);

    public static void Debug(object? obj, DebugMode mode, DebugSubject owner, string message, params object?[] parameters)
    {
        // The result is not asked for: a line whose formatting fails is still written, with the
        // text that comes out.
        LogText.TryFormat(message, parameters, out var text);
        Write(obj, mode, owner, text, force: false);
    }

    /// <summary>
    /// The owner is who speaks, the subject who is addressed.
    /// </summary>
    public static void LogTo(DebugSubject owner, DebugSubject subject, string message, params object?[] parameters) =>
        DebugTo(null, DebugMode.Log, owner, subject, message, parameters);

    public static void LogTo(object? obj, DebugSubject owner, DebugSubject subject, string message, params object?[] parameters) =>
        DebugTo(obj, DebugMode.Log, owner, subject, message, parameters);

    public static void WarningTo(DebugSubject owner, DebugSubject subject, string message, params object?[] parameters) =>
        DebugTo(null, DebugMode.Warning, owner, subject, message, parameters);

    public static void WarningTo(object? obj, DebugSubject owner, DebugSubject subject, string message, params object?[] parameters) =>
        DebugTo(obj, DebugMode.Warning, owner, subject, message, parameters);

    public static void ErrorTo(DebugSubject owner, DebugSubject subject, string message, params object?[] parameters) =>
        DebugTo(null, DebugMode.Error, owner, subject, message, parameters);

    public static void ErrorTo(object? obj, DebugSubject owner, DebugSubject subject, string message, params object?[] parameters) =>
        DebugTo(obj, DebugMode.Error, owner, subject, message, parameters);

    /// <summary>A line of one subject for another; it is written when either wants it.</summary>
    public static void DebugTo(object? obj, DebugMode mode, DebugSubject owner, DebugSubject subject, string message,
        params object?[] parameters)
    {
        LogText.TryFormat(message, parameters, out var text);
        var reader = SettingsOf(subject);
        Write(obj, mode, owner, $"{$"@{subject}".Color(reader?.Color ?? Color.White)} {text}", reader?.IsMine ?? false);
    }

    static void Write(object? obj, DebugMode mode, DebugSubject owner, string message, bool force)
    {
        // Force overrides a switched-off owner, but not missing settings, which would leave no
        // colour to write with.
        if (SettingsOf(owner) is not { } settings || !(settings.Enabled || force))
            return;
        var line = message.Color(settings.Color);
        // Engine.Log is written out because Log alone means this class's own methods. A mode that
        // is neither error nor warning becomes a plain line.
        if (mode == DebugMode.Error)
            Engine.Log.Error(line, obj);
        else if (mode == DebugMode.Warning)
            Engine.Log.Warning(line, obj);
        else
            Engine.Log.Info(line, obj);
    }
}
