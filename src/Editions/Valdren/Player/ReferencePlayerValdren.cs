namespace Fairground.Valdren;

/// <summary>How the hero moves, as the designers have it.</summary>
public sealed class ReferencePlayerValdren : Reference
{
    public Settings? Settings { get; set; }

    /// <summary>Comes before that of <see cref="JumpBehaviourSettings"/>, unless it is 0.</summary>
    [Saved("jumpSpeed")]
    public float JumpSpeed { get; set; }

    /// <inheritdoc cref="JumpSpeed"/>
    [Saved("jumpMovementDuration")]
    public float JumpMovementDuration { get; set; }
}

public sealed class ReferencePlayersValdren() : ReferenceTable<ReferencePlayerValdren>(ReferenceType.Players);
