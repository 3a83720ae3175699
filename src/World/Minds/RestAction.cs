/*
 * Lets time pass, counted from its first step rather than from its making.
 */
namespace Fairground.World;

/// <summary>Stands still for some seconds.</summary>
public sealed class RestAction : AIActionBase
{
    readonly float time;

    public RestAction(float seconds, AI owner) => (time, Owner) = (seconds, owner);

    public override AIAction ActionType => AIAction.Rest;

    public override void Process()
    {
        base.Process();
        // With 0 or less, the first step already ends it.
        if (Elapsed >= time)
            End();
    }

    public override string ToString() => "{Action::Rest}";
}
