namespace Fairground.Engine;

/// <summary>
/// Where labels get their texts from, and counters the way in which numbers are written. Until a game says otherwise, a key is its own
/// text.
/// </summary>
public static class UiTexts
{
    static readonly PerRun<Func<string, string>> source = new(() => static key => key);
    static readonly PerRun<Func<double, string>> numbers = new(() => static value => value.ToString("N0"));

    internal static Func<string, string> Source => source.Value;

    public static string Translate(string key) => source.Value(key);

    /// <summary>A whole number, its thousands parted as the player is used to.</summary>
    public static string Write(double number) => numbers.Value(number);

    /// <summary>Labels ask here from now on; call it again when the player has chosen another language.</summary>
    public static void Use(Func<string, string> translate, Func<double, string>? write = null)
    {
        source.Value = translate;
        numbers.Value = write ?? numbers.Value;
        foreach (var label in Scenes.All<Label>(alsoInactive: true))
            label.Translate();
    }
}
