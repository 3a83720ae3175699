using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What marksmen fire at: each other, and whatever looks like one of them.</summary>
public interface IMark
{
    int Team { get; }

    Vector3 Chest { get; }

    /// <summary>In metres a second.</summary>
    float Speed { get; }

    /// <summary>When it last fired, by the clock of the run.</summary>
    double LastShot { get; }

    /// <summary>By so many metres it seems nearer than others do.</summary>
    float Lure { get; }

    /// <summary>There is nothing to fire at any more.</summary>
    bool IsDead { get; }
}
