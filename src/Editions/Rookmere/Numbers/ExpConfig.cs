namespace Fairground.Rookmere;

/// <summary>For levels that each need another amount of experience: they all need the same. No game uses it yet.</summary>
public sealed class ExpConfig
{
    public int[] NeededExp { get; init; } = [];
}
