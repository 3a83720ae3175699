namespace Fairground.Shooter;

/// <summary>From which side one sees the hands.</summary>
public enum IKType
{
    None = 0,
    FirstPerson = 1,
    ThirdPerson = 2,
}

public enum IKGoal
{
    LeftFoot = 0,
    RightFoot = 1,
    LeftHand = 2,
    RightHand = 3,
}

/// <summary>A place on a thing where a hand belongs.</summary>
public interface IIKElement
{
    /// <summary>The hand is there just now.</summary>
    bool Active { get; set; }

    IKGoal Goal { get; }

    IKType Type { get; }

    /// <summary>Lets a limb reach for this place, or leaves it alone.</summary>
    void Enable(Limb limb, bool value);
}

/// <summary>Keeps a unit's hands on what it holds.</summary>
public interface IIKController : ISubscriber
{
    void SetIKElements(IReadOnlyList<IIKElement> elements);
}
