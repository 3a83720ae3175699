/*
 * Joins two switches, the caller's value and its own Active, into one order to a limb: reach for
 * the target or let go.
 */
namespace Fairground.Shooter;

/// <inheritdoc cref="IIKElement"/>
public sealed class IKElement : IIKElement
{
    public string Name { get; set; } = "";

    public IKGoal Goal { get; set; } = IKGoal.RightHand;

    public Transform? TargetPosition { get; set; }

    public bool Active { get; set; } = true;

    public IKType Type { get; set; } = IKType.ThirdPerson;

    public void Enable(Limb limb, bool value)
    {
        // Without a living target the limb keeps its last order.
        if (TargetPosition.Alive() is not { } place)
            return;
        if (value && Active)
            limb.Reach(place);
        else
            limb.LetGo();
    }
}
