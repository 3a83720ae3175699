namespace Fairground.Engine;

/// <summary>A sound that was recorded somewhere else: stereo with 16 bits a sample, as often a second as all others.</summary>
public sealed class SoundRecording(string name, ReadOnlyMemory<byte> wav, Loud? loud = null)
    : SoundClip(name, loud ?? Loud.Full, default)
{
    public override float Length => (float)(wav.Length - WavFile.HeaderSize) / WavFile.BytesPerSecond;

    internal override bool IsLoop => false;

    internal override List<Tone> Compose() => [];

    internal override Samples Render() => Samples.Of(wav);
}
