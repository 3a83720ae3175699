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

    protected override void OnWake() => BackendSdk.Crowd = this;

    /// <summary>The same for whoever asks: only time changes them.</summary>
    /// <param name="part">Of the round that is over, from 0 to 1.</param>
    internal IEnumerable<TopEntry> EntriesOf(string top, long round, double part)
    {
        if (!Bests.TryGetValue(top, out var best))
            yield break;
        foreach (var name in Names)
        {
            var (skill, haste) = TalentOf($"{name}/{top}/{round}");
            var value = (long)(best * skill * skill * Math.Pow(part, 0.5 + haste / 2));
            yield return new($"crowd.{name}", name, 0, value, new Dictionary<string, long> { [top] = value });
        }
    }

    static (double Skill, double Haste) TalentOf(string text)
    {
        var mixed = AppCache.Mix(MemoryMarshal.AsBytes(text.AsSpan()));
        return ((mixed >> 40) / (double)(1 << 24), (mixed & 0xFFFF) / (double)0xFFFF);
    }
}
