/*
 * Subscribes to the unit's IAnimatorHandler at the start and resizes the capsule when a Crouch
 * animation is requested: low for true, full height for false.
 */
namespace Fairground.Shooter;

/// <summary>Makes a unit lower while it kneels.</summary>
public sealed class CapsuleController : Component, ISubscriber
{
    const float NormalHeight = 1.8f, CrouchHeight = 0.9f;

    public CapsuleCollider? Collider { get => field ??= Get<CapsuleCollider>(); set; }

    [NotAuthored]
    public string Description { get => $"[CapsuleController] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.AnimationRequest || parameters.Get<AnimationType>() != AnimationType.Crouch || Collider is not { } capsule)
            return;
        // The centre stays at half the height, 0.45 or 0.9, so the lower end remains at 0 and only
        // the top moves.
        var height = parameters.Get<bool>() ? CrouchHeight : NormalHeight;
        (capsule.Height, capsule.Center) = (height, new(0, height / 2, 0));
    }

    protected override void OnStart() => Get<IAnimatorHandler>()?.AddSubscriber(this);
}
