namespace Fairground.Valdren;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    /// <summary>What the tower is built with.</summary>
    public static readonly Record<DataResource> Stars = new(ReferenceType.Resources, "resources.stars");

    public static readonly Table<DataStagesValdren> Stages = new(ReferenceType.Stages);

    public static readonly Table<DataUnitsValdren> Heroes = new(ReferenceType.Units);

    public static readonly Record<DataTowerValdren> Tower = new(ReferenceType.Towers, "towers.main");

    public static readonly Record<DataLong> BestScore = new(ReferenceType.Longs, "longs.score.best");

    /// <summary>The day of the year on which the player last saw the menu.</summary>
    public static readonly Record<DataLong> PlayDay = new(ReferenceType.Longs, "longs.playDay");

    /// <summary>The stars that the menu has shown him.</summary>
    public static readonly Record<DataLong> ShownStars = new(ReferenceType.Longs, "longs.lastProcessedStars");

    /// <summary>The product under which the store sells a hero.</summary>
    public static string StoreIdOf(string hero) => $"valdren.hero.{hero}";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Gold] = new() { Icon = "UI/Icons/coin" },
            [Stars] = new() { Icon = "UI/Icons/star" },
            [CommonRecords.Gems] = new(),
            [CommonRecords.Experience] = new(),
            [CommonRecords.Money] = new(),
            [CommonRecords.RegistrationDate] = new(),
            [CommonRecords.SoundVolume] = new() { DefaultValue = 1 },
            [CommonRecords.MusicVolume] = new() { DefaultValue = 1 },
        },
        new ReferenceBools
        {
            [CommonRecords.Rated] = new(),
            [CommonRecords.Sounds] = new() { DefaultValue = true },
            [CommonRecords.Music] = new() { DefaultValue = true },
        },
        new ReferenceLongs
        {
            [CommonRecords.Language] = new(),
            [BestScore] = new(),
            [PlayDay] = new(),
            [ShownStars] = new(),
        },
    ];
}
