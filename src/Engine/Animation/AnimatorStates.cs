/*
 * Keeps an animator's states in the order they were added and counts their layers; a copy shares
 * the list instead of cloning it.
 */
using System.Collections;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>What an animator can play. Copies share it, so it names parts and holds none.</summary>
public sealed class AnimatorStates : IEnumerable<AnimatorState>, ITakesOver
{
    List<AnimatorState> all = [];

    internal int LayerCount { get; private set; }

    internal ReadOnlySpan<AnimatorState> All => CollectionsMarshal.AsSpan(all);

    public void Add(AnimatorState state)
    {
        all.Add(state);
        // The layer is read at this moment, so InLayer must come before Add; a state in layer 2
        // makes the count 3.
        LayerCount = Math.Max(LayerCount, state.Layer + 1);
    }

    public IEnumerator<AnimatorState> GetEnumerator() => all.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal AnimatorState? Find(string name)
    {
        foreach (var state in all)
        {
            // Of states with the same name, the first added wins.
            if (state.Name == name)
                return state;
        }
        return null;
    }

    void ITakesOver.TakeOver(object original, Copier copier)
    {
        var other = (AnimatorStates)original;
        // One list now serves both, so a state added through either appears in both.
        all = other.all;
        LayerCount = other.LayerCount;
        foreach (var state in all)
            state.Check(copier);
    }
}
