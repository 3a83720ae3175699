namespace Fairground.Rovanta;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Gold] = new(),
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
        },
    ];
}
