namespace Fairground.Runtime;

// Leaderboards: where the player stands, and who is around him.
public sealed partial class BackendAPI
{
    /// <summary>Of the leaderboards in a whole profile.</summary>
    const string TopsKey = "tops";

    bool sheduled;

    /// <summary>How many players a leaderboard shows.</summary>
    public int TopResultsCount { get; set; } = 10;

    static DataTops? DataTops => ReferenceType.Tops.GetDatas<DataTops>();

    void GetTops()
    {
        foreach (var design in ReferenceType.Tops.GetRefs<ReferenceTops>()?.Records ?? [])
        {
            lastUpdates[design.Id] = Time.Now;
            GetTopRequest(design.Id);
        }
    }

    /// <summary>When a round is over, the next one has to be asked for before it counts anything. False while it goes on.</summary>
    internal bool AskForNextRound(DataTop top)
    {
        if (top.End <= 0 || top.Left > 0)
            return false;
        top.End = 0;
        GetTopRequest(top.ReferenceId);
        return true;
    }

    // Older copies don't tell what was gained before the present rounds: none of it counts there.
    static void CountFromHere()
    {
        foreach (var record in DataTops?.Items ?? [])
            ((DataTop)record).CountFrom(0);
    }

    void GetTopRequest(string name) => BackendSdk.GetTopAroundPlayer(
        name, TopResultsCount, version: null, answer => OnGetTopSuccess(name, answer), OnGetTopFailure);

    void OnGetTopSuccess(string name, TopAnswer answer)
    {
        if (DataTops?.GetItem<DataTop>(name) is not { } top)
            return;
        if (top.RewardedVersion == -1)
            top.RewardedVersion = answer.Version;
        if (top.RewardedVersion != answer.Version)
        {
            Log.Told("Next version of top!!!");
            BackendSdk.GetTopAroundPlayer(
                name, 1, top.RewardedVersion, last => OnGetTopSuccessLastVersion(top, last, answer.Version), OnGetTopFailure);
        }
        if (answer.NextReset is { } end)
            SetEnd(top, end);
        FillTop(top, answer.Entries);
    }

    // Only now is the round behind him: whoever was cut off from the server asks again.
    void OnGetTopSuccessLastVersion(DataTop top, TopAnswer last, long next)
    {
        if (top.RewardedVersion != last.Version)
            return;
        // Who took no part has no place.
        if (last.Entries.Find(entry => entry.PlayerId == backendPlayerId) is { } me)
        {
            Log.Told($"My position in last: {me.Position}");
            top.EndRound(last.Version, me.Position + 1);
        }
        top.BeginRound(next);
    }

    static void OnGetTopFailure(string error)
    {
        Log.Warning("Something went wrong with your GetLeaderboardRequest call.  :(");
        Tell(error);
    }

    // One reminder is enough: the first tournament that ends.
    void SetEnd(DataTop top, DateTime end)
    {
        top.End = ExtensionsBase.GetTimestamp(end);
        if (sheduled || top.Left <= 0)
            return;
        sheduled = true;
        StaticType.NotificationsEngine.Instance<INotifications>()?.Shedule("notifications_tournament",
            "notifications_tournament_title".Translate(), "notifications_tournament_text".Translate(), (int)(top.Left / 60));
    }

    void FillTop(DataTop top, List<TopEntry> entries)
    {
        var first = entries.Count > 0 ? entries.Min(entry => entry.Position) : 0;
        var isSplit = top.Reference?.SplitByPow ?? false;
        var members = entries.Select(entry => (Entry: entry, Score: ScoreOf(entry, top.ReferenceId, isSplit)))
            .OrderByDescending(member => member.Score)
            .Select(object? (member, index) => new Dictionary<string, object?>
            {
                ["id"] = $"{index}",
                ["nick"] = Clean(member.Entry.DisplayName),
                ["score"] = member.Score,
                ["isMe"] = member.Entry.PlayerId == backendPlayerId,
                ["referenceId"] = "members.usual",
                ["type"] = (long)ReferenceType.Members,
                ["place"] = (long)first + index,
                ["isDead"] = false,
            });
        top.Members.Load(new Dictionary<string, object?> { ["items"] = members.ToList() });
        top.Send();
    }

    static double ScoreOf(TopEntry entry, string topId, bool isSplit)
    {
        if (!isSplit)
            return entry.Value;
        return entry.Statistics.TryGetValue(topId + NumberSuffix, out var number)
            ? Math.Pow(10, entry.Value) * (number / 1000f)
            : 0;
    }

    // Names are other people's texts: no markup of theirs colours our screens, and none is longer than its place.
    static string Clean(string name)
    {
        const int longest = 24;
        var plain = string.Concat(name.Where(letter => !char.IsControl(letter) && letter is not ('<' or '>')));
        return plain.Length > longest ? plain[..longest] : plain;
    }
}
