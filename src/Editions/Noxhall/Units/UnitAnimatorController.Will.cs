using System.Numerics;

namespace Fairground.Noxhall;

// Whether he can do what he wants to.
public sealed partial class UnitAnimatorController
{
    /// <summary>The match lets everybody go at the same moment, and stops them all at its end.</summary>
    [NotAuthored]
    public bool IsReleased
    {
        get;
        set
        {
            field = value;
            Release();
        }
    }

    /// <summary>Stands on his own feet, and the match is on.</summary>
    public bool CanAct => IsReleased && CurrentState is (PlayerState.Normal or PlayerState.Injured);

    /// <summary>Bots go only after whom they see.</summary>
    bool IInterestPointAI.GetAvailable(IActor actor) => Sight.Reaches(actor.Transform.Position, Transform.Position);

    void Release()
    {
        if (!CanAct)
        {
            StopApproach();
            ControlAxis = Vector3.Zero;
        }
        // Nobody pushes aside who can't step aside.
        Rigidbody?.IsKinematic = !CanAct;
        Actor?.SetEnabled(CanAct);
        AI?.Enabled = CanAct;
        TellAbilities();
    }
}
