namespace Fairground.Runtime;

/// <summary>The player's rank and what it takes to reach the next.</summary>
public interface IRankSystem
{
    /// <summary>Null until the profile is loaded.</summary>
    IRank? Current { get; }

    /// <summary>The rank at that place of the table, or the nearest.</summary>
    IRank? GetRank(int index);

    /// <summary>The rank that so much experience gives.</summary>
    IRank? GetRank(double expa);

    void ShowNewRank();
}

/// <summary>A level of the player's account.</summary>
[Shared]
public interface IRank
{
    /// <summary>Called when experience comes in that doesn't change the rank.</summary>
    Action? OnUpdate { get; set; }

    string Name { get; }

    Picture? IconSprite { get; }

    /// <summary>The experience at which it begins.</summary>
    double Cost { get; }

    /// <summary>The way from this rank to the next.</summary>
    Clamper? Expa { get; set; }

    long Level { get; set; }

    ReferenceRewardsUniversal Rewards { get; }

    string Icon { get; }
}
