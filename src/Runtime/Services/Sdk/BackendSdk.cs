using System.Runtime.InteropServices;

namespace Fairground.Runtime;

/// <summary>A player on a leaderboard, his place counted from 0.</summary>
/// <param name="Statistics">All that the server counts of him in that round.</param>
public sealed record TopEntry(
    string PlayerId, string DisplayName, int Position, long Value, IReadOnlyDictionary<string, long> Statistics);

public sealed record TopAnswer(List<TopEntry> Entries, long Version, DateTime? NextReset);

/// <summary>How a device signs in: each kind has accounts of its own.</summary>
public enum LoginKind
{
    Custom,
    Android,
    IOS,
}

public sealed record LoginAnswer(string PlayerId, bool IsNew);

/// <summary>
/// Stands in for the SDK of a server with accounts, which would replace this class. The accounts lie in a folder. A request
/// is there at once, so that it counts although the game ends; its answer comes later, by one of the two callbacks.
/// </summary>
public static class BackendSdk
{
    const string NoConnection = "There is no connection to the server.";

    const int DaysOfWeek = 7;

    /// <summary>A Monday.</summary>
    static readonly DateTime firstRound = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    sealed class State
    {
        public ServerFolder? Folder;
        public ServerAccount? Me;
        public long KnownChanges;
        public string Device = "";
        public bool IsOffline;
        public float Seconds = SdkHost.UsualSeconds;
        public ServerCrowd? Crowd;
        public ServerRounds? Rounds;
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>Every request fails.</summary>
    public static bool IsOffline { get => state.Value.IsOffline; set => state.Value.IsOffline = value; }

    /// <summary>How long each answer takes.</summary>
    public static float AnswerSeconds { get => state.Value.Seconds; set => state.Value.Seconds = value; }

    /// <summary>Null for leaderboards of those alone who play on this machine.</summary>
    internal static ServerCrowd? Crowd { get => state.Value.Crowd; set => state.Value.Crowd = value; }

    /// <summary>Null where all leaderboards go by weeks.</summary>
    internal static ServerRounds? Rounds { get => state.Value.Rounds; set => state.Value.Rounds = value; }

    /// <summary>Where the accounts are. A test hands it to its next run, as the server would outlast it.</summary>
    internal static ServerFolder Folder
    {
        get => state.Value.Folder ??= ServerFolder.Of("accounts");
        set => state.Value.Folder = value;
    }

    /// <summary>Makes an account for a device that has none.</summary>
    public static void Login(
        LoginKind kind, string device, Action<LoginAnswer> onSuccess, Action<string> onFailure) => Answer(() =>
    {
        var name = $"{kind}{device}";
        var known = ServerAccount.Read(Folder.Read(name));
        var me = known ?? new ServerAccount { PlayerId = $"{AppCache.Mix(MemoryMarshal.AsBytes(name.AsSpan())):X16}" };
        (state.Value.Device, state.Value.Me) = (name, me);
        Keep(me);
        return new LoginAnswer(me.PlayerId, IsNew: known is null);
    }, onSuccess, onFailure);

    public static void GetDisplayName(Action<string> onSuccess, Action<string> onFailure) =>
        Answer(() => Me.DisplayName, onSuccess, onFailure);

    /// <summary>Answers the name as the server has it from now on.</summary>
    public static void SetDisplayName(string name, Action<string> onSuccess, Action<string> onFailure) => Answer(() =>
    {
        var me = Me;
        me.DisplayName = name.Trim();
        Keep(me);
        return me.DisplayName;
    }, onSuccess, onFailure);

    /// <summary>Keys that the account has nothing for are left out.</summary>
    public static void GetUserData(
        IReadOnlyCollection<string> keys, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<string> onFailure) =>
        Answer(() =>
        {
            var me = Me;
            state.Value.KnownChanges = me.Changes;
            return me.Data.Where(entry => keys.Contains(entry.Key)).ToDictionary();
        }, onSuccess, onFailure);

    /// <summary>Other keys stay as they are.</summary>
    /// <param name="onOvertaken">
    /// Nothing was changed, as another device has done so since this one has read the data. Without it that doesn't matter.
    /// </param>
    public static void UpdateUserData(
        IReadOnlyDictionary<string, string> data, Action onSuccess, Action<string> onFailure, Action? onOvertaken = null) => Answer(() =>
    {
        var me = Me;
        if (onOvertaken is not null && me.Changes != state.Value.KnownChanges)
            return onOvertaken;
        foreach (var (key, text) in data)
            me.Data[key] = text;
        state.Value.KnownChanges = ++me.Changes;
        Keep(me);
        return onSuccess;
    }, answer => answer(), onFailure);

    /// <summary>As it is now: another game of this machine may have changed it.</summary>
    static ServerAccount Me =>
        ServerAccount.Read(Folder.Read(state.Value.Device)) ?? state.Value.Me ?? throw new IOException("Nobody is logged in.");

    static void Keep(ServerAccount account) => Folder.Write(state.Value.Device, account.Write());

    static void Answer<T>(Func<T> answer, Action<T> onSuccess, Action<string> onFailure)
    {
        try
        {
            var found = IsOffline ? throw new IOException(NoConnection) : answer();
            SdkHost.Later(() => onSuccess(found), AnswerSeconds);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SdkHost.Later(() => onFailure(e.Message), AnswerSeconds);
        }
    }

    // Leaderboards: each statistic of the accounts is one. They begin anew every week or every day, and former rounds can still be read.

    static bool IsDaily(string name) => Rounds?.Daily.Contains(name) == true;

    /// <summary>How many of them are over, with the part of the present one.</summary>
    static double RoundsOf(string name) =>
        IsDaily(name) ? (Time.Utc.ToLocalTime() - firstRound).TotalDays : (Time.Utc - firstRound).TotalDays / DaysOfWeek;

    static long VersionOf(string name) => (long)RoundsOf(name);

    static DateTime EndOf(string name, long round) => IsDaily(name)
        ? DateTime.SpecifyKind(firstRound.AddDays(round + 1), DateTimeKind.Local).ToUniversalTime()
        : firstRound.AddDays((round + 1) * DaysOfWeek);

    /// <summary>The new values take the place of the old.</summary>
    public static void UpdateStatistics(
        IReadOnlyDictionary<string, long> values, Action onSuccess, Action<string> onFailure) => Answer(() =>
    {
        var me = Me;
        me.ForgetOldRounds();
        foreach (var (name, value) in values)
            me.Statistics[$"{name}/{VersionOf(name)}"] = value;
        Keep(me);
        return true;
    }, done => onSuccess(), onFailure);

    /// <summary>The player himself and those nearest to him, in this round unless another is named.</summary>
    public static void GetTopAroundPlayer(
        string name, int count, long? version, Action<TopAnswer> onSuccess, Action<string> onFailure) => Answer(() =>
    {
        var present = VersionOf(name);
        var round = version ?? present;
        var me = Me;
        var all = EntriesOf(name, round);
        // Among others, who has done nothing yet sees how far he has to go.
        if (version is null && all.Count > 0 && !all.Exists(entry => entry.PlayerId == me.PlayerId))
            all.Add(new(me.PlayerId, me.DisplayName, all.Count, 0, new Dictionary<string, long>()));
        var mine = Math.Max(0, all.FindIndex(entry => entry.PlayerId == me.PlayerId));
        var first = Math.Clamp(mine - count / 2, 0, Math.Max(0, all.Count - count));
        return new TopAnswer([.. all.Skip(first).Take(count)], round, round <= present ? EndOf(name, round) : null);
    }, onSuccess, onFailure);

    static List<TopEntry> EntriesOf(string name, long version) =>
    [
        .. Folder.All.Select(ServerAccount.Read).OfType<ServerAccount>()
            .Select(account => (account, Scores: account.StatisticsOf(version)))
            .Where(player => player.Scores.ContainsKey(name))
            .Select(player => new TopEntry(player.account.PlayerId, player.account.DisplayName, 0, player.Scores[name], player.Scores))
            .Concat(Crowd?.EntriesOf(name, version, Math.Clamp(RoundsOf(name) - version, 0, 1)) ?? [])
            .OrderByDescending(player => player.Value)
            .ThenByDescending(player => player.Statistics.GetValueOrDefault(name + BackendAPI.NumberSuffix))
            .Select((player, position) => player with { Position = position }),
    ];
}
