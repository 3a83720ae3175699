using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>A box in the world in which something looks different than in the last picture.</summary>
readonly record struct Change(Bounds Place, ShadowChange Shadow);

/// <summary>Where the shadow of something that has changed looks different too.</summary>
enum ShadowChange
{
    Nowhere,

    /// <summary>Only on the thing itself: it has hardly moved.</summary>
    OnItself,

    /// <summary>On the ground around it too.</summary>
    Everywhere,
}

/// <summary>All that has changed in the world since the last picture.</summary>
sealed class Changes
{
    /// <summary>So much in motion fills the picture anyway.</summary>
    const int Most = 2000;

    readonly List<Change> all = [];
    readonly List<Bounds> settled = [];

    public ReadOnlySpan<Change> All => CollectionsMarshal.AsSpan(all);

    /// <summary>Where something that throws a shadow has come to rest, or has left its rest.</summary>
    public ReadOnlySpan<Bounds> Settled => CollectionsMarshal.AsSpan(settled);

    public bool AreTooMany => all.Count >= Most;

    public void Add(Bounds place, ShadowChange shadow = ShadowChange.Nowhere)
    {
        if (!place.IsEmpty && !AreTooMany)
            all.Add(new Change(place, shadow));
    }

    public void AddSettled(Bounds place)
    {
        if (!place.IsEmpty)
            settled.Add(place);
    }

    public void Clear()
    {
        all.Clear();
        settled.Clear();
    }
}
