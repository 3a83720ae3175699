/*
 * Passes log lines through channel settings to the engine's log. The static Log, Warning and Error
 * calls meet in Write, which hands the line to the loaded settings or, without them, straight to
 * the engine's log. Filtered asks whether the level is forced or the channel is on, then formats
 * the text, tests it against the word lists in Passes and lets Print write it at its level. The
 * settings sit in one shared per-run field, so GetInstance has to run before channels and lists
 * count.
 */
namespace Fairground.Runtime;

/// <summary>
/// A log with channels. An authored one, loaded by <see cref="GetInstance"/>, says which channels and lines are
/// written and in what colours; without it everything is.
/// </summary>
public sealed class QeltDebug
{
    const int MostArguments = 10;

    /// <summary>
    /// Null until GetInstance finds settings, and null again when a later load finds none; Write
    /// then filters nothing.
    /// </summary>
    static readonly PerRun<QeltDebug?> instance = new(() => null);

    static readonly Color grey = new(0.565f, 0.565f, 0.565f);

    public static void Log(DebugType type, string format, params object?[] args) =>
        Write(LogLevel.Info, type, null, format, args);

    public static void Log(DebugType type, IQeltView view, string format, params object?[] args) =>
        Write(LogLevel.Info, type, view, format, args);

    public static void Warning(DebugType type, string format, params object?[] args) =>
        Write(LogLevel.Warning, type, null, format, args);

    public static void Warning(DebugType type, IQeltView view, string format, params object?[] args) =>
        Write(LogLevel.Warning, type, view, format, args);

    public static void Error(DebugType type, string format, params object?[] args) =>
        Write(LogLevel.Error, type, null, format, args);

    public static void Error(DebugType type, IQeltView view, string format, params object?[] args) =>
        Write(LogLevel.Error, type, view, format, args);

    /// <summary>Loads the authored settings, which count from then on. A preference can name others.</summary>
    public static void GetInstance()
    {
        var path = Preferences.Get("QeltDebugPath", "UI/QeltDebug");
        instance.Value = Resources.Load<QeltDebug>(path);
        if (instance.Value is null)
        {
            // The field is null at this point, so the message goes past all filters and comes out
            // as an info line with the prefix from Write.
            Error(DebugType.Core, "You need to setup QeltDebug.asset");
            return;
        }
        Engine.Log.Info($"QeltDebug instance loaded at path: {path}".FormatString("color:teal"));
        FillInstance(instance.Value);
    }

    public static string GetStringFormat(string format, params object?[] args)
    {
        if (args.Length > MostArguments)
        {
            Engine.Log.Error($"Unsupported number of params: {args.Length}");
            return "";
        }
        if (LogText.TryFormat(format, args, out var text))
            return text;
        const string Failure = "QeltDebug format exception";
        // With settings loaded this can come back here through Filtered, but without arguments
        // TryFormat can't fail, so it ends after one round.
        Error(DebugType.Core, Failure);
        return Failure;
    }

    static void Write(LogLevel level, DebugType type, IQeltView? view, string format, object?[] args)
    {
        if (instance.Value is { } settings)
        {
            settings.Filtered(level, type, view, format, args);
            return;
        }
        var beginning = level == LogLevel.Info && view is null ? "[NULL] " : "[QeltDebug instance is NULL] ";
        // The result can be ignored: when the arguments don't fit, text holds the bare format.
        // Warnings and errors are written as info here too.
        LogText.TryFormat(format, args, out var text);
        Engine.Log.Info(beginning + text, view);
    }

    /// <summary>One channel.</summary>
    public sealed record Item(DebugType Type, bool Enabled, Color Color)
    {
        public Item(DebugType type, bool enabled) : this(type, enabled, grey) { }
    }

    /// <summary>Off, only what is always shown gets through.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>A line that contains this is written whatever the lists say.</summary>
    public string Force { get; set; } = ">>>";

    /// <summary>When there are any, only lines that contain one of them. Empty entries don't count, here and below.</summary>
    public List<string> Filter { get; set; } = [];

    public List<string> Ignore { get; set; } = [];

    public bool HasFilter => Filter.Exists(entry => entry.Length > 0);

    public Color MainColor { get; set; } = new(0, 0.5f, 0.5f);

    public Color ContextColor { get; set; } = new(0.765f, 0.765f, 0.765f);

    public bool AlwaysShowWarnings { get; set; }

    public bool AlwaysShowErrors { get; set; } = true;

    /// <summary>Channels that aren't listed are off.</summary>
    public List<Item> Items { get; set; } = [];

    /// <summary>Settings without channels get all of them, switched off: errors are seen anyway.</summary>
    public static void FillInstance(QeltDebug settings)
    {
        if (settings.Items.Count == 0)
            settings.Items.AddRange(Enum.GetValues<DebugType>().Select(type => new Item(type, false, ColorOf(type))));
    }

    static Color ColorOf(DebugType type) => QeltCommon.DebugColors.GetValueOrDefault(type, grey);

    void Filtered(LogLevel level, DebugType type, IQeltView? view, string format, object?[] args)
    {
        var isForced = level switch
        {
            LogLevel.Error => AlwaysShowErrors,
            LogLevel.Warning => AlwaysShowWarnings,
            _ => false,
        };
        var item = Items.Find(item => item.Type == type);
        // Forced levels skip the main switch, the channel and, below, the word lists. The Force
        // mark is looked at later, so it doesn't open a channel that is off. Dropped lines are not
        // even formatted.
        if (!isForced && !(Enabled && item is { Enabled: true }))
            return;
        var text = GetStringFormat(format, args);
        var (channel, told) = ($"Qelt{type}: ".Color(MainColor), text.Color(item?.Color ?? grey));
        if (isForced || Passes($"{text}\n{view?.ID}"))
            Print(level, view is null ? channel + told : $"{channel} {told} {view.ID.Color(ContextColor)}", view);
    }

    /// <summary>
    /// The line is the text, a line break and the view's ID, so entries can name a view too. With
    /// "shop" in Filter and "tick" in Ignore, "shop open" passes, "shop tick" doesn't, and
    /// "&gt;&gt;&gt; tick" does. Case matters.
    /// </summary>
    bool Passes(string line)
    {
        return line.Contains(Force) || ((!HasFilter || Filter.Exists(IsThere)) && !Ignore.Exists(IsThere));

        // Every string contains the empty one: without the length check an empty Ignore entry
        // would silence all unmarked lines.
        bool IsThere(string entry) => entry.Length > 0 && line.Contains(entry);
    }

    void Print(LogLevel level, string line, IQeltView? view)
    {
        // The mark is for the filter, not the reader, so it is cut out wherever it stands.
        line = line.Replace(Force, "");
        if (level == LogLevel.Error)
            Engine.Log.Error(line, view);
        else if (level == LogLevel.Warning)
            Engine.Log.Warning(line, view);
        else
            Engine.Log.Info(line, view);
    }
}
