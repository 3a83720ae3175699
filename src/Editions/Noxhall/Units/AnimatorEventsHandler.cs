namespace Fairground.Noxhall;

/// <summary>
/// The blow that every hunter strikes, whatever he looks like: his animator counts the time, and calls the tool when it lands
/// and when it is over.
/// </summary>
static class AnimatorEventsHandler
{
    /// <summary>In seconds from the beginning.</summary>
    const float Swings = 0.25f, Lands = 0.45f, Ends = 1;

    /// <summary>Beside whatever his figure plays by itself.</summary>
    const int Layer = 1;

    /// <summary>Teaches it to a model that has just come.</summary>
    public static void Teach(SceneObject model)
    {
        model.GetOrAdd<SimpleDamageReceiver>();
        var animator = model.GetOrAdd<Animator>();
        AnimatorStates states = [.. animator.States, Rest, Blow];
        animator.States = states;
    }

    static AnimatorState Rest => new AnimatorState("Rest").InLayer(Layer).AtStart().When("Attack", 0);

    static AnimatorState Blow => new AnimatorState("Attack")
        .InLayer(Layer)
        .When("Attack", 1)
        .Change<SimpleDamageReceiver>(
            receiver => receiver.Swing, (receiver, swing) => receiver.Swing = swing, to: 1, seconds: Ends, from: 0)
        .Runs<AnimatorSystemBase>(system => system.Shoot(), at: Swings)
        .Runs<SimpleDamageReceiver>(receiver => receiver.DoDamage(), at: Lands)
        .Runs<AnimatorSystemBase>(system => system.Attack(0, 0), at: Ends)
        .Leaves(animator => animator.GetAbove<SimpleDamageReceiver>()?.StopAttack());
}
