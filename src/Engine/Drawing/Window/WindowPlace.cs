using System.Globalization;
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Where the window stands and how large it is, in the screens' own units, so that it can come back to it.</summary>
/// <param name="Asked">The size that the game last asked for. Until it asks for another, the player's own counts.</param>
readonly record struct WindowPlace(Vector2 Corner, Vector2 Size, Vector2 Asked)
{
    const string Key = "window";

    /// <summary>Nobody plays in a smaller window: it was pulled together by mistake, and is hard to find again.</summary>
    const float Least = 200;

    /// <summary>From the last run; null when there was none.</summary>
    public static WindowPlace? Last
    {
        get
        {
            var numbers = Preferences.Get(Key, "").Split(' ').Select(Read).ToArray();
            return numbers is [var x, var y, >= Least and var width, >= Least and var height, var askedWidth, var askedHeight]
                ? new(new(x, y), new(width, height), new(askedWidth, askedHeight))
                : null;
        }
    }

    static float Read(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : 0;

    /// <summary>For the next run.</summary>
    public void Keep() => Preferences.Set(
        Key, string.Create(CultureInfo.InvariantCulture, $"{Corner.X} {Corner.Y} {Size.X} {Size.Y} {Asked.X} {Asked.Y}"));

    /// <summary>Whether the player would find it: the screen that it was on may be gone, or smaller by now.</summary>
    public bool IsOn(Rect screen) =>
        screen.Contains(Corner + Size / 2) && Corner.Y >= screen.Y && Size.X <= screen.Width && Size.Y <= screen.Height;
}
