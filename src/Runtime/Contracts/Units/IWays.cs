namespace Fairground.Runtime;

/// <summary>The ways of the present scene.</summary>
public interface IWays
{
    /// <summary>Null when there is none.</summary>
    Way? GetRandom();

    /// <summary>Null for a number that no way has.</summary>
    Way? GetByIndex(int index);
}
