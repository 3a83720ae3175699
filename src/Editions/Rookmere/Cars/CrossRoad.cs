namespace Fairground.Rookmere;

/// <summary>Where streets meet. It knows where one can drive on to. No game uses it yet.</summary>
public sealed class CrossRoad : Component
{
    const int Unreachable = 999;

    public List<CrossRoad> Connections { get; } = [];

    /// <summary>No street leads on.</summary>
    public bool IsFinal { get; set; }

    /// <summary>How long the way is from here: who is in a hurry takes the least.</summary>
    public int Far { get; set; }

    /// <summary>Any but the one that a car comes from; null in a dead end.</summary>
    public CrossRoad? GetNext(CrossRoad? previous)
    {
        if (IsFinal || Connections.Count == 0)
            return null;
        var index = Chance.Range(0, Connections.Count);
        if (Connections[index] != previous)
            return Connections[index];
        return Connections.Count == 1 ? null : Connections[index > 0 ? index - 1 : 1];
    }

    /// <summary>The nearest to the goal; null when none leads there.</summary>
    public CrossRoad? GetFastNext(CrossRoad? previous)
    {
        if (IsFinal)
            return null;
        CrossRoad? best = null;
        foreach (var next in Connections)
        {
            if (next != previous && next.Far < (best?.Far ?? Unreachable))
                best = next;
        }
        return best;
    }
}
