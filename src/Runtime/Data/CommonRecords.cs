namespace Fairground.Runtime;

/// <summary>
/// Where the shared services and windows keep what they know of the player, unless a game names them others. What every
/// game has stands in <see cref="Complete"/>; of the others a game has a design record for each that it uses.
/// </summary>
public static class CommonRecords
{
    // What there is to earn. Which of them a game has is its own choice.

    public static readonly Record<DataResource> Money = new(ReferenceType.Resources, "resources.money");
    public static readonly Record<DataResource> Gold = new(ReferenceType.Resources, "resources.gold");
    public static readonly Record<DataResource> Gems = new(ReferenceType.Resources, "resources.gems");
    public static readonly Record<DataResource> Premium = new(ReferenceType.Resources, "resources.premium");
    public static readonly Record<DataResource> SoftCurrency = new(ReferenceType.Resources, "resources.soft");
    public static readonly Record<DataResource> HardCurrency = new(ReferenceType.Resources, "resources.hard");

    /// <summary>Makes ranks.</summary>
    public static readonly Record<DataResource> Experience = new(ReferenceType.Resources, "resources.experience");

    // The player and what he has said.

    /// <summary>His name for himself.</summary>
    public static readonly Record<DataString> Login = new(ReferenceType.Strings, "strings.login");

    /// <summary>The server's name for him.</summary>
    public static readonly Record<DataString> PlayerId = new(ReferenceType.Strings, "strings.playerId");

    /// <summary>The second in which he first came.</summary>
    public static readonly Record<DataResource> RegistrationDate = new(ReferenceType.Resources, "resources.registrationDate");

    /// <summary>How often he has come.</summary>
    public static readonly Record<DataLong> Sessions = new(ReferenceType.Longs, "longs.sessions");

    /// <summary>The version whose news he has read.</summary>
    public static readonly Record<DataString> Version = new(ReferenceType.Strings, "strings.version");

    /// <summary>He agrees that his data is used.</summary>
    public static readonly Record<DataBool> PrivacyPolicy = new(ReferenceType.Bools, "bools.privacyPolicy");

    public static readonly Record<DataBool> Rated = new(ReferenceType.Bools, "bools.rateUs");

    // His settings.

    /// <summary>0 while he has chosen none.</summary>
    public static readonly Record<DataLong> Language = new(ReferenceType.Longs, "longs.language");

    public static readonly Record<DataBool> Sounds = new(ReferenceType.Bools, "bools.settings.sound");
    public static readonly Record<DataBool> Music = new(ReferenceType.Bools, "bools.settings.music");

    /// <summary>From 0 to 1, in games that have it in place of the switch <see cref="Sounds"/>.</summary>
    public static readonly Record<DataResource> SoundVolume = new(ReferenceType.Resources, "resources.settings.sounds.volume");

    /// <summary>From 0 to 1.</summary>
    public static readonly Record<DataResource> MusicVolume = new(ReferenceType.Resources, "resources.settings.music.volume");

    // The daily gift.

    /// <summary>The gifts, in their order.</summary>
    public static readonly Record<DataRewardCounter> DailyGifts = new(ReferenceType.RewardsCounter, "rewards.daily");

    /// <summary>How many he has had in a row.</summary>
    public static readonly Record<DataLong> DailyCount = new(ReferenceType.Longs, "longs.daily");

    /// <summary>The day on which he had the last one, counted from the year 1.</summary>
    public static readonly Record<DataLong> DailyDay = new(ReferenceType.Longs, "longs.daily.days");

    // Advertising between two games that earns nothing.

    /// <summary>The first break that can have some.</summary>
    public static readonly Record<DataLong> BreaksBeforeAds = new(ReferenceType.Longs, "longs.ads.minrequestnumber");

    public static readonly Record<DataLong> BreaksPerAd = new(ReferenceType.Longs, "longs.ads.freq");

    /// <summary>How many breaks there have been.</summary>
    public static readonly Record<DataLong> Breaks = new(ReferenceType.Longs, "longs.ads.currentrequestnumber");

    /// <summary>The day of the year on which he was last offered to be free of it.</summary>
    public static readonly Record<DataLong> NoAdsDay = new(ReferenceType.Longs, "longs.ads.lastday");

    /// <summary>Above 0 there is a banner too.</summary>
    public static readonly Record<DataLong> Banner = new(ReferenceType.Longs, "longs.ads.banner.enabled");

    /// <summary>Adds to a game's tables what all games have, unless it says something else of it.</summary>
    public static List<ReferenceCollection> Complete(IEnumerable<ReferenceCollection> tables)
    {
        var complete = tables.ToList();
        foreach (var shared in Tables)
        {
            if (complete.Find(table => table.Type == shared.Type) is { } own)
                own.Save([.. own.Items, .. shared.Items.Where(record => !own.ItemsDict.ContainsKey(record.Id))]);
            else
                complete.Add(shared);
        }
        return complete;
    }

    static ReferenceCollection[] Tables =>
    [
        new ReferenceResources
        {
            [RegistrationDate] = new() { IsVisible = false },
            [MusicVolume] = new() { DefaultValue = 1, IsVisible = false },
        },
        new ReferenceBools
        {
            [Rated] = new(),
            [Sounds] = new() { DefaultValue = true },
            [Music] = new() { DefaultValue = true },
        },
        new ReferenceLongs { [Language] = new() },
    ];
}
