namespace Fairground.Runtime;

/// <summary>
/// Where the shared services and windows keep what they know of the player, unless a game names them others. A game
/// has a design record for each that it uses.
/// </summary>
public static class CommonRecords
{
    public static readonly Record<DataResource> Money = new(ReferenceType.Resources, "resources.money");

    /// <summary>The second in which the player first came.</summary>
    public static readonly Record<DataResource> RegistrationDate = new(ReferenceType.Resources, "resources.registrationDate");

    /// <summary>The player's choice; 0 while he has made none.</summary>
    public static readonly Record<DataLong> Language = new(ReferenceType.Longs, "longs.language");

    public static readonly Record<DataBool> Sounds = new(ReferenceType.Bools, "bools.settings.sound");

    /// <summary>From 0 to 1.</summary>
    public static readonly Record<DataResource> MusicVolume = new(ReferenceType.Resources, "resources.settings.music.volume");

    public static readonly Record<DataBool> Rated = new(ReferenceType.Bools, "bools.rateUs");
}
