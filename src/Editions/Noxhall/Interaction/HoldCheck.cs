namespace Fairground.Noxhall;

/// <summary>A small game that comes up while somebody works, and throws him forward or back.</summary>
public sealed record HoldCheck(Page Page, string Ability)
{
    /// <summary>Seconds from the beginning of a use to the first one.</summary>
    public float After { get; init; }

    /// <summary>Seconds from one to the next; 0 when a single one has to be won.</summary>
    public float Every { get; init; }

    /// <summary>Part of the work that success gives and failure takes.</summary>
    public float Gain { get; init; }

    /// <inheritdoc cref="Gain"/>
    public float Loss { get; init; }

    /// <summary>How hard the first one is, from 0.</summary>
    public int Counter { get; init; }

    /// <summary>After so many it gets harder by one; 0 when it never does.</summary>
    public int HarderAfter { get; init; }

    public int CounterOf(int number) => Counter + (HarderAfter > 0 ? number / HarderAfter : 0);
}
