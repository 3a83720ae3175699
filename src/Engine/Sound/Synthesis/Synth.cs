namespace Fairground.Engine;

/// <summary>Works a recipe out: every tone, then the room around them, then the common loudness.</summary>
static class Synth
{
    /// <summary>What sound devices run at today, so that nothing is converted on the way.</summary>
    public const int Rate = 48000;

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
        var ear = new float[Math.Min(Frames(tone.Seconds + tone.Release), left.Length - first)];
        new ToneSynth(tone, -tone.Width / 2, seed).Fill(ear);
        Mix(ear, tone.Volume * Math.Min(1, 1 - tone.Pan), left[first..]);
        if (tone.Width != 0)
            new ToneSynth(tone, tone.Width / 2, seed + 0x8000_0000).Fill(ear);
        Mix(ear, tone.Volume * Math.Min(1, 1 + tone.Pan), right[first..]);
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
