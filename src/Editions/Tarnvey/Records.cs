namespace Fairground.Tarnvey;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static readonly Table<DataWeapons> Weapons = new(ReferenceType.Weapons);

    public static readonly Record<DataResource> Credits = new(ReferenceType.Resources, "resources.credits");

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [Credits] = new() { Name = "resources.credits.name", Icon = "UI/Icons/coin", DefaultValue = RankTable.Start },
            [CommonRecords.Experience] = new() { Icon = "UI/Icons/star", DefaultValue = RankTable.Start, IsVisible = false },
            [CommonRecords.RegistrationDate] = new() { IsVisible = false },
            [CommonRecords.SoundVolume] = new() { DefaultValue = 1, IsVisible = false },
            [CommonRecords.MusicVolume] = new() { DefaultValue = 1, IsVisible = false },
        },
        new ReferenceStrings
        {
            [CommonRecords.Login] = new(),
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
        },
    ];
}
