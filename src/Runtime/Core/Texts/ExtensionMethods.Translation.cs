namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    // Some keys have their text in two wordings, the key followed by .1 and .2. One of the two is used for the whole run.
    static readonly PerRun<int> wording = new(() => Chance.Range(1, 3));

    /// <summary>The text of a key in the player's language; the key itself when there is none.</summary>
    public static string Translate(this string? key)
    {
        if (BehaviourBase.Localizator is not { } localization)
            return key ?? "";
        return localization.TryLocalize(key, out var text)
            || localization.TryLocalize($"{key}.{wording.Value}", out text)
            || localization.TryLocalize($"{key}.1", out text)
            ? text
            : key ?? "";
    }
}
