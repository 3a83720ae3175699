using System.Numerics;

namespace Fairground.World;

/// <summary>A set that aims from where the unit really is: what one sees of it comes a little later.</summary>
public abstract class AnimatorOfUnit : AnimatorLogic
{
    protected PController? Unit { get; private set; }

    public override void Init(AnimatorSystemBase animatorSystemBase)
    {
        base.Init(animatorSystemBase);
        Unit = animatorSystemBase.PController;
    }

    public override void Init(PController pController) => Unit = pController;

    public override bool Aim(Vector3 point) =>
        Unit is not null && Turn(point - Unit.Position, System.AngularSpd * Time.Delta);
}
