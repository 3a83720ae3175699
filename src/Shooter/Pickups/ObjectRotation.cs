using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Turns what is on show, until somebody takes it.</summary>
public sealed class ObjectRotation : Component, IPickUpSubscriber
{
    /// <summary>Degrees a second about its own axes.</summary>
    public Vector3 Euler { get; set; }

    [NotAuthored]
    public string Description { get => $"[ObjectRotation] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.PickedUp)
            Enabled = false;
    }

    protected override void OnUpdate() => Transform.Turn(Euler * Time.Delta);
}
