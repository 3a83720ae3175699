using System.Numerics;

namespace Fairground.World;

/// <summary>A set that aims from where the unit really is: what one sees of it comes a little later.</summary>
public abstract class AnimatorOfUnit : AnimatorLogic
{
    PController? pController;

    public override void Init(AnimatorSystemBase animatorSystemBase)
    {
        base.Init(animatorSystemBase);
        pController = animatorSystemBase.PController;
    }

    public override void Init(PController pController) => this.pController = pController;

    public override bool Aim(Vector3 point) =>
        pController is not null && Turn(point - pController.Position, System.AngularSpd * Time.Delta);
}
