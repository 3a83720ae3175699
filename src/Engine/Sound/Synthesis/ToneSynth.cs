namespace Fairground.Engine;

/// <summary>Sounds one tone, sample by sample, as one ear hears it.</summary>
sealed class ToneSynth(Tone tone, float detune, uint seed, float phase = 0)
{
    /// <summary>Pitch, filters and volume are steered every third of a millisecond: no ear hears the steps.</summary>
    const int SteerEvery = 16;

    /// <summary>The exponent at which something has fallen to a thousandth: nobody hears it any more.</summary>
    const float Silence = 6.9f;

    const float VibratoHertz = 5.3f, TremoloHertz = 4.4f;

    readonly float ratio = Notes.Ratio(detune);
    readonly bool hasLowPass = tone.LowPass.Start > 0;
    readonly bool hasHighPass = tone.HighPass.Start > 0;
    Filter lowPass;
    Filter highPass;
    float phase = phase;
    float overtonePhase;
    float phaseStep;
    float bite;
    float volume;
    float volumeStep;
    uint noise = seed * 2654435761 | 1;

    public void Fill(Span<float> samples)
    {
        volume = VolumeAt(0);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % SteerEvery == 0)
                Steer(i);
            samples[i] = Filtered(Wave()) * volume;
            volume += volumeStep;
            phase = Turn(phase + phaseStep);
            overtonePhase = Turn(overtonePhase + phaseStep * tone.Overtone);
        }
    }

    void Steer(int sample)
    {
        var time = sample / (float)Synth.Rate;
        var part = time / (tone.Seconds + tone.Release);
        volumeStep = (VolumeAt(time + SteerEvery / (float)Synth.Rate) - volume) / SteerEvery;
        phaseStep = tone.Pitch.At(part) * ratio * Vibrato(time) / Synth.Rate;
        bite = tone.Bite / MathF.Tau * Fading(time * 2);
        if (hasLowPass)
            lowPass.Tune(tone.LowPass.At(part), tone.Resonance);
        if (hasHighPass)
            highPass.Tune(tone.HighPass.At(part), tone.Resonance);
    }

    float VolumeAt(float time)
    {
        var way = Smooth(time / tone.Attack) * Smooth(1 - (time - tone.Seconds) / tone.Release);
        // Two noises that fade into each other keep their loudness, not their volume.
        return Fading(time) * Tremolo(time) * (tone.Shape == Waveform.Noise ? MathF.Sqrt(way) : way);
    }

    float Fading(float time) => tone.Ring > 0 ? MathF.Exp(-Silence * time / tone.Ring) : 1;

    // A voice settles on its note before it trembles.
    float Vibrato(float time) => tone.Vibrato == 0
        ? 1
        : Notes.Ratio(tone.Vibrato * Smooth(time * 3) * MathF.Sin(MathF.Tau * VibratoHertz * time));

    float Tremolo(float time) =>
        tone.Tremolo == 0 ? 1 : 1 - tone.Tremolo * (0.5f - 0.5f * MathF.Cos(MathF.Tau * TremoloHertz * time));

    float Filtered(float sample)
    {
        if (hasLowPass)
            sample = lowPass.LowPass(sample);
        return hasHighPass ? highPass.HighPass(sample) : sample;
    }

    float Wave()
    {
        if (tone.Shape == Waveform.Noise)
            return Noise();
        var at = bite == 0 ? phase : Turn(phase + bite * MathF.Sin(MathF.Tau * overtonePhase));
        return tone.Shape switch
        {
            Waveform.Triangle => 1 - 4 * MathF.Abs(Turn(at + 0.25f) - 0.5f),
            Waveform.Square => Saw(at) - Saw(Turn(at + 0.5f)),
            Waveform.Saw => Saw(at),
            _ => MathF.Sin(MathF.Tau * at),
        };
    }

    // The jump is rounded off over two samples: sharp, it would mirror its highest overtones as a hiss.
    float Saw(float at)
    {
        var saw = 2 * at - 1;
        if (at < phaseStep)
            return saw + Square(1 - at / phaseStep);
        return at > 1 - phaseStep ? saw - Square(1 - (1 - at) / phaseStep) : saw;
    }

    float Noise()
    {
        noise ^= noise << 13;
        noise ^= noise >> 17;
        noise ^= noise << 5;
        return noise / (float)(uint.MaxValue / 2) - 1;
    }

    static float Square(float x) => x * x;

    static float Turn(float phase) => phase - MathF.Floor(phase);

    static float Smooth(float part)
    {
        // Without an attack or a release, 0 is divided by 0 at its very edge: that is silence too.
        part = part > 0 ? Math.Min(part, 1) : 0;
        return part * part * (3 - 2 * part);
    }
}
