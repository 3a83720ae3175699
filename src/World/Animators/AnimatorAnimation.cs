using System.Numerics;

namespace Fairground.World;

/// <summary>A set without parameters: whole clips are played by their names.</summary>
public sealed class AnimatorAnimation : AnimatorLogic
{
    PController? pController;
    float oldSpeed;

    public override void Init(AnimatorSystemBase animatorSystemBase)
    {
        base.Init(animatorSystemBase);
        pController = animatorSystemBase.PController;
    }

    public override void Init(PController pController) => this.pController = pController;

    public override void Move(Vector3 direction, float speed)
    {
        if (speed == oldSpeed)
            return;
        oldSpeed = speed;
        System.Animation?.Play(speed > 0.5f ? "run" : speed > 0 ? "walk" : "idle");
    }

    public override bool Aim(Vector3 point) =>
        pController is not null && Turn(point - pController.Position, System.AngularSpd * Time.Delta);
}
