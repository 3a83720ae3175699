/*
 * Offers a unit to bots as something to attack: they ask whether it is available, and Execute
 * gives the asking bot an action that follows its transform.
 */
namespace Fairground.World;

// What a unit is to the bots of other teams: somebody to go after.
public abstract partial class UnitControllerBase : IInterestPointAI
{
    const float ChaseTime = 40;

    string IInterestPointAI.TypePoint => "attack";

    Transform IInterestPointAI.TransformInterest => Transform;

    bool IInterestPointAI.GetAvailable(long team) => team != Team;

    /// <summary>
    /// Without a Player the unit is available and not completed; a knocked one is neither.
    /// </summary>
    bool IInterestPointAI.GetAvailable() =>
        Player is not { State: PlayerState.Knocked or PlayerState.Imprisoned or PlayerState.Dead or PlayerState.Escaped };

    bool IInterestPointAI.GetCompleted() => Player is { State: PlayerState.Dead or PlayerState.Escaped };

    bool IInterestPointAI.Execute(AI ai)
    {
        if (ai.Team == Team)
            return false;
        ai.AddAction(AIStatus.Calmness, ActionsFactory.CreateFollow(Transform, ai, ChaseTime));
        return true;
    }
}
