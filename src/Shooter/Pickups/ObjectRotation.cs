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

/// <summary>The same, and by dragging over the upper half of the screen one turns it oneself. No game uses it yet.</summary>
public sealed class ObjectRotationByInput : Component, IPickUpSubscriber
{
    /// <inheritdoc cref="ObjectRotation.Euler"/>
    public Vector3 Euler { get; set; }

    /// <summary>Degrees a second for each pixel of a drag.</summary>
    public float RotationSpeed { get; set; } = 5;

    [NotAuthored]
    public string Description { get => $"[ObjectRotation] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.PickedUp)
            Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (Input.Touches is not [var finger, ..])
            Transform.Turn(Euler * Time.Delta);
        else if (finger.Position.Y >= Display.Height / 2)
            Transform.Turn(new(0, RotationSpeed * Time.Delta * finger.Movement.X, 0));
    }
}
