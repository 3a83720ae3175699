namespace Fairground.Runtime;

/// <summary>A step on the player's way: so much experience and no more.</summary>
public interface IRank
{
    string Name { get; }

    string Icon { get; }

    /// <summary>The experience at which it begins.</summary>
    double Cost { get; }

    /// <summary>How far the player is from this rank to the next.</summary>
    Clamper Expa { get; set; }

    long Level { get; set; }
}

/// <summary>The player's rank and what it takes to reach the next.</summary>
public interface IRankSystem
{
    IRank? Current { get; }

    /// <summary>By its place in the table; the nearest one for places outside.</summary>
    IRank? GetRank(int index);

    /// <summary>The rank that is reached with that much experience.</summary>
    IRank? GetRank(double expa);

    void ShowNewRank();
}
