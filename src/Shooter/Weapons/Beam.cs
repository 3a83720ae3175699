using System.Numerics;

namespace Fairground.Shooter;

/// <summary>A ray that one sees for as long as the trigger is held. It ends where something is in its way.</summary>
public sealed class Beam : Component, ISubscriber
{
    const float Longest = 50;

    /// <summary>Drawn in its own space, along its forward.</summary>
    public LineDrawer? Line { get; set; }

    public WeaponBehavior? WeaponBehavior { get; set; }

    /// <summary>Where it begins; without one, at its own object.</summary>
    public Transform? Origin { get; set; }

    public LayerMask Mask { get; set; } = Shots.Targets;

    /// <summary>Lies where the beam ends.</summary>
    public Transform? Impact { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Enable(bool value) => Object.Active = value;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.Fire1)
            Enable(parameters.Get<ButtonMode>() != ButtonMode.Up);
    }

    protected override void OnStart()
    {
        WeaponBehavior?.AddSubscriber(this);
        Enable(false);
    }

    protected override void OnUpdate()
    {
        var from = Origin ?? Transform;
        var end = new Vector3(0, 0, Shots.Trace(Object, from.Position, from.Forward, out var hit, Longest, Mask) ? hit.Distance : Longest);
        Impact?.LocalPosition = end;
        if (Line is not { } line)
            return;
        line.Points.Clear();
        line.Points.AddRange([Vector3.Zero, end]);
        line.Renew();
    }
}
