using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Somebody whose name appears when one looks at him.</summary>
public interface IHighlightable
{
    string Label { get; }

    /// <summary>Over which the name stands.</summary>
    Transform Pivot { get; }

    int Team { get; }

    bool IsOn { get; }

    /// <summary>Something may hide him from the player just now.</summary>
    bool IsSeen => true;

    void On(Color color);

    void Off();
}

/// <summary>Knows what the sides of a match look like.</summary>
public interface ITeamManager
{
    Color GetColor(int team);
}

/// <summary>Lights up whoever is in the middle of the screen.</summary>
public sealed class RaycastHighlighter : Component, ISender
{
    const float Reach = 500;

    IHighlightable? hoByHover;

    /// <summary>Null for the one through which the player sees.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Looks through the same glass as this one.</summary>
    public Camera? FovCamera { get; set; }

    public LayerMask Mask { get; set; } = Shots.Targets;

    /// <summary>Where the last look ended.</summary>
    public Vector3 Point { get; private set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[RaycastHighlighter] {Name}"; set => Object.Name = value; }

    protected override void OnStart()
    {
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
    }

    /// <summary>He never lights up himself.</summary>
    SceneObject Own => BehaviourBase.GameManager?.CurrentTransform?.Object ?? Object;

    protected override void OnUpdate()
    {
        if ((Camera ?? BehaviourBase.MainCamera?.Camera) is not { } camera)
            return;
        camera.Angle = FovCamera?.Angle ?? camera.Angle;
        var look = camera.RayThrough(Vector2.Truncate(Display.Size / 2));
        var isHit = Shots.Look(Own, look.Origin, look.Direction, out var hit, Reach, Mask);
        Point = isHit ? hit.Point : Point;
        Set(isHit ? hit.Object.Root.Get<IHighlightable>() : null);
    }

    protected override void OnDisable() => Set(null);

    void Set(IHighlightable? candidate)
    {
        if (candidate == hoByHover)
            return;
        if (hoByHover is { } former)
        {
            former.Alive()?.Off();
            Subscribers.Tell(Message.Highlighted, []);
        }
        hoByHover = candidate;
        if (candidate is null)
            return;
        candidate.On(StaticType.TeamManager.Instance<ITeamManager>()?.GetColor(candidate.Team) ?? Color.White);
        Subscribers.Tell(Message.Highlighted, [candidate]);
    }
}
