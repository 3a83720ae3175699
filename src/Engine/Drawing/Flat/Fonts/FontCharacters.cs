namespace Fairground.Engine;

/// <summary>What can be written: the languages of Europe, and the signs that games need.</summary>
static class FontCharacters
{
    const string Signs = "–—‘’‚“”„†•…‰‹›⁄€₴₺₽№™←↑→↓−∞≈≠≤≥●★✓";

    /// <summary>Beyond the last of them.</summary>
    public const int End = 0x2714;

    public static IEnumerable<char> All =>
    [
        .. Between(' ', '~'),
        .. Between('\u00A0', '\u017F'), // Latin with its accents
        .. "ȘșȚțẞ",
        .. Between('\u0386', '\u03CE'), // Greek
        .. Between('\u0400', '\u045F'), // Cyrillic, with the letters of Ukrainian and Kazakh that follow
        .. "ҐґҒғҚқҢңҮүҰұҺһӘәӨө",
        .. Signs,
    ];

    static IEnumerable<char> Between(char first, char last) =>
        Enumerable.Range(first, last - first + 1).Select(character => (char)character);
}
