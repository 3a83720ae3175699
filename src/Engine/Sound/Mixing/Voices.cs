namespace Fairground.Engine;

/// <summary>All that can be heard at once, and their sum.</summary>
sealed class Voices
{
    const int Count = 64;

    /// <summary>Up to here the sum is passed on as it is; beyond, it is bent so that it never reaches full scale.</summary>
    const float Knee = 0.7f;

    volatile bool isResting;
    float level = 1;

    readonly Voice[] voices = [.. Enumerable.Range(0, Count).Select(_ => new Voice())];

    /// <summary>While the game stands still, all sounds do too.</summary>
    public bool IsResting { set => isResting = value; }

    /// <summary>Null when too much is heard already.</summary>
    public Voice? TryBegin(SoundClip clip, double seconds, bool loops, float left, float right, float pitch)
    {
        foreach (var voice in voices)
        {
            if (voice.TryBegin(clip, seconds, loops, left, right, pitch))
                return voice;
        }
        return null;
    }

    /// <summary>For whoever listens to some of them only.</summary>
    internal IReadOnlyList<Voice> All => voices;

    public void EndAll()
    {
        foreach (var voice in voices)
            voice.End();
    }

    /// <summary>The next samples, left and right in turn. Called by the device's thread only.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        if (isResting && level < Voice.Inaudible)
            return;
        foreach (var voice in voices)
            voice.AddTo(stereo);
        var wanted = isResting ? 0 : 1;
        for (var i = 0; i < stereo.Length; i += 2)
        {
            level += (wanted - level) * Voice.Haste;
            stereo[i] = Bend(stereo[i] * level);
            stereo[i + 1] = Bend(stereo[i + 1] * level);
        }
    }

    internal static float Bend(float sample)
    {
        var size = MathF.Abs(sample);
        return size <= Knee ? sample : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), sample);
    }
}
