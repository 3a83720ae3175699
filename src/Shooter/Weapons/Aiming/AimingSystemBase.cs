using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Turns a turret. Weapons that listen are told at whom it aims.</summary>
public abstract class AimingSystemBase : Component, ISender, ISubscriber
{
    /// <summary>What is turned.</summary>
    public Transform? Obj { get; set; }

    /// <summary>The unit under the turret, whose forward counts.</summary>
    public Transform? BaseTransform { get; set; }

    /// <summary>The only one that it turns about.</summary>
    public Vector3 Axis { get; set; } = Vector3.UnitY;

    public float Speed { get; set; } = 10;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[AimingSystemBase]{Name}"; set => Object.Name = value; }

    protected float Turn => Math.Clamp(Time.Delta * Speed, 0, 1);

    public virtual void Reaction(Message message, params object?[] parameters) { }
}
