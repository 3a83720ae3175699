namespace Fairground.Runtime;

// Tables of texts name their languages by short codes.
public static partial class ExtensionsBase
{
    static readonly (SystemLanguage Language, string Code)[] languageCodes =
    [
        (SystemLanguage.English, "EN"),
        (SystemLanguage.Russian, "RU"),
        (SystemLanguage.French, "FR"),
        (SystemLanguage.German, "DE"),
        (SystemLanguage.Italian, "IT"),
        (SystemLanguage.Japanese, "JA"),
        (SystemLanguage.Korean, "KO"),
        (SystemLanguage.Thai, "TH"),
        (SystemLanguage.Turkish, "TR"),
        (SystemLanguage.ChineseSimplified, "ZN"),
        (SystemLanguage.Spanish, "ES-EU"),
        (SystemLanguage.Catalan, "ES-LATAM"),
        (SystemLanguage.Portuguese, "PT-EU"),
        (SystemLanguage.Unknown, "PT-BR"),
    ];

    static readonly PerRun<SystemLanguage> deviceLanguage = new(() => SystemLanguage.English);

    /// <summary>The language of the player's system.</summary>
    public static SystemLanguage DeviceLanguage
    {
        get => deviceLanguage.Value;
        internal set => deviceLanguage.Value = value;
    }

    public static string ToSmall(this SystemLanguage language)
    {
        foreach (var known in languageCodes)
        {
            if (known.Language == language)
                return known.Code;
        }
        return language.ToString().ToLowerInvariant();
    }

    /// <summary>The language of a code, else of a name; 0 for neither.</summary>
    public static SystemLanguage ToLanguage(this string code)
    {
        foreach (var known in languageCodes)
        {
            if (known.Code == code)
                return known.Language;
        }
        return Enum.TryParse<SystemLanguage>(code, ignoreCase: true, out var named) ? named : default;
    }
}
