/*
 * Tests how numbers, durations, languages and counted words become text. Much of this depends on
 * the static Platform.Language, which the constructor sets to British English before each test and
 * which some tests change midway. Most cases are tables whose rows mark a limit: a change of unit,
 * a rounding edge or a value out of range.
 */
namespace Fairground.Runtime.Tests;

public sealed class TextTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// The field initialiser has already created the game by now, so this setting comes after its
    /// start.
    /// </summary>
    public TextTests() => Platform.Language = "en-GB";

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(999999, 6, false, "999,999")]
    [InlineData(1000000, 6, false, "1,000k")]
    [InlineData(1234567, 6, false, "1,234k")]
    [InlineData(2e13, 6, false, "20,000b")]
    [InlineData(1500, 3, true, "1.0k")]
    [InlineData(12345678, 3, true, "12.0m")]
    [InlineData(999, 3, true, "999")]
    [InlineData(8.99995, 6, false, "9")]
    [InlineData(8.99, 6, false, "8")]
    [InlineData(999.99995, 3, false, "1k")]
    [InlineData(-1234567, 6, false, "-1234567")]
    [InlineData(5e50, 3, false, "500ll")]
    [InlineData(double.PositiveInfinity, 6, false, "Infinity")]
    public void Short_amounts(double number, int digits, bool fill, string text) =>
        Assert.Equal(text, number.ToFormatNumber(digits, fill));

    [Theory]
    [InlineData(12.7, "13")]
    [InlineData(999.4, "999")]
    [InlineData(999.5, "1000")]
    [InlineData(1000, "1.00k")]
    [InlineData(1150, "1.15k")]
    [InlineData(1500, "1.50k")]
    [InlineData(8999.99995, "9.00k")]
    [InlineData(12345, "12.3k")]
    [InlineData(123456, "123k")]
    [InlineData(2.5e15, "2.50aa")]
    [InlineData(1e93, "1.00Aa")]
    [InlineData(1e94, "10.0Aa")]
    [InlineData(-0.3, "0")]
    [InlineData(double.NaN, "NaN")]
    public void Amounts_with_three_digits(double number, string text) =>
        Assert.Equal(text, number.ToFormatNumberGrovil(3));

    [Fact]
    public void Groups_are_parted_as_the_device_does()
    {
        Assert.Equal("1,234,567", 1234567.8.ToFormatNumberSimple());
        // 2e19 is beyond the range of a long, so the number must not pass through one.
        Assert.Equal("20,000,000,000,000,000,000", 2e19.ToFormatNumberSimple());
        Assert.Equal("0", (-0.3).ToFormatNumberSimple());
        // The separator follows the language in force at the call, not the one at the start.
        Platform.Language = "fr-FR";
        Assert.Equal("1 234 567", 1234567.8.ToFormatNumberSimple());
        Assert.Equal("1 000 001", 1000001L.FormatNumber());
    }

    [Theory]
    [InlineData(59, "00:59")]
    [InlineData(3725, "01:02:05")]
    [InlineData(90000, "25:00:00")]
    [InlineData(-5, "00:00")]
    [InlineData(1e12, "596523:14:07")]
    public void Timers(double seconds, string text) => Assert.Equal(text, seconds.ToTime());

    // Without texts the words are their keys: inclination_days_1 and so on, here cut to their first letter.
    [Theory]
    [InlineData(-1, 4, false, "<0", "<0")]
    [InlineData(0, 1, false, "", "")]
    [InlineData(0, 4, false, "00i", "00")]
    [InlineData(0, 2, true, "00i 00i", "00:00")]
    [InlineData(59, 1, false, "59i", "59")]
    [InlineData(65, 1, false, "01i ", "01:")]
    [InlineData(65, 3, true, "00i 01i 05i", "00:01:05")]
    [InlineData(3725, 4, false, "01i 02i 05i", "01:02:05")]
    [InlineData(3600, 2, false, "01i 00i ", "01:00:")]
    [InlineData(90061, 4, false, "1i 01i 01i 01i", "1:01:01:01")]
    [InlineData(90061, 2, false, "1i 01i ", "1:01:")]
    [InlineData(90061, 5, false, "", "")]
    public void Durations(int seconds, int periods, bool zeros, string words, string digits)
    {
        // Without zeros, periods counts down from the largest unit in use: 90061 seconds are 1
        // day, 1 hour, 1 minute and 1 second, and two periods keep day and hour. A separator stays
        // at the end when smaller units were cut off. With zeros, periods counts up from the
        // seconds, so 65 with three gives 00:01:05. Five periods give an empty text.
        Assert.Equal(words, seconds.GetTimeString(periods, shortening: true, showZeros: zeros));
        Assert.Equal(digits, seconds.GetDigitTimeString(periods, zeros));
    }

    [Theory]
    [InlineData("pt-BR", "PT-BR")]
    [InlineData("pt-PT", "PT-EU")]
    [InlineData("es-MX", "ES-LATAM")]
    [InlineData("zh-Hans-CN", "ZN")]
    [InlineData("sv", "EN")]
    public void The_device_speaks_one_of_our_languages(string device, string code)
    {
        Platform.Language = device;
        Assert.Equal(code, ExtensionsBase.DeviceLanguage.ToSmall());
        // The short code has to lead back to the same language, also for sv, which falls back to
        // EN.
        Assert.Equal(ExtensionsBase.DeviceLanguage, code.ToLanguage());
    }

    [Theory]
    [InlineData(1, 1), InlineData(21, 1), InlineData(101, 1)]
    [InlineData(2, 2), InlineData(23, 2), InlineData(104, 2)]
    [InlineData(0, 3), InlineData(5, 3), InlineData(11, 3), InlineData(14, 3), InlineData(25, 3)]
    public void A_count_has_its_own_word(int count, int form) =>
        Assert.Equal($"{count} inclination_days_{form}", ExtensionMethods.GetLocatizedInclination(count, "days", true));

    [Fact]
    public void Tags_wrap_from_the_colour_outwards()
    {
        // The nesting does not follow the order in the string. Names match in any case, and the
        // unknown "other" is skipped.
        Assert.Equal("<i><b><size=9><color=red>x</color></size></b></i>", "x".FormatString("Style:b,i;size:9;COLOR:red;other:1"));
        // Channels are cut, not rounded: 0.5 * 255 = 127.5 becomes 7F.
        Assert.Equal("<color=#7FFF00>x</color>", "x".Color(new Color(0.5f, 1, 0)));
    }
}
