namespace Fairground.Engine;

/// <summary>
/// The room that a sound is played in. Both strengths go from 0, none, to 1. An echo repeats after
/// <paramref name="EchoSeconds"/>, from ear to ear; the reverb dies away within <paramref name="ReverbSeconds"/>.
/// </summary>
public readonly record struct SoundSpace(
    float Reverb = 0, float ReverbSeconds = 1, float Echo = 0, float EchoSeconds = 0.25f)
{
    /// <summary>A furnished room: things sound near.</summary>
    public static SoundSpace Room => new(Reverb: 0.12f, ReverbSeconds: 0.5f);

    /// <summary>For great moments.</summary>
    public static SoundSpace Hall => new(Reverb: 0.25f, ReverbSeconds: 1.4f);

    /// <summary>Each repeat keeps this part of the one before.</summary>
    internal const float EchoKeeps = 0.45f;

    /// <summary>How long something can still be heard after the last tone.</summary>
    internal float Tail => Math.Max(Reverb > 0 ? ReverbSeconds : 0, Echo > 0 ? EchoSeconds * 7 : 0);
}
