namespace Fairground.Engine;

/// <summary>Works a recipe out: every tone, then the room around them, then the common loudness.</summary>
static class Synth
{
    /// <summary>What sound devices run at today, so that nothing is converted on the way.</summary>
    public const int Rate = 48000;

    /// <summary>How strongly a wide tone differs between the ears.</summary>
    const float Apart = 0.3f;

    /// <summary>Left and right samples in turn, from -1 to 1.</summary>
    public static float[] Render(IReadOnlyList<Tone> tones, float seconds, in SoundSpace space)
    {
        var left = new float[Frames(seconds)];
        var right = new float[left.Length];
        for (var i = 0; i < tones.Count; i++)
            Add(tones[i], (uint)i + 1, left, right);
        if (space.Echo > 0)
            Echo.Add(space, left, right);
        if (space.Reverb > 0)
            new Reverb(space).Add(left, right);
        return Interleave(left, right);
    }

    public static int Frames(float seconds) => (int)MathF.Round(seconds * Rate);

    static void Add(Tone tone, uint seed, Span<float> left, Span<float> right)
    {
        var first = Frames(tone.At);
        var samples = new float[Math.Min(Frames(tone.Seconds + tone.Release), left.Length - first)];
        var (toLeft, toRight) = (tone.Volume * Math.Min(1, 1 - tone.Pan), tone.Volume * Math.Min(1, 1 + tone.Pan));
        new ToneSynth(tone, 0, seed).Fill(samples);
        Mix(samples, toLeft, left[first..]);
        Mix(samples, toRight, right[first..]);
        if (tone.Width == 0)
            return;
        // What one ear hears more of, the other hears less of: a single loudspeaker, which adds both, loses nothing.
        var apart = tone.Shape == Waveform.Noise ? 1 : Apart;
        new ToneSynth(tone, tone.Width, seed + 0x8000_0000, phase: 0.25f).Fill(samples);
        Mix(samples, toLeft * apart, left[first..]);
        Mix(samples, -toRight * apart, right[first..]);
    }

    static void Mix(ReadOnlySpan<float> samples, float volume, Span<float> target)
    {
        for (var i = 0; i < samples.Length; i++)
            target[i] += samples[i] * volume;
    }

    static float[] Interleave(float[] left, float[] right)
    {
        var both = new float[left.Length * 2];
        for (var i = 0; i < left.Length; i++)
            (both[2 * i], both[2 * i + 1]) = (left[i], right[i]);
        return both;
    }
}
