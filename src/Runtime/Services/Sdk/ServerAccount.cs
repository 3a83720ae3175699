using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>What the server knows of a player.</summary>
sealed class ServerAccount
{
    public required string PlayerId { get; init; }

    public string DisplayName { get; set; } = "";

    /// <summary>The texts that the game has left there, by its keys.</summary>
    public Dictionary<string, string> Data { get; private init; } = [];

    /// <summary>How often they were changed.</summary>
    public long Changes { get; set; }

    /// <summary>Scores by "name/version".</summary>
    public Dictionary<string, long> Statistics { get; private init; } = [];

    public Dictionary<string, long> StatisticsOf(long version) => Statistics
        .Where(entry => VersionOf(entry.Key) == version)
        .ToDictionary(entry => NameOf(entry.Key), entry => entry.Value);

    /// <summary>Of each score a few more stay than anybody asks for: one of them may come from a clock that was wrong.</summary>
    public void ForgetOldRounds()
    {
        const int kept = 5;
        var rounds = Statistics.Keys.GroupBy(NameOf);
        foreach (var old in rounds.SelectMany(static score => score.OrderByDescending(VersionOf).Skip(kept)).ToList())
            Statistics.Remove(old);
    }

    /// <summary>Null for what is no account's text.</summary>
    public static ServerAccount? Read(string? text)
    {
        if (text is null)
            return null;
        try
        {
            var stored = JsonHelper.FromJSON(text);
            return new ServerAccount
            {
                PlayerId = stored.Extract<string>("playerId") ?? "",
                DisplayName = stored.Extract<string>("displayName") ?? "",
                Data = Entries<string>(stored, "data"),
                Changes = stored.GetValueOrDefault("changes") as long? ?? 0,
                Statistics = Entries<long>(stored, "statistics"),
            };
        }
        catch (JsonException e)
        {
            Log.Error($"An account of the server can't be read and counts as new: {e.Message}");
            return null;
        }
    }

    public string Write() => JsonHelper.ToJSON(new()
    {
        ["playerId"] = PlayerId,
        ["displayName"] = DisplayName,
        ["data"] = Data.ToDictionary(entry => entry.Key, object? (entry) => entry.Value),
        ["changes"] = Changes,
        ["statistics"] = Statistics.ToDictionary(entry => entry.Key, object? (entry) => entry.Value),
    });

    static string NameOf(string key) => key[..Math.Max(0, key.LastIndexOf('/'))];

    static long VersionOf(string key) => long.TryParse(key.AsSpan(key.LastIndexOf('/') + 1), out var version) ? version : -1;

    static Dictionary<string, T> Entries<T>(Dictionary<string, object?> stored, string key) =>
        (stored.Extract<Dictionary<string, object?>>(key) ?? []).Where(entry => entry.Value is T)
            .ToDictionary(entry => entry.Key, entry => (T)entry.Value!);
}
