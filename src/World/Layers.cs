namespace Fairground.World;

/// <summary>
/// The kinds of things in a world, for cameras, rays and physics. A new one goes to the end; <see cref="Meetings"/> says
/// whom it meets.
/// </summary>
public static class Layers
{
    /// <summary>Ground, and all that has no reason to be told apart.</summary>
    public static readonly Layer Default = new(0, nameof(Default));

    /// <summary>Ground above other ground.</summary>
    public static readonly Layer Bridge = new(1, nameof(Bridge));

    public static readonly Layer Building = new(2, nameof(Building));

    /// <summary>Units of the teams, the player's own among them.</summary>
    public static readonly Layer Player = new(3, nameof(Player));

    /// <summary>Units that belong to nobody.</summary>
    public static readonly Layer Neutral = new(4, nameof(Neutral));

    public static readonly Layer Unit = new(5, nameof(Unit));

    public static readonly Layer Vehicle = new(6, nameof(Vehicle));

    /// <summary>They roll on the ground; people and other cars pass through them.</summary>
    public static readonly Layer Wheels = new(7, nameof(Wheels));

    /// <summary>What belongs to a thing on show and not to the world, such as the shade painted below it.</summary>
    public static readonly Layer Garage = new(8, nameof(Garage));

    /// <summary>Lies on the ground, and nobody stumbles over it.</summary>
    public static readonly Layer Dead = new(9, nameof(Dead));

    /// <summary>Still to be seen, but out of the game.</summary>
    public static readonly Layer ParallelWorld = new(10, nameof(ParallelWorld));

    /// <summary>Breaks when somebody drives into it.</summary>
    public static readonly Layer Obstacle = new(14, nameof(Obstacle));

    /// <summary>Notices what one walks into.</summary>
    public static readonly Layer Touch = new(22, nameof(Touch));

    /// <summary>Noticed by people alone.</summary>
    public static readonly Layer Pickup = new(23, nameof(Pickup));

    /// <summary>Shots fly through each other.</summary>
    public static readonly Layer Shot = new(24, nameof(Shot));

    /// <summary>Light things that fly off when they are hit.</summary>
    public static readonly Layer Loose = new(25, nameof(Loose));

    /// <summary>What one can stand and drive on.</summary>
    public static readonly LayerMask Ground = Default | Bridge | Building;

    /// <summary>For the physics, before a level loads. A layer without a line meets all others that have none.</summary>
    public static (Layer Layer, LayerMask Met)[] Meetings =>
    [
        (Wheels, Ground),
        (Garage, LayerMask.None),
        (Dead, Ground),
        (ParallelWorld, Ground),
        (Pickup, Player | Unit),
        (Touch, Default),
        (Shot, ~(Touch | Pickup | Shot | Wheels | Garage | Dead | ParallelWorld)),
    ];
}
