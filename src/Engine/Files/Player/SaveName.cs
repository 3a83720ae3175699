using System.Globalization;

namespace Fairground.Engine;

/// <summary>What the folders of saves are called, each with a number: the higher, the newer.</summary>
static class SaveName
{
    public const string Save = "save ";

    public const string Damaged = "damaged ";

    /// <summary>Not a folder but a file that stands beside the save of that number, as the next one.</summary>
    public const string LeftOut = "left out ";

    public const string Refused = "refused ";

    /// <summary>More make no number of ours.</summary>
    const int MostDigits = 15;

    static readonly string[] kinds = [Save, Damaged, LeftOut, Refused];

    public static bool IsOwn(string name) => Array.Exists(kinds, kind => name.StartsWith(kind, StringComparison.Ordinal));

    /// <summary>Of whatever kind; 0 when it is none.</summary>
    public static long NumberOf(string name) => kinds.Sum(kind => NumberOf(name, kind));

    /// <summary>0 when it is no such name.</summary>
    public static long NumberOf(string name, string kind) =>
        name.StartsWith(kind, StringComparison.Ordinal) && name.Length <= kind.Length + MostDigits
        && long.TryParse(name.AsSpan(kind.Length), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
