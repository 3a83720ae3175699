namespace Fairground.World;

/// <summary>What carries a unit through the world.</summary>
public enum PhysicsControllerType
{
    /// <summary>A body that others can push.</summary>
    Rigidbody = 0,

    /// <summary>Climbs steps, and nothing pushes it.</summary>
    CharacterController = 1,
}

/// <summary>What it means to push a unit somewhere.</summary>
public enum ControlType
{
    /// <summary>It goes there, wherever it looks.</summary>
    Absolute = 0,

    /// <summary>Ahead is where it looks, and to the side it turns.</summary>
    Relative = 1,
}
