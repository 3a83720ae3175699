namespace Fairground.Noxhall;

/// <summary>What notices what on the farm. People pass through each other, or they would block the doors.</summary>
static class FarmLayers
{
    /// <summary>What can be struck.</summary>
    public static readonly Layer Life = new(26, nameof(Life));

    /// <summary>As far as a tool reaches.</summary>
    public static readonly Layer Reach = new(27, nameof(Reach));

    /// <summary>What people use things with.</summary>
    public static readonly Layer Hands = new(28, nameof(Hands));

    /// <summary>Around each thing that can be used.</summary>
    public static readonly Layer Thing = new(29, nameof(Thing));

    /// <summary>What bots notice things with.</summary>
    public static readonly Layer AI = new(30, nameof(AI));

    /// <summary>The leaf of a door. Survivors push it open, the hunter has to break it.</summary>
    public static readonly Layer Leaf = new(31, nameof(Leaf));

    /// <summary>Survivors are on the players' layer, the hunter is on that of units.</summary>
    public static (Layer Layer, LayerMask Met)[] Meetings =>
    [
        (Layers.Player, Layers.Ground | Layers.Touch),
        (Layers.Unit, Layers.Ground | Layers.Touch | Leaf),
        (Leaf, LayerMask.None),
        (Life, LayerMask.None),
        (Reach, Life),
        (Hands, Thing),
        (Thing, LayerMask.None),
        (AI, Thing | Layers.Player | Layers.Unit),
    ];
}
