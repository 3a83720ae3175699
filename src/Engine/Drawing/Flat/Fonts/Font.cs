using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

public enum FontWeight
{
    Regular,
    Bold,
}

/// <summary>The measures of one weight. All is there without a window, and pictures of the letters only with one.</summary>
sealed class Font
{
    readonly FontGlyph[] glyphs;
    readonly ushort[] leftClasses;
    readonly ushort[] rightClasses;
    readonly float[] steps;
    readonly int columns;

    public Font(ref ReadOnlySpan<byte> data, int glyphCount)
    {
        Ascent = Take<float>(ref data, 1)[0];
        Descent = Take<float>(ref data, 1)[0];
        glyphs = Take<FontGlyph>(ref data, glyphCount);
        leftClasses = Take<ushort>(ref data, glyphCount);
        rightClasses = Take<ushort>(ref data, glyphCount);
        columns = Take<int>(ref data, 1)[0];
        steps = Take<float>(ref data, Take<int>(ref data, 1)[0]);
    }

    public static Font Of(FontWeight weight) => FontSheet.Shared.Fonts[(int)weight];

    /// <summary>How far a line reaches above its base line, in parts of the text's size.</summary>
    public float Ascent { get; }

    /// <summary>How far it reaches below.</summary>
    public float Descent { get; }

    public float LineHeight => Ascent + Descent;

    public ref readonly FontGlyph this[int glyph] => ref glyphs[glyph];

    /// <summary>What two neighbours stand farther apart than usual.</summary>
    public float StepBetween(int left, int right) => steps[leftClasses[left] * columns + rightClasses[right]];

    internal static T[] Take<T>(ref ReadOnlySpan<byte> data, int count) where T : unmanaged
    {
        var bytes = data[..(count * Unsafe.SizeOf<T>())];
        data = data[bytes.Length..];
        return MemoryMarshal.Cast<byte, T>(bytes).ToArray();
    }
}
