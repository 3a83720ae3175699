using System.Numerics;

namespace Fairground.Rookmere;

// Thrown off a motorbike. What one sees of the unit flies and falls; the rest of it comes after.
public sealed partial class TopDownPController
{
    /// <summary>Labels stand over the hips, above where a standing head would be.</summary>
    const float LabelRise = 2;

    static readonly AnimatorKey flight = "FlyFromBike";

    Transform? flyingHips;

    /// <summary>Nobody hits it, and it does nothing, until it has got up.</summary>
    public bool IsFlying => flyingHips.IsAlive();

    /// <summary>From its place in the air, until it stands where it came down.</summary>
    /// <param name="forward">Where it looks, also afterwards.</param>
    public IEnumerator<Wait> Fly(Vector3 place, Vector3 forward, Vector3 speed, float seconds)
    {
        PutAt(place);
        SetSolid(false);
        Model.Transform.Rotation = Angles.Look(forward with { Y = 0 });
        ShowRing(false);
        var doll = Model.GetOrAdd<Ragdoll>();
        doll.Fall(speed);
        flyingHips = Model.Descendant(Figure.Hips)?.Transform;
        yield return Wait.Seconds(seconds);
        if (IsLeaving || unit is { Lives: <= 0 })
            yield break;
        Land(doll, forward);
    }

    void Land(Ragdoll doll, Vector3 forward)
    {
        var ground = Navigation?.GetPoint(Position, out var near) == true ? near : Position;
        doll.Rise();
        flyingHips = null;
        unit?.OutPos = Vector3.Zero;
        PutAt(ground);
        Model.Transform.Rotation = Angles.Look(forward with { Y = 0 });
        AnimatorSystem.Animator?.Fire(flight);
        ShowRing(true);
        SetSolid(true);
    }

    void ShowRing(bool isShown) => Model.Child(FriendOrFoeSystem.RingName)?.Active = isShown;

    void FollowHips(Transform hips)
    {
        Position = Transform.Position = hips.Position with { Y = 0 };
        unit?.OutPos = Position with { Y = hips.Position.Y + LabelRise };
    }
}
