using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Shows the way to the nearest thing that has to be done, as long as the player wants hints.</summary>
public sealed class WayPointer : UIBase
{
    /// <summary>From so many metres on one sees it.</summary>
    const float SeenFrom = 9;

    const float Interval = 0.5f;

    Transform? goal;

    /// <summary>Turned about the player. What hangs on it lies below its middle.</summary>
    public RectTransform Rotator { get; set; } = null!;

    protected override void OnStart() => Repeat(Choose, Interval);

    protected override void OnLateUpdate()
    {
        var way = goal.Alive() is { } target && GameManager?.Current is { } unit ? target.Position - unit.Transform.Position : default;
        Rotator.Object.Active = way.Length() > SeenFrom;
        if (!Rotator.Object.Active)
            return;
        // As the player sees it.
        way = Vector3.Transform(way, Quaternion.Inverse(MainCamera?.Transform.Rotation ?? Quaternion.Identity));
        Rotator.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Z)));
    }

    void Choose()
    {
        goal = null;
        // Whoever lies on the ground or sits in a cage goes nowhere.
        if (GameManager?.Me is { State: PlayerState.Knocked or PlayerState.Imprisoned })
            return;
        if (GameManager?.Current is not { Team: 0 } unit || MatchServices.Quests is not { } quests
            || Records.Hints.Data is not { Value: true })
            return;
        var wanted = quests.GetShown(unit.Team);
        goal = quests.GetByTeam(unit.Team, onlyActive: true)
            .Where(thing => thing.Available && wanted.Exists(quest => quest.ID == thing.QuestID))
            .MinBy(thing => Vector3.DistanceSquared(thing.Transform.Position, unit.Transform.Position))?.Transform;
    }
}
