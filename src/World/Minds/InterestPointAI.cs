using System.Numerics;

namespace Fairground.World;

/// <summary>A place that is worth a walk.</summary>
public sealed class InterestPointAI : BehaviourBase, IInterestPointAI
{
    const float FollowTime = 15, Near = 2;

    public string TypePoint { get; set; } = "";

    /// <summary>Where one goes; this very place unless another is named.</summary>
    public Transform? TransformInterest { get => field ?? Transform; set; }

    /// <summary>-1 for everybody.</summary>
    public int Team { get; set; }

    /// <summary>Who stands there already would never leave again.</summary>
    public bool GetAvailable(IActor actor) =>
        TransformInterest is not { } place || Vector3.Distance(actor.Transform.Position, place.Position) > Near;

    public bool GetAvailable(long team) => Team == -1 || Team == team;

    public bool Execute(AI ai)
    {
        if (!GetAvailable(ai.Team))
            return false;
        ai.AddAction(AIStatus.Calmness, AI.Actions.CreateFollow(TransformInterest!, ai, FollowTime));
        return true;
    }
}
