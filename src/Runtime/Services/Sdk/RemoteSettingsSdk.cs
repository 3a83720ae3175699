using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// Stands in for the SDK of remote settings, which would replace this class. Each game's numbers lie in a file of its
/// name in the folder <c>settings</c> of the stand-in server: an object of keys and whole numbers.
/// </summary>
public static class RemoteSettingsSdk
{
    static readonly PerRun<Dictionary<string, object?>> settings = new(() => []);

    static readonly PerRun<ServerFolder> folder = new(() =>
        new(Platform.ServerFolder is { } all ? Path.Combine(all, "settings") : null));

    internal static ServerFolder Folder => folder.Value;

    /// <summary>New numbers have arrived, or the old ones are confirmed.</summary>
    public static readonly Signal Updated = new();

    /// <summary>Asks the server. Without an answer the numbers stay as they are.</summary>
    public static void ForceUpdate() => SdkHost.Later(() =>
    {
        if (Read() is not { } arrived)
            return;
        settings.Value = arrived;
        Updated.Raise();
    });

    public static int GetInt(string key, int defaultValue) =>
        settings.Value.GetValueOrDefault(key) is long value and >= int.MinValue and <= int.MaxValue ? (int)value : defaultValue;

    static Dictionary<string, object?>? Read()
    {
        try
        {
            return BackendSdk.IsOffline ? null : JsonHelper.FromJSON(Folder.Read(Edition.NameInPlay) ?? "{}");
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The remote settings can't be read: {e.Message}");
            return null;
        }
    }
}
