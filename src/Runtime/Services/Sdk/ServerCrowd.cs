using System.Runtime.InteropServices;

namespace Fairground.Runtime;

/// <summary>
/// Further players for the stand-in server: on a machine where nobody else plays, a leaderboard would have nobody to beat.
/// They gain through the whole round, some more than others.
/// </summary>
public sealed class ServerCrowd : Component
{
    public string[] Names { get; set; } = [];

    /// <summary>By leaderboard, what the best of them has when a round ends. Others have no crowd.</summary>
    public Dictionary<string, long> Bests { get; } = [];

    /// <summary>
    /// The same for boards of idle games, as a power of ten: their players are apart by whole numbers of digits, so
    /// everybody has neighbours.
    /// </summary>
    public Dictionary<string, int> BestPowers { get; } = [];

    protected override void OnWake() => BackendSdk.Crowd = this;

    /// <summary>The same for whoever asks: only time changes them.</summary>
    /// <param name="part">Of the round that is over, from 0 to 1.</param>
    internal IEnumerable<TopEntry> EntriesOf(string top, long round, double part)
    {
        var isSplit = BestPowers.TryGetValue(top, out var power);
        if (!isSplit && !Bests.ContainsKey(top))
            yield break;
        foreach (var name in Names)
        {
            var (skill, haste) = TalentOf($"{name}/{top}/{round}");
            var gain = Math.Pow(part, 0.5 + haste / 2);
            var score = isSplit ? Math.Pow(10, power * skill) * gain : Bests[top] * skill * skill * gain;
            var statistics = BackendAPI.StatisticsOf(top, score, isSplit);
            yield return new($"crowd.{name}", name, 0, statistics[top], statistics);
        }
    }

    static (double Skill, double Haste) TalentOf(string text)
    {
        var mixed = AppCache.Mix(MemoryMarshal.AsBytes(text.AsSpan()));
        return ((mixed >> 40) / (double)(1 << 24), (mixed & 0xFFFF) / (double)0xFFFF);
    }
}
