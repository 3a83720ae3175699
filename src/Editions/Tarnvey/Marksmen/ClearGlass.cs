using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Shots pass through friends, and so does the eye: one who would fill the player's glass or his whole view isn't seen.</summary>
public sealed class ClearGlass : BehaviourBase
{
    /// <summary>How wide somebody is with his rifle, in metres, and how much of the glass he may cover.</summary>
    const float Width = 0.9f, Most = 0.4f;

    /// <summary>Whoever is nearer stands in the player's face.</summary>
    const float Nearest = 1.6f;

    public FirstPersonCamera? Eyes { get; set; }

    protected override void OnUpdate()
    {
        if (Eyes is not { } eyes || StaticType.Connector.Instance<LocalConnector>() is not { } match)
            return;
        var camera = eyes.Camera;
        // The fallen looks at whoever has hit him, and that one may be far away too.
        var room = eyes.Interest is not null || eyes.Effecter is { InZoom: true }
            ? Width / (Most * 2 * MathF.Tan(float.DegreesToRadians(camera.Angle / 2)))
            : Nearest;
        foreach (var seat in match.Seats)
        {
            if (seat.IsMine || seat.Team != match.Team || seat.Get<Marksman>() is not { } friend)
                continue;
            var isInTheWay = DistanceTo(friend, camera.Transform.Position) < room;
            if (friend.IsSeenThrough != isInTheWay)
                friend.IsSeenThrough = isInTheWay;
        }
    }

    /// <summary>Whoever kneels has his back before his eyes, and not his head.</summary>
    static float DistanceTo(Marksman friend, Vector3 eye)
    {
        var (feet, head) = (friend.Transform.Position, friend.Get<Presence>()!.Eyes);
        return Vector3.Distance(head with { Y = Math.Clamp(eye.Y, feet.Y, MathF.Max(feet.Y, head.Y)) }, eye);
    }
}
