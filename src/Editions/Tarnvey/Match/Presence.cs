/*
 * Gathers posture and shots from the animation messages of its own marksman, and his speed from
 * the way he covers in each step. OnStart enters him among the connector's Marks and OnDestroy
 * takes him out again. A shot of the player goes from Reaction through CountShot to Warn, which
 * writes Attacker and AttackedAt into the Presence of enemies near its line. Those two are thus
 * set from another marksman's instance, and nothing here clears them.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What others notice of a marksman.</summary>
public sealed class Presence : Component, ISubscriber, IMark
{
    /// <summary>A duel among bots is nothing to the player.</summary>
    const float LureOfPlayer = 20;

    const float EyeHeight = 1.56f, LowEyeHeight = 0.86f, HeadHeight = 0.5f;

    /// <summary>
    /// Null until OnStart has run, so Head and Chest must not be asked before.
    /// </summary>
    Transform head = null!, chest = null!;
    Vector3 lastPosition;

    public bool IsLow { get; private set; }

    /// <summary>By the clock of the run.</summary>
    public double LastShot { get; private set; } = double.NegativeInfinity;

    /// <summary>Who has fired at him last.</summary>
    [NotAuthored]
    public Presence? Attacker { get => field.Alive(); set; }

    /// <summary>When somebody last fired at him.</summary>
    public double AttackedAt { get; private set; } = double.NegativeInfinity;

    public Vector3 Eyes => Transform.Position + (IsLow ? LowEyeHeight : EyeHeight) * Vector3.UnitY;

    public Vector3 Head => head.Position + HeadHeight / 2 * head.Up;

    public Vector3 Chest => chest.Position;

    public Transform ChestPlace => chest;

    /// <summary>In metres a second.</summary>
    public float Speed { get; private set; }

    public int Team => Life.Team;

    public float Lure => IsPlayer ? LureOfPlayer : 0;

    /// <summary>
    /// Whether he still exists is asked first, so that Life is not looked up on an object already
    /// destroyed.
    /// </summary>
    public bool IsDead => !this.IsAlive() || Life.HitPoints.Minimum;

    public bool IsPlayer { get; private set; }

    [NotAuthored]
    public string Description { get => $"[Presence] {Name}"; set => Object.Name = value; }

    static LocalConnector? Room => StaticType.Connector.Instance<LocalConnector>();

    HitPointsSystem Life => field ??= Get<HitPointsSystem>()!;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.AnimationRequest)
            return;
        var request = parameters.Get<AnimationType>();
        if (request == AnimationType.Crouch)
            IsLow = parameters.Get<bool>();
        else if (request == AnimationType.Shoot && parameters.Int() == 1)
            CountShot();
    }

    /// <summary>Whom a shot that way passes closely knows who has fired.</summary>
    public void Warn(Vector3 way)
    {
        const float near = 2.5f;
        foreach (var seat in Room?.Seats ?? [])
        {
            // With a way of length one, the cross product is as long as the chest is far from the
            // line of the shot. An enemy 30 metres ahead and 2 to the side gives 2, and is warned.
            if (seat.Team != Team && seat.Get<Presence>() is { } other && Vector3.Cross(other.Chest - Eyes, way).Length() < near)
                (other.Attacker, other.AttackedAt) = (this, Time.Now);
        }
    }

    protected override void OnStart()
    {
        Room?.Marks.Add(this);
        (head, chest) = (Part(Bones.Head), Part(Bones.Chest));
        IsPlayer = Get<IUnitController>()?.IsMine == true;
        // Without this the first step would measure from the origin and show a great speed.
        lastPosition = Transform.Position;
        Get<IAnimatorHandler>()?.AddSubscriber(this);
    }

    protected override void OnDestroy() => Room?.Marks.Remove(this);

    protected override void OnStep()
    {
        const float haste = 0.2f;
        var here = Transform.Position;
        // Each step goes a fifth of the way to the measured speed, which smooths jerks: from rest
        // to 5 it reads 1, then 1.8, then 2.44.
        Speed = float.Lerp(Speed, Vector3.Distance(here, lastPosition) / Time.Step, haste);
        lastPosition = here;
    }

    void CountShot()
    {
        LastShot = Time.Now;
        if (!IsPlayer)
            return;
        StaticType.Master.Instance<LocalMaster>()?.CountShot();
        StaticType.UI.Reaction(Message.Shot);
        if (BehaviourBase.MainCamera is { } eyes)
            Warn(eyes.Camera.Transform.Forward);
    }

    /// <summary>
    /// A model without that bone gives its own root, so head and chest are set in any case.
    /// </summary>
    Transform Part(string name) => Object.Descendant(name)?.Transform ?? Transform;
}
