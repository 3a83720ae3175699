using System.Numerics;

namespace Fairground.World;

/// <summary>A set without parameters: whole clips are played by their names.</summary>
public sealed class AnimatorAnimation : AnimatorOfUnit
{
    float oldSpeed;

    public override void Move(Vector3 direction, float speed)
    {
        if (speed == oldSpeed)
            return;
        oldSpeed = speed;
        System.Animation?.Play(speed > 0.5f ? "run" : speed > 0 ? "walk" : "idle");
    }
}
