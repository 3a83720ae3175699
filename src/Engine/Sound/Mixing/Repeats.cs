namespace Fairground.Engine;

/// <summary>Keeps the plays of one sound apart: no two at nearly the same moment, and no two alike in a row.</summary>
sealed class Repeats
{
    /// <summary>Its multiples fill a range evenly, and neighbours always lie far from each other.</summary>
    const float GoldenSection = 0.618034f;

    readonly Dictionary<SoundClip, (double At, int Times)> plays = [];

    public bool ComesTooSoon(SoundClip clip) =>
        plays.TryGetValue(clip, out var last) && Audio.Now - last.At < clip.Loud.Rest;

    /// <summary>What the pitch of this play is multiplied by.</summary>
    public float Begin(SoundClip clip)
    {
        var times = plays.GetValueOrDefault(clip).Times;
        plays[clip] = (Audio.Now, times + 1);
        return clip.Loud.Variety == 0 ? 1 : Notes.Ratio(clip.Loud.Variety * (2 * (times * GoldenSection % 1) - 1));
    }

    /// <summary>It was cut off: the next one, however soon, takes its place.</summary>
    public void End(SoundClip clip)
    {
        if (plays.TryGetValue(clip, out var last))
            plays[clip] = last with { At = double.NegativeInfinity };
    }
}
