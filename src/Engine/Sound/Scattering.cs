namespace Fairground.Engine;

/// <summary>Many small sounds of one kind: rain, gravel, sparks, shards, a crowd's claps.</summary>
public static class Scattering
{
    /// <summary>
    /// Strikes it so many times within the given seconds, unevenly as in nature: each up to so many semitones higher or
    /// lower, somewhere between the ears and louder or softer. With <paramref name="fading"/> the last are the softest.
    /// </summary>
    public static IEnumerable<Tone> Scatter(this Tone tone, int times, float seconds, float semitones = 3, bool fading = false)
    {
        for (var i = 0; i < times; i++)
        {
            var part = (i + Spread(i, 0.7548777f)) / times;
            var ratio = Notes.Ratio(semitones * (2 * Spread(i, 0.5698403f) - 1));
            yield return tone with
            {
                At = tone.At + part * seconds,
                Pitch = tone.Pitch * ratio,
                LowPass = tone.LowPass * ratio,
                HighPass = tone.HighPass * ratio,
                Pan = 1.6f * Spread(i, 0.8191725f) - 0.8f,
                Volume = tone.Volume * (0.3f + 0.7f * Spread(i, 0.6710436f)) * (fading ? (1 - part) * (1 - part) : 1),
            };
        }
    }

    /// <summary>The multiples of such a share fill the range from 0 to 1 evenly and never repeat.</summary>
    internal static float Spread(int i, float share) => (i + 1) * share % 1;
}
