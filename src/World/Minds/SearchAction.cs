/*
 * ActionsFactory hands these out again after use, so Init, not a constructor, sets up each life.
 */
namespace Fairground.World;

/// <summary>Waits a while, and then looks around until there is something to do.</summary>
public sealed class SearchAction : AIActionBase
{
    bool enemy;
    float time;

    public override AIAction ActionType => AIAction.Search;

    public void Init(float seconds, AI owner, bool forEnemy)
    {
        // Comes first, since it also clears Owner.
        SetActionNumber();
        (time, Owner, enemy) = (seconds, owner, forEnemy);
    }

    public override void Process()
    {
        base.Process();
        // A lost owner gives null, which ends it too, but only after the wait.
        if (Elapsed >= time && Owner?.Search(enemy) != false)
            End();
    }

    public override string ToString() =>
        $"[Action::{ActionType}; Parameters: Enemy: {enemy}, Time: {Left}/{time}, {base.ToString()}]";
}
