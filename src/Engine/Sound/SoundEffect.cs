namespace Fairground.Engine;

/// <summary>
/// A short sound, written as the tones it is made of. With <paramref name="loopSeconds"/> it goes on for ever:
/// what still rings at the loop's end is heard over its beginning.
/// </summary>
public sealed class SoundEffect(string name, Loud? loud = null, SoundSpace space = default, float loopSeconds = 0)
    : SoundClip(name, loud ?? Loud.Full, space)
{
    readonly List<Tone> tones = [];
    float end;

    public override float Length => IsLoop ? loopSeconds : end + Space.Tail;

    internal override bool IsLoop => loopSeconds > 0;

    public void Add(Tone tone)
    {
        tones.Add(tone);
        end = Math.Max(end, tone.End);
    }

    public void Add(IEnumerable<Tone> several)
    {
        foreach (var tone in several)
            Add(tone);
    }

    internal override List<Tone> Compose() => tones;
}
