namespace Fairground.Runtime;

// The player's scores on their way to the leaderboards.
public sealed partial class BackendAPI
{
    /// <summary>Part of the name that players have before they choose one.</summary>
    const string Unnamed = "Player_";

    /// <summary>Of the statistic with a score's first digits, where the board's own holds the power of ten.</summary>
    internal const string NumberSuffix = "_number";

    /// <summary>By leaderboard, in game time. It has none before the login.</summary>
    readonly Dictionary<string, double> lastUpdates = [];

    /// <summary>The least seconds between two scores for one leaderboard.</summary>
    public float Timer { get; set; } = 120;

    /// <summary>Read a leaderboard again right after a score was sent there.</summary>
    public bool RequestLeaderBoardsAfterSend { get; set; }

    /// <summary>The player hasn't chosen a name yet: nobody else is told of him. In some games nobody has one.</summary>
    public static bool IsUnnamed => ReferenceType.Strings.GetData<DataString>(CommonRecords.Login)?.Value.Contains(Unnamed) != false;

    /// <summary>
    /// Of a player without a name, too soon after the last, or while he may still give up this game for another device's, it is
    /// dropped: false.
    /// </summary>
    public bool SendScoreToTop(string topId, double value, bool splitByPow)
    {
        if (!isAttached || dataLogin is null || IsUnnamed)
            return false;
        if (!lastUpdates.TryGetValue(topId, out var last) || Time.Now - last < Timer)
            return false;
        lastUpdates[topId] = Time.Now;
        var scores = StatisticsOf(topId, value, splitByPow);
        var number = $"{scores.GetValueOrDefault(topId + NumberSuffix, 1)}";
        Log.Told($"Send top: {topId.Color("green")}, value: {number.Color("cyan")} in pow {scores[topId]}");
        BackendSdk.UpdateStatistics(scores, ReadChangingTops, Tell);
        if (RequestLeaderBoardsAfterSend)
            GetTopRequest(topId);
        return true;
    }

    /// <summary>A score as the server keeps it.</summary>
    internal static Dictionary<string, long> StatisticsOf(string topId, double value, bool splitByPow)
    {
        var (pow, number) = Split(value, splitByPow);
        var scores = new Dictionary<string, long> { [topId] = pow };
        if (splitByPow)
            scores[topId + NumberSuffix] = number;
        return scores;
    }

    /// <summary>The power of ten and the first four digits, or the value itself. Nothing has no power: it counts as 0.</summary>
    static (long Pow, long Number) Split(double value, bool splitByPow)
    {
        value = value.Finite();
        if (!splitByPow)
            return ((long)value, 1);
        if (value <= 0)
            return (0, 0);
        var pow = (long)(float)Math.Log10(value);
        return (pow, (long)(value / Math.Pow(10, pow) * 1000));
    }

    void ReadChangingTops()
    {
        foreach (var design in ReferenceType.Tops.GetRefs<ReferenceTops>()?.Records ?? [])
        {
            if (design.UpdateOnChange)
                GetTopRequest(design.Id);
        }
    }
}
