using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Bodies that fall and push, colliders that are in their way, triggers that notice them, and rays that find them.
/// A transform is the truth: who moves it, moves what physics has there, and every look into the world sees it.
/// </summary>
public static partial class Physics
{
    // A game without colliders never pays for a simulation.
    static readonly PerRun<Simulation?> simulation = new(() => null);

    static readonly PerRun<bool> usesThreads = new(() => false);

    /// <summary>In metres per second squared.</summary>
    public static Vector3 Gravity
    {
        get => Simulation.Gravity;
        set => Simulation.Gravity = Finite.Accepts(value, nameof(Physics)) ? value : Simulation.Gravity;
    }

    /// <summary>
    /// Shares the work out among the processors wherever many bodies move. Games do; tests don't, for many of them run
    /// beside each other.
    /// </summary>
    public static bool UsesThreads { get => usesThreads.Value; set => usesThreads.Value = value; }

    /// <summary>There has been something to simulate.</summary>
    internal static bool IsUsed => simulation.Value is not null;

    internal static Simulation Simulation => simulation.Value ??= new Simulation();

    /// <summary>Whether colliders of two layers stop and notice each other. At first all do.</summary>
    public static bool CanMeet(int layer, int otherLayer) => Simulation.Layers.CanMeet(layer, otherLayer);

    /// <summary>All layers that one meets, as a mask.</summary>
    internal static int MetBy(int layer) => Simulation.Layers.MetBy(layer);

    /// <inheritdoc cref="CanMeet"/>
    public static void LetMeet(int layer, int otherLayer, bool meet)
    {
        Simulation.Layers.LetMeet(layer, otherLayer, meet);
        Simulation.RenewAll();
    }

    /// <summary>
    /// The table of a family of games: a layer with a line in it meets those that it names there, those that name it, and
    /// nobody else. To be told before a level loads. Tables of several families complete each other.
    /// </summary>
    public static void LetMeet(params ReadOnlySpan<(Layer Layer, LayerMask Met)> table)
    {
        Simulation.Layers.LetMeet(table);
        Simulation.RenewAll();
    }

    /// <summary>One step of the simulation, then triggers and contacts are told.</summary>
    internal static void Step() => simulation.Value?.Step();

    /// <summary>
    /// Shows smoothed bodies somewhere on their way through the last step: at 1 they are where they really are.
    /// </summary>
    internal static void Show(float partOfStep) => simulation.Value?.Show(partOfStep);

    /// <summary>An object has moved, changed its layer or begun to leave: physics looks at it when it next matters.</summary>
    internal static void MarkChanged(SceneObject? thing)
    {
        if (thing is { IsPhysical: true })
            Simulation.MarkChanged(thing);
    }

    internal static void MarkAllChanged(SceneObject tree)
    {
        MarkChanged(tree);
        foreach (var child in tree.Children)
            MarkAllChanged(child);
    }
}
