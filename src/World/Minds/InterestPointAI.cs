namespace Fairground.World;

/// <summary>A place that is worth a walk.</summary>
public sealed class InterestPointAI : BehaviourBase, IInterestPointAI
{
    const float FollowTime = 15;

    public string TypePoint { get; set; } = "";

    /// <summary>Where one goes; this very place unless another is named.</summary>
    public Transform? TransformInterest { get => field ?? Transform; set; }

    /// <summary>-1 for everybody.</summary>
    public int Team { get; set; }

    public bool GetAvailable(long team) => Team == -1 || Team == team;

    public bool Execute(AI ai)
    {
        if (!GetAvailable(ai.Team))
            return false;
        ai.AddAction(AIStatus.Calmness, ActionsFactory.CreateFollow(TransformInterest!, ai, FollowTime));
        return true;
    }
}
