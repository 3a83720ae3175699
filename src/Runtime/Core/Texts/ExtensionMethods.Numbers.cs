using System.Globalization;
using System.Numerics;

namespace Fairground.Runtime;

// Amounts as players read them.
public static partial class ExtensionMethods
{
    const string Letters = "abcdefghijklmnopqrstuvwxyz";

    // Added to a number, it leaves all as they are but -0, which would be written with its sign.
    const double NoMinus = 0;

    /// <summary>
    /// Thousands are taken off, each with the next suffix, until the number has no more than that many digits:
    /// 1234567 is 1,234k with six of them and 1m with three. A filled text shows a decimal where one would fit.
    /// </summary>
    public static string ToFormatNumber<T>(this T amount, int digits = 6, bool fillWithZero = false) where T : INumber<T>
    {
        var number = Shown(double.CreateSaturating(amount));
        if (!double.IsFinite(number))
            return number.ToString(CultureInfo.InvariantCulture);
        var (value, thousands) = Shorten(number, Math.Pow(10, digits));
        var text = Group((long)value, ThousandsSeparator);
        if (fillWithZero && number > 999 && text.Length < digits)
            text += ".0";
        return text + ThousandsSuffix(thousands);
    }

    /// <summary>Always as many digits, cut and never rounded up from 1000 on: 12345 is 12.3k with three of them.</summary>
    public static string ToFormatNumberGrovil(this double number, int digits)
    {
        if (!double.IsFinite(number))
            return number.ToString(CultureInfo.InvariantCulture);
        number = Shown(number);
        var (value, thousands) = number < 1000 ? (Math.Round(number) + NoMinus, 0) : Shorten(number, 1000);
        var text = Cut(value, digits - ((long)value).ToString().Length).ToString(CultureInfo.InvariantCulture);
        return (number > 999 ? Fill(text, digits) : text) + ThousandsSuffix(thousands);
    }

    /// <summary>"2nd place", as one says it in the player's language.</summary>
    public static string ToPlace(this long place, string key = "label_place") =>
        string.Format(key.Translate(), place, EnglishEnding(place));

    static string EnglishEnding(long place) => place % 100 is 11 or 12 or 13 ? "th" : (place % 10) switch
    {
        1 => "st",
        2 => "nd",
        3 => "rd",
        _ => "th",
    };

    /// <summary>Every digit of the whole part, in groups.</summary>
    public static string ToFormatNumberSimple(this double number) => Group(Math.Truncate(Shown(number)) + NoMinus, ThousandsSeparator);

    public static string FormatNumber(this long value) => Group(value, " ");

    /// <summary>The power of ten in a number: 3 for 1000 to 9999.</summary>
    public static int GetPow(this double number) => (int)(float)Math.Log10(number);

    public static float Round(this float value, int power)
    {
        var scale = MathF.Pow(10, power);
        return MathF.Round(value * scale) / scale;
    }

    public static double Round(this double value, int power)
    {
        var scale = Math.Pow(10, power);
        return Math.Round(value * scale) / scale;
    }

    /// <summary>To the nearest multiple of 10, 100 and so on.</summary>
    public static int Round(this int value, int power)
    {
        var scale = Math.Pow(10, power);
        return (int)(Math.Round(value / scale) * scale);
    }

    // What sums of fractions come to is never exact: nobody should read 8 where he was promised 9.
    static double Shown(double number) => Math.Round(number, 3);

    // As in the language that the player has chosen, or as his device has it.
    static string ThousandsSeparator =>
        (BehaviourBase.Localizator?.CurrentLanguage ?? ExtensionsBase.DeviceLanguage) == SystemLanguage.English ? "," : " ";

    static (double Value, int Thousands) Shorten(double number, double limit)
    {
        var thousands = 0;
        for (; number >= limit; thousands++)
            number *= 0.001;
        return (number, thousands);
    }

    // k, m, b, t, aa, bb ... zz, then Aa, Ab ... Az, Ba and so on.
    static string ThousandsSuffix(int thousands) => thousands switch
    {
        0 => "",
        <= 4 => "kmbt"[thousands - 1].ToString(),
        <= 30 => new string(Letters[thousands - 5], 2),
        _ => $"{char.ToUpperInvariant(Letters[(thousands - 5) / 26 - 1])}{Letters[(thousands - 5) % 26]}",
    };

    static string Group<T>(T whole, string separator) where T : INumber<T> =>
        whole.ToString(whole < T.CreateChecked(1000) ? "F0" : "N0", CultureInfo.InvariantCulture).Replace(",", separator);

    // Rounding first, far behind the digits that count, keeps 1.15 from being cut to 1.14.
    static double Cut(double value, int decimals)
    {
        var scale = Math.Pow(10, Math.Abs(decimals));
        return decimals < 0
            ? Math.Truncate(value / scale) * scale
            : Math.Truncate(Math.Round(value * scale, 9)) / scale;
    }

    static string Fill(string text, int digits)
    {
        if (text.Contains('.'))
            return text.PadRight(digits + 1, '0');
        return text.Length < digits ? $"{text}.".PadRight(digits + 1, '0') : text;
    }
}
