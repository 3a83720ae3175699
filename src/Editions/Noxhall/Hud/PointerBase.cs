using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Turns about the player and points to a place that he can't see from where he is, as long as he wants hints.</summary>
public abstract class PointerBase : UIBase
{
    const float Interval = 0.5f;

    protected const int Survivors = 0;

    /// <summary>What hangs on it lies below its middle.</summary>
    public RectTransform Rotator { get; set; } = null!;

    /// <summary>From so many metres on one sees the place itself, unless a roof is above it.</summary>
    protected virtual float SeenFrom => 9;

    protected Transform? Goal { get => field.Alive(); private set; }

    protected override void OnStart() => Repeat(Look, Interval);

    [MustCallBase]
    protected override void OnLateUpdate()
    {
        var way = Goal is { } target && GameManager?.Current is { } unit && !IsSeen(target.Position, unit.Transform.Position)
            ? target.Position - unit.Transform.Position : default;
        Rotator.Object.Active = way != default;
        if (!Rotator.Object.Active)
            return;
        // As the player sees it.
        way = Vector3.Transform(way, Quaternion.Inverse(MainCamera?.Transform.Rotation ?? Quaternion.Identity));
        Rotator.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Z)));
    }

    /// <summary>Null for nowhere.</summary>
    protected abstract Transform? Choose(IUnitController unit, IQuestDispatcher quests);

    bool IsSeen(Vector3 place, Vector3 from) => Vector3.Distance(place, from) <= SeenFrom && !FarmBuilding.Hides(place, from);

    // Whoever lies on the ground or sits in a cage goes nowhere, and after the night nobody does.
    void Look() =>
        Goal = GameManager is { Current: { } unit } and not GameManagerNoxhall { Phase: GamePhase.Result }
            && GameManager.Me is not { State: PlayerState.Knocked or PlayerState.Imprisoned }
            && MatchServices.Quests is { } quests && Records.Hints.Data is { Value: true }
            ? Choose(unit, quests)
            : null;
}
