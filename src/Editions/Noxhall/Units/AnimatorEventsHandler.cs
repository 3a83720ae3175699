namespace Fairground.Noxhall;

/// <summary>
/// The blow that every hunter's model can strike: its animator counts the time and calls the tool, whatever the figure looks
/// like meanwhile.
/// </summary>
static class AnimatorEventsHandler
{
    /// <summary>In seconds from the beginning.</summary>
    const float Swings = 0.25f, Lands = 0.45f, Ends = 1;

    public static AnimatorStates Blow => new()
    {
        new AnimatorState("Rest").When("Attack", 0),
        new AnimatorState("Attack").When("Attack", 1)
            .Change<SimpleDamageReceiver>(receiver => receiver.Swing, (receiver, swing) => receiver.Swing = swing, to: 1, seconds: Ends, from: 0)
            .Runs<AnimatorSystemBase>(system => system.Shoot(), at: Swings)
            .Runs<SimpleDamageReceiver>(receiver => receiver.DoDamage(), at: Lands)
            .Runs<AnimatorSystemBase>(system => system.Attack(0, 0), at: Ends)
            .Leaves(Leave),
    };

    /// <summary>The blow is over, also when something else has cut it short.</summary>
    static void Leave(Animator animator) => animator.GetAbove<SimpleDamageReceiver>()?.StopAttack();
}
