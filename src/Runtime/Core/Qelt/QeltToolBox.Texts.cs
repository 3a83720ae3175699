/*
 * Turns numbers, lists and strings into text for display, logs and comparison. The methods keep no
 * state; ColorText does the most, walking its text once and wrapping numbers in colour tags.
 */
using System.Collections;
using System.Security.Cryptography;
using System.Text;

namespace Fairground.Runtime;

// Texts. Durations and counts are worded by ExtensionMethods.
public static partial class QeltToolBox
{
    /// <summary>1 234 567, or 1.2k and 2k when short.</summary>
    public static string CurrencyFormat(long value, bool _short = false)
    {
        if (!_short || value < 1000)
            return value.FormatNumber();
        // Whole hundreds, cut and not rounded: 1299 gives 12 and so 1.2k, 2050 gives 20 and so 2k.
        // There is no larger unit, so a million reads 1000k.
        var tenths = value / 100;
        return tenths % 10 == 0 ? $"{tenths / 10}k" : $"{tenths / 10}.{tenths % 10}k";
    }

    /// <summary>
    /// The fraction is dropped, and amounts beyond the range of long stop at its ends.
    /// </summary>
    public static string CurrencyFormat(decimal value, bool _short = false) => CurrencyFormat(long.CreateSaturating(value), _short);

    public static string ToDottedString(int value) => ((long)value).FormatNumber().Replace(' ', '.');

    /// <summary>An opening tag.</summary>
    public static string ColorToString(Color color) => $"<color={color.ToHex().ToLowerInvariant()}>";

    /// <summary>Colours every number, with its commas and points, and leaves tags alone.</summary>
    public static string ColorText(string text, Color color)
    {
        var colored = new StringBuilder();
        var tagDepth = 0;
        var isInNumber = false;
        foreach (var letter in text)
        {
            if (char.IsAsciiDigit(letter) && tagDepth == 0 && !isInNumber)
            {
                colored.Append(ColorToString(color));
                isInNumber = true;
            }
            else if (letter is '<' or '>')
            {
                // A number stays open across a tag, so 12<b>3</b> gets one colour around all of
                // it.
                tagDepth += letter == '<' ? 1 : -1;
            }
            else if (isInNumber && tagDepth == 0 && !char.IsAsciiDigit(letter) && letter is not (',' or '.'))
            {
                // Closed before the letter that ended the number is appended, which keeps that
                // letter uncoloured.
                colored.Append("</color>");
                isInNumber = false;
            }
            colored.Append(letter);
        }
        // A number at the very end has no later letter to close it.
        return colored.Append(isInNumber ? "</color>" : "").ToString();
    }

    public static string Colorize(string text, Color color) => ColorText(text, color);

    /// <summary>
    /// A list of 5 and null reads List(2): { 5 NULL}.
    /// </summary>
    public static string ToStringF(IList list) =>
        $"List({list.Count}): {{{string.Concat(list.Cast<object?>().Select(value => $" {value ?? "NULL"}"))}}}";

    public static string GetMD5Hash(string input) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(input)));
}
