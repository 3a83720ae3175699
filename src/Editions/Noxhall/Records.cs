namespace Fairground.Noxhall;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    // What is paid with.

    public static readonly Record<DataResource> Coins = new(ReferenceType.Resources, "resources.soft");
    public static readonly Record<DataResource> Gems = new(ReferenceType.Resources, "resources.hard");

    /// <summary>Matches, to the end or not.</summary>
    public static readonly Record<DataLong> Battles = new(ReferenceType.Longs, "longs.battles");

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [Coins] = new() { Icon = "UI/Icons/coin", DefaultValue = 150 },
            [Gems] = new() { Icon = "UI/Icons/gem", DefaultValue = 10 },
            [CommonRecords.Experience] = new() { Icon = "UI/Icons/star", IsVisible = false },
            [CommonRecords.RegistrationDate] = new() { IsVisible = false },
            [CommonRecords.SoundVolume] = new() { DefaultValue = 1, IsVisible = false },
            [CommonRecords.MusicVolume] = new() { DefaultValue = 1, IsVisible = false },
        },
        new ReferenceStrings
        {
            [CommonRecords.Login] = new() { DefaultValue = "Player" },
            [CommonRecords.PlayerId] = new(),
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
            [CommonRecords.Sessions] = new(),
            [Battles] = new(),
        },
    ];
}
