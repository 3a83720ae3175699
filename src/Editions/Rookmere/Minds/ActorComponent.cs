namespace Fairground.Rookmere;

/// <summary>A part in a scene that is played by a script. No game uses it yet.</summary>
public sealed class ActorComponent : MultipleComponentBase<ActorComponent>
{
    /// <summary>Who plays it.</summary>
    [NotAuthored]
    public UnitComponent? Unit { get => field.Alive(); set; }

    /// <summary>The place of his outfit in the table of units.</summary>
    public int Skin { get; set; }

    public string Model { get; set; } = "unit_model";

    /// <summary>Those of one moment are played in this order.</summary>
    public List<Act> Acts { get; } = [];
}

public enum ActType
{
    Move = 0,
    Aim = 1,
    Shoot = 2,
    EnterCar = 3,
    Walk = 4,
    SpinHead = 5,
    LeaveCar = 6,
}

/// <summary>What an actor does, and when.</summary>
/// <param name="Time">Seconds since the scene began.</param>
/// <param name="Point">Where he goes or aims.</param>
public sealed record Act(float Time, ActType Type, Transform? Point = null);
