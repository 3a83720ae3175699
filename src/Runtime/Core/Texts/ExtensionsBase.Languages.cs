/*
 * Translates between languages, the codes of text tables and the system's language tag.
 * DeviceLanguage reads the tag by its own switch, while ToSmall and ToLanguage search one shared
 * table in both directions and fall back on the enum's names.
 */
namespace Fairground.Runtime;

// Tables of texts name their languages by short codes.
public static partial class ExtensionsBase
{
    /// <summary>
    /// Catalan and Unknown serve here as Latin American Spanish and Brazilian Portuguese, the same
    /// as in DeviceLanguage, so both places must change together.
    /// </summary>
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

    /// <summary>The language of the player's system, English where the games don't speak it.</summary>
    public static SystemLanguage DeviceLanguage
    {
        get
        {
            var parts = Platform.Language.Split('-');
            // The region is the last part of the tag: "es-MX" gives MX and so Catalan, while a
            // bare "es" has none and stays Spanish.
            var region = parts.Length > 1 ? parts[^1] : "";
            return parts[0] switch
            {
                "ru" => SystemLanguage.Russian,
                "fr" => SystemLanguage.French,
                "de" => SystemLanguage.German,
                "it" => SystemLanguage.Italian,
                "ja" => SystemLanguage.Japanese,
                "ko" => SystemLanguage.Korean,
                "th" => SystemLanguage.Thai,
                "tr" => SystemLanguage.Turkish,
                "zh" => SystemLanguage.ChineseSimplified,
                "es" => region is "" or "ES" ? SystemLanguage.Spanish : SystemLanguage.Catalan,
                "pt" => region == "BR" ? SystemLanguage.Unknown : SystemLanguage.Portuguese,
                _ => SystemLanguage.English,
            };
        }
    }

    public static string ToSmall(this SystemLanguage language)
    {
        foreach (var known in languageCodes)
        {
            if (known.Language == language)
                return known.Code;
        }
        // A language without a code gets its name in lower case, which ToLanguage can read back.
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
        // Codes must match in case, names need not: "en" is neither a code nor a name and gives 0,
        // "english" gives English.
        return Enum.TryParse<SystemLanguage>(code, ignoreCase: true, out var named) ? named : default;
    }
}
