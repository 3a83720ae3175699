using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// A sound as it is heard: left and right in turn, 16 bits each. A loop goes on at <see cref="LoopStart"/>,
/// which is like the beginning but with the end still ringing.
/// </summary>
sealed class Samples
{
    readonly ReadOnlyMemory<byte> file;

    Samples(ReadOnlyMemory<byte> file, int loopFrames)
    {
        this.file = file;
        Frames = Data.Length / 2;
        LoopStart = loopFrames > 0 ? Frames - loopFrames : 0;
    }

    public ReadOnlySpan<short> Data => MemoryMarshal.Cast<byte, short>(file.Span[WavFile.HeaderSize..]);

    public int Frames { get; }

    public int LoopStart { get; }

    /// <summary>From the cache, else worked out now. Takes its time: call it on another thread.</summary>
    public static Samples Of(SoundClip clip)
    {
        var tones = clip.Compose();
        // A change of the synthesiser makes every sound anew, one of a recipe only its own.
        var stamp = $"{typeof(Synth).Module.ModuleVersionId} {clip.Space} {string.Join('\n', tones)}";
        var file = AppCache.Get($"sounds/{clip.Name}.wav", stamp, () => WavFile.Write(Render(clip, tones)));
        return new Samples(file, LoopFrames(clip));
    }

    public static Samples Of(ReadOnlyMemory<byte> recording) => WavFile.IsOurs(recording.Span)
        ? new Samples(recording, loopFrames: 0)
        : throw new InvalidDataException($"A recording must be stereo with 16 bits a sample, {Synth.Rate} of them a second.");

    static float[] Render(SoundClip clip, List<Tone> tones)
    {
        var end = Math.Max(clip.Length, tones.Max(tone => tone.End) + clip.Space.Tail);
        var stereo = Synth.Render(tones, end, clip.Space);
        if (clip.IsLoop)
            Overlap(stereo, LoopFrames(clip) * 2);
        Loudness.Level(stereo);
        return stereo;
    }

    static int LoopFrames(SoundClip clip) => clip.IsLoop ? Synth.Frames(clip.Length) : 0;

    // Each round is heard over the echoes of those before it, as if it had been played again and again.
    static void Overlap(Span<float> stereo, int loop)
    {
        for (var i = loop; i < stereo.Length; i++)
            stereo[i] += stereo[i - loop];
    }
}
