using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// The letters of all weights on one sheet, so that bold and regular text is drawn together. Made when the font is
/// first used on a machine, and kept.
/// </summary>
sealed class FontSheet
{
    /// <summary>Change it with everything that changes the sheet or its measures.</summary>
    const string Stamp = "2";

    static readonly Lazy<FontSheet> shared = new(() => new FontSheet());

    [KeptBetweenRuns("The letters are the same in all games.")]
    static Task<ReadOnlyMemory<byte>>? drawing;

    readonly ushort[] glyphs = new ushort[FontCharacters.End];

    FontSheet()
    {
        var data = AppCache.Get("font.measures", Stamp, FontMaker.Measure).Span;
        Height = Font.Take<int>(ref data, 1)[0];
        Characters = Font.Take<char>(ref data, Font.Take<int>(ref data, 1)[0]);
        Fonts = [new Font(ref data, Characters.Length), new Font(ref data, Characters.Length)];
        for (var i = 0; i < Characters.Length; i++)
            glyphs[Characters[i]] = (ushort)i;
    }

    public static FontSheet Shared => shared.Value;

    public Font[] Fonts { get; }

    /// <summary>The character that each glyph stands for. The first stands for all that the font doesn't have.</summary>
    public char[] Characters { get; }

    /// <summary>In pixels.</summary>
    public int Height { get; }

    /// <summary>The size of a pixel, where the whole sheet is 1 wide and high.</summary>
    public Vector2 Pixel => new(1f / FontMaker.SheetWidth, 1f / Height);

    public int GlyphOf(char character) => character < glyphs.Length ? glyphs[character] : 0;

    /// <summary>Has the sheet drawn on another thread, before a window is there to show it.</summary>
    public static void Prepare() => drawing ??= Task.Run(() => Shared.Draw());

    /// <summary>The drawing; it is handed out once, for the graphics card keeps it.</summary>
    public static ReadOnlyMemory<byte> Take()
    {
        Prepare();
        var drawn = drawing!.GetAwaiter().GetResult();
        drawing = null;
        return drawn;
    }

    /// <summary>A byte for each pixel, the lowest row first.</summary>
    ReadOnlyMemory<byte> Draw() => AppCache.Get("font.sheet", Stamp, () => FontMaker.Draw(this));
}
