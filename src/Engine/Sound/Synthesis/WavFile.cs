/*
 * Builds a whole sound file in memory, header first, and tells whether a given file has the same
 * form. Both ways go through WriteHeader, so a change there also changes which recordings are
 * accepted. HeaderSize must stay the number of bytes it writes, as samples begin right behind
 * them.
 */
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>The plainest file that every sound program opens: stereo with 16 bits a sample.</summary>
static class WavFile
{
    public const int HeaderSize = 44;
    const int FrameSize = 4;

    public static float BytesPerSecond => Synth.Rate * FrameSize;

    public static byte[] Write(ReadOnlySpan<float> stereo)
    {
        var file = new byte[HeaderSize + stereo.Length * sizeof(short)];
        WriteHeader(file);
        var samples = MemoryMarshal.Cast<byte, short>(file.AsSpan(HeaderSize));
        // Clamping comes before the cast, so that loud samples stay at the limit: 1.5 becomes
        // 32767, -1.5 becomes -32767.
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (short)MathF.Round(Math.Clamp(stereo[i], -1, 1) * short.MaxValue);
        return file;
    }

    /// <summary>Whether a file's header is the one that this class writes.</summary>
    public static bool IsOurs(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderSize)
            return false;
        // As long as the file, because the header's two sizes come from the array's length: 1044
        // bytes give 1036 and 1000.
        var header = new byte[file.Length];
        WriteHeader(header);
        return file[..HeaderSize].SequenceEqual(header.AsSpan(0, HeaderSize));
    }

    static void WriteHeader(byte[] file)
    {
        using var writer = new BinaryWriter(new MemoryStream(file));
        writer.Write("RIFF"u8);
        writer.Write(file.Length - 8);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Synth.Rate);
        writer.Write(Synth.Rate * FrameSize);
        writer.Write((short)FrameSize);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(file.Length - HeaderSize);
    }
}
