namespace Fairground.World;

/// <summary>
/// Says where one can walk on a map: an object of the map carries it. The map is looked at once, when everything on it has
/// woken.
/// </summary>
public sealed class WalkableGround : MultipleComponentBase<WalkableGround>
{
    /// <summary>Of the map that came last.</summary>
    public static WalkableGround? Current => Items is [.., var last] ? last : null;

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

    /// <summary>Of the widest vehicle on this map; 0 where nobody drives by himself.</summary>
    public float VehicleRadius { get; set; }

    public LayerMask Layers { get; set; } = World.Layers.Ground;

    /// <summary>Null until the map has started.</summary>
    public Ground? Ground { get; private set; }

    /// <summary>For those who drive. Null on maps without vehicles, and until the map has started.</summary>
    public Ground? Streets { get; private set; }

    /// <inheritdoc cref="Ground.Block"/>
    public void Block(Bounds thing, bool isBlocked)
    {
        Ground?.Block(thing, isBlocked);
        Streets?.Block(thing, isBlocked);
    }

    protected override void OnStart()
    {
        Ground = Ground.Build(Area, Cell, Radius, Height, Step, Layers);
        if (VehicleRadius > 0)
            Streets = Ground.Build(Area, VehicleRadius, VehicleRadius, Height, Step, Layers);
    }
}
