using System.Numerics;

namespace Fairground.Shooter;

/// <summary>
/// An arm or a leg in one piece. It hangs down from its joint, turns about it, and is as long as it has to be: toys reach
/// everything.
/// </summary>
public sealed class Limb : Component
{
    /// <summary>How quickly it takes hold and lets go.</summary>
    const float Haste = 16;

    Transform? goal;
    float weight;

    public IKGoal Goal { get; set; }

    /// <summary>From the joint to its end, while nobody pulls at it.</summary>
    public float Length { get; set; } = 0.5f;

    /// <summary>The hand at its end, where that turns by itself. It doesn't hang on the limb, which would stretch it.</summary>
    public Transform? Hand { get; set; }

    /// <summary>Where the hand is as long as it holds nothing; without such a place, the limb stays as it is posed.</summary>
    public Transform? Free { get; set; }

    bool isReaching;

    public void Reach(Transform place) => (goal, isReaching) = (place, true);

    public void LetGo() => isReaching = false;

    /// <summary>Once a frame, when everything else has moved.</summary>
    public void Follow()
    {
        weight = Easing.Towards(weight, isReaching && goal.IsAlive() ? 1 : 0, Haste);
        if (weight == 0 && Free is null)
        {
            Transform.LocalScale = Vector3.One;
            return;
        }
        var held = goal.Alive() ?? Free ?? Transform;
        var free = Free ?? held;
        var position = Vector3.Lerp(free.Position, held.Position, weight);
        Point(position, Free is null ? weight : 1);
        if (Hand is not { } hand)
            return;
        hand.Position = position;
        hand.Rotation = Quaternion.Slerp(free.Rotation, held.Rotation, weight);
    }

    void Point(Vector3 place, float part)
    {
        var way = place - Transform.Position;
        var length = way.Length() / Transform.WorldScale.X;
        if (length < 0.01f)
            return;
        var turned = Between(-Transform.Up, Vector3.Normalize(way)) * Transform.Rotation;
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, turned, part);
        Transform.LocalScale = new(1, float.Lerp(1, length / Length, part), 1);
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Between(Vector3 from, Vector3 to) => Vector3.Dot(from, to) is > -0.999f and var alike
        ? Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + alike))
        : Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(from, new(from.Y, from.Z, -from.X))), MathF.PI);
}
