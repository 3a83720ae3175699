using System.Numerics;

namespace Fairground.Runtime;

// Durations are whole seconds; whatever is given is cut to them. A timer that has run out shows 0.
public static partial class ExtensionMethods
{
    const int Minute = 60;
    const int Hour = 60 * Minute;
    const int Day = 24 * Hour;

    /// <summary>00:59, 12:30 or 25:00:00.</summary>
    public static string ToTime<T>(this T seconds) where T : INumber<T>
    {
        var left = Seconds(seconds);
        var hours = left >= Hour ? $"{Pad(left / Hour)}:" : "";
        return $"{hours}{Pad(left % Hour / Minute)}:{Pad(left % Minute)}";
    }

    /// <summary>The two largest units with their translated names.</summary>
    public static string ToTimeFull<T>(this T seconds) where T : INumber<T>
    {
        var left = Seconds(seconds);
        return left >= Hour
            ? ToMinutesFull(left)
            : $"{ToMinutesFull(left)} {Pad(left % Minute)}{Translate("label_seconds")}";
    }

    /// <summary>The same, with nothing smaller than minutes.</summary>
    public static string ToMinutesFull<T>(this T seconds) where T : INumber<T>
    {
        var left = Seconds(seconds);
        var hours = left % Day / Hour;
        var minutes = left % Hour / Minute;
        if (left >= Day)
            return $"{left / Day}{Translate("label_days")} {hours}{Translate("label_hours")}";
        return hours == 0
            ? minutes + Translate("label_minutes")
            : $"{hours}{Translate("label_hours")} {Pad(minutes)}{Translate("label_minutes")}";
    }

    public static string GetTimeString(this DateTime date) => $"{date:HH:mm:ss}";

    /// <summary>
    /// A duration in words, with that many units from the largest that it has. Zeros before it are left out
    /// unless they are asked for.
    /// </summary>
    public static string GetTimeString<T>(this T value, int periodsCount = 4, bool shortening = false,
        bool showZeros = false, bool alwaysTwoDigits = true, bool dots = false, bool secondsOnly = false,
        bool spaceAfterNumber = false) where T : INumber<T>
    {
        var seconds = int.CreateSaturating(value);
        if (seconds < 0)
            return "<0";
        var time = secondsOnly ? new Units(0, 0, 0, seconds) : new Units(seconds);
        return Join(time, periodsCount, showZeros, alwaysTwoDigits,
            [Word(time.Days, "days"), Word(time.Hours, "hours"), Word(time.Minutes, "minutes"), Word(time.Seconds, "seconds")],
            " ");

        string Word(int count, string key)
        {
            var word = GetLocatizedInclination(count, key);
            if (shortening && word.Length > 0)
                word = word[..1] + (dots ? "." : "");
            return spaceAfterNumber ? " " + word : word;
        }
    }

    /// <summary>The same in digits, with colons between them.</summary>
    public static string GetDigitTimeString<T>(this T value, int periodsCount = 4, bool showZeros = false,
        bool alwaysTwoDigits = true) where T : INumber<T>
    {
        var seconds = int.CreateSaturating(value);
        return seconds < 0
            ? "<0"
            : Join(new Units(seconds), periodsCount, showZeros, alwaysTwoDigits, [":", ":", ":", ""], "");
    }

    /// <summary>The word for that many of something: one, two to four and more have their own.</summary>
    public static string GetLocatizedInclination(int value, string key, bool withNumber = false)
    {
        var form = Math.Abs(value % 10) switch
        {
            _ when value is >= 11 and <= 14 => 3,
            1 => 1,
            2 or 3 or 4 => 2,
            _ => 3,
        };
        var word = Translate($"inclination_{key}_{form}");
        return withNumber ? $"{value} {word}" : word;
    }

    readonly record struct Units(int Days, int Hours, int Minutes, int Seconds)
    {
        public Units(int seconds) : this(seconds / Day, seconds % Day / Hour, seconds % Hour / Minute, seconds % Minute) { }
    }

    static string Join(Units time, int count, bool showZeros, bool twoDigits, ReadOnlySpan<string> units, string gap)
    {
        if (count is < 1 or > 4)
            return "";
        ReadOnlySpan<int> values = [time.Days, time.Hours, time.Minutes, time.Seconds];
        var first = 0;
        while (first < 3 && values[first] == 0)
            first++;
        // One unit alone is never a zero; with more of them, zeros fill the places up to the seconds.
        if (count == 1 && values[first] == 0)
            return "";
        if (showZeros && count > 1)
            first = Math.Min(first, 4 - count);
        var text = "";
        for (var i = first; i < Math.Min(first + count, 4); i++)
            text += (twoDigits && i > 0 ? Pad(values[i]) : values[i].ToString()) + units[i] + (i < 3 ? gap : "");
        return text;
    }

    static int Seconds<T>(T value) where T : INumber<T> => Math.Max(0, int.CreateSaturating(value));

    static string Pad(int value) => value <= 9 ? $"0{value}" : value.ToString();
}
