namespace Fairground.Runtime;

/// <summary>
/// A log with channels. An authored one, loaded by <see cref="GetInstance"/>, says which channels and lines are
/// written and in what colours; without it everything is.
/// </summary>
public sealed partial class QeltDebug
{
    const int MostArguments = 10;

    static readonly PerRun<QeltDebug?> instance = new(() => null);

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
        LogText.TryFormat(format, args, out var text);
        Engine.Log.Info(beginning + text, view);
    }
}
