namespace Fairground.Runtime;

/// <summary>A player on a leaderboard, his place counted from 0.</summary>
/// <param name="Statistics">All that the server counts of him in that round.</param>
public sealed record TopEntry(
    string PlayerId, string DisplayName, int Position, long Value, IReadOnlyDictionary<string, long> Statistics);

public sealed record TopAnswer(List<TopEntry> Entries, long Version, DateTime? NextReset);

// Leaderboards: each statistic of the accounts is one. They begin anew every week, and the last round can still be read.
public static partial class BackendSdk
{
    const int DaysOfRound = 7;

    /// <summary>A Monday.</summary>
    static readonly DateTime firstRound = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    static long Version => (long)((Time.Utc - firstRound).TotalDays / DaysOfRound);

    /// <summary>The new values take the place of the old.</summary>
    public static void UpdateStatistics(
        IReadOnlyDictionary<string, long> values, Action onSuccess, Action<string> onFailure) => Answer(() =>
    {
        var me = Me;
        me.ForgetStatisticsBefore(Version - 1);
        foreach (var (name, value) in values)
            me.Statistics[$"{name}/{Version}"] = value;
        Keep(me);
        return true;
    }, done => onSuccess(), onFailure);

    /// <summary>The player himself and those nearest to him, in this round unless another is named.</summary>
    public static void GetTopAroundPlayer(
        string name, int count, long? version, Action<TopAnswer> onSuccess, Action<string> onFailure) => Answer(() =>
    {
        var round = version ?? Version;
        var me = Me.PlayerId;
        var all = EntriesOf(name, round);
        var mine = Math.Max(0, all.FindIndex(entry => entry.PlayerId == me));
        var first = Math.Clamp(mine - count / 2, 0, Math.Max(0, all.Count - count));
        return new TopAnswer([.. all.Skip(first).Take(count)], round, firstRound.AddDays((round + 1) * DaysOfRound));
    }, onSuccess, onFailure);

    static List<TopEntry> EntriesOf(string name, long version) =>
    [
        .. Folder.All.Select(ServerAccount.Read).OfType<ServerAccount>()
            .Select(account => (account, Scores: account.StatisticsOf(version)))
            .Where(player => player.Scores.ContainsKey(name))
            .OrderByDescending(player => player.Scores[name])
            .Select((player, position) => new TopEntry(
                player.account.PlayerId, player.account.DisplayName, position, player.Scores[name], player.Scores)),
    ];
}
