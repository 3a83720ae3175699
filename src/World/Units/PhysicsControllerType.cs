namespace Fairground.World;

/// <summary>What carries a unit through the world.</summary>
public enum PhysicsControllerType
{
    /// <summary>A body that others can push.</summary>
    Rigidbody = 0,

    /// <summary>Climbs steps, and nothing pushes it.</summary>
    CharacterController = 1,
}
