namespace Fairground.Runtime;

/// <summary>
/// Where the shared services and windows keep what they know of the player, unless a game names them others. A game
/// has a design record for each that it uses.
/// </summary>
public static class CommonRecords
{
    public const string Money = "resources.money";

    /// <summary>The second in which the player first came.</summary>
    public const string RegistrationDate = "resources.registrationDate";

    /// <summary>The player's choice; 0 while he has made none.</summary>
    public const string Language = "longs.language";

    public const string Sounds = "bools.settings.sound";

    /// <summary>From 0 to 1.</summary>
    public const string MusicVolume = "resources.settings.music.volume";

    public const string Rated = "bools.rateUs";
}
