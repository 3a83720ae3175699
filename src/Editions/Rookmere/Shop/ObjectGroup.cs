namespace Fairground.Rookmere;

/// <summary>What is worn or played together. Of each group the player has one thing in use.</summary>
public enum ObjectGroup
{
    /// <summary>Outfits.</summary>
    None = 0,

    /// <summary>Flies off whoever is hit.</summary>
    Recruit = 1,

    /// <summary>Goes with the leader.</summary>
    Permanent = 2,

    /// <summary>When somebody dies by his hand.</summary>
    Kill = 3,

    Victory = 4,

    /// <summary>Outfits that nobody can buy.</summary>
    Uniform = 5,
}
