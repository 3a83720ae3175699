namespace Fairground.Valdren;

/// <summary>How the hero hops and moves. Speeds are in units a second, times in seconds.</summary>
public sealed class JumpBehaviourSettings
{
    /// <summary>On the ground between two hops.</summary>
    public float JumpDelay { get; set; } = 0.2f;

    public float JumpForce { get; set; } = 13;

    /// <summary>Off somebody's head.</summary>
    public float MaximumJumpForce { get; set; } = 15;

    /// <summary>Of a move; with its duration it makes one place.</summary>
    public float JumpSpeed { get; set; } = 30;

    /// <summary>How long he hangs in the air after a move.</summary>
    public float JumpFlightDuration { get; set; } = 0.1f;

    public float JumpMovementDuration { get; set; } = 0.1f;

    /// <summary>How fast the power looks full again. It is so at once, when he lands.</summary>
    public float PowerBarRestoringSpeed { get; set; } = 50;

    /// <summary>Only moves in the air cost power.</summary>
    public float PowerCostPerOneMove { get; set; } = 8;
}

/// <summary>How the hero falls, and how flat he gets on the ground.</summary>
public sealed class PlayerBehaviourSettings
{
    public float GravityScale { get; set; } = 3.1f;

    public float LinearDrag { get; set; }

    /// <summary>He never falls faster.</summary>
    public float MaximumSpeed { get; set; } = 50;

    public float EndScaleY { get; set; } = 0.7f;

    public float EndPositionY { get; set; } = -0.33f;
}
