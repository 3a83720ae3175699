namespace Fairground.World;

/// <summary>
/// Says where one can walk on a map: an object of the map carries it. The map is looked at once, when everything on it has
/// woken.
/// </summary>
public sealed class WalkableGround : MultipleComponentBase<WalkableGround>
{
    /// <summary>Of the map that came last.</summary>
    public static Ground? Current => Items is [.., var last] ? last.Ground : null;

    /// <summary>In the world. Only what lies between its lowest and its highest point counts.</summary>
    public Bounds Area { get; set; }

    /// <summary>Half a metre where people squeeze through doors.</summary>
    public float Cell { get; set; } = 1;

    /// <summary>Of the people who walk here.</summary>
    public float Radius { get; set; } = 1;

    /// <inheritdoc cref="Radius"/>
    public float Height { get; set; } = 3;

    /// <summary>The highest that they climb.</summary>
    public float Step { get; set; } = 0.5f;

    public LayerMask Layers { get; set; } = World.Layers.Ground;

    /// <summary>Null until the map has started.</summary>
    public Ground? Ground { get; private set; }

    protected override void OnStart() => Ground = Ground.Build(Area, Cell, Radius, Height, Step, Layers);
}
