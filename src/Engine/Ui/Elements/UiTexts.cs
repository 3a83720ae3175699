namespace Fairground.Engine;

/// <summary>Where labels get the text of a key from. Until a game says otherwise, a key is its own text.</summary>
public static class UiTexts
{
    static readonly PerRun<Func<string, string>> source = new(() => static key => key);

    internal static Func<string, string> Source => source.Value;

    public static string Translate(string key) => source.Value(key);

    /// <summary>Labels ask here from now on; call it again when the player has chosen another language.</summary>
    public static void Use(Func<string, string> translate)
    {
        source.Value = translate;
        foreach (var label in Scenes.All<Label>(alsoInactive: true))
            label.Translate();
    }
}
