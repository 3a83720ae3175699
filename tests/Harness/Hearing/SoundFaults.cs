/*
 * Measures a clip by its samples, which lie as left and right in turn, and yields a phrase for
 * each fault. A clip without tones ends the search at once; a tune is also judged by its notes.
 * Two of the checks imitate poor loudspeakers and compare the loudness that remains with that of
 * the clip itself, so their limits are differences in decibels.
 */
using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>What can be known of a sound without hearing it.</summary>
public static class SoundFaults
{
    /// <summary>What a thing that was made with care never reaches, from 0 to 1.</summary>
    const float HighestPeak = 0.9f;

    /// <summary>
    /// Of full scale: about 33 steps of a 16-bit sample.
    /// </summary>
    const float AudibleJump = 0.001f;
    const float AudibleOffset = 0.005f;

    /// <summary>In decibels. All recipes are brought to -13.5, unless their peaks are in the way.</summary>
    const float LeastLoudness = -16;
    const float LostOnOneLoudspeaker = 4;
    const float LostOnAPhone = 10;

    const float LowestHertzOfPhones = 400;

    public static IEnumerable<string> Of(SoundClip clip)
    {
        if (clip.Compose().Count == 0)
        {
            yield return "has no tones";
            yield break;
        }
        foreach (var fault in clip is Tune tune ? TuneFaults.Of(tune) : [])
            yield return fault;
        var samples = Samples.Of(clip);
        var heard = Array.ConvertAll(samples.Data.ToArray(), sample => sample / 32768f);
        var loudness = Decibels(heard);
        if (heard.Max(MathF.Abs) > HighestPeak)
            yield return "is distorted: its peaks are cut off";
        if (MathF.Abs(heard.Average()) > AudibleOffset)
            yield return "lies beside the middle: it thumps when it stops";
        // One left-right pair at each end. A loop is measured at its seam instead.
        if (!clip.IsLoop && heard[..2].Concat(heard[^2..]).Max(MathF.Abs) > AudibleJump)
            yield return "begins or ends with a click";
        // The jump back may be as steep as the steepest step inside the clip, which hides it.
        if (clip.IsLoop && Seam(heard, samples.LoopStart) > Steepest(heard))
            yield return "clicks where it begins again";
        if (loudness < LeastLoudness)
            yield return $"is too spiky to be as loud as others ({loudness:0} dB)";
        if (Decibels(OnOneLoudspeaker(heard)) < loudness - LostOnOneLoudspeaker)
            yield return "vanishes on a single loudspeaker, where left and right take each other away";
        if (Decibels(OnAPhone(heard)) < loudness - LostOnAPhone)
            yield return "vanishes on a phone, which plays nothing below 400 hertz";
    }

    public static float Decibels(float[] stereo) => 10 * MathF.Log10(Loudness.Loudest(stereo));

    /// <summary>
    /// The loop start counts pairs: 100 means left at 200 and right at 201.
    /// </summary>
    static float Seam(float[] stereo, int loopStart) =>
        Math.Max(MathF.Abs(stereo[^2] - stereo[2 * loopStart]), MathF.Abs(stereo[^1] - stereo[2 * loopStart + 1]));

    /// <summary>
    /// Skipping two compares each sample with the next of its own side.
    /// </summary>
    static float Steepest(float[] stereo) => stereo.Zip(stereo.Skip(2), (a, b) => MathF.Abs(a - b)).Max();

    /// <summary>
    /// Both places of a pair get its mean: 4 and 5 each average samples 4 and 5. The length must be
    /// even.
    /// </summary>
    public static float[] OnOneLoudspeaker(float[] stereo) => [.. stereo.Select((_, i) => (stereo[i & ~1] + stereo[i | 1]) / 2)];

    public static float[] OnAPhone(float[] stereo)
    {
        Filter left = default, right = default;
        left.Tune(LowestHertzOfPhones, 0.7f);
        right.Tune(LowestHertzOfPhones, 0.7f);
        return [.. stereo.Select((sample, i) => i % 2 == 0 ? left.HighPass(sample) : right.HighPass(sample))];
    }
}
