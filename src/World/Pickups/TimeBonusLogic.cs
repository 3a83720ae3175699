namespace Fairground.World;

/// <summary>
/// Counts the seconds of a bonus. What it does to its actor is the actor's own business: he is told when it begins and ends.
/// </summary>
public abstract class TimeBonusLogic
{
    public abstract string Type { get; }

    /// <summary>In seconds, from its beginning.</summary>
    public virtual float Duration { get; set; }

    /// <summary>Seconds still to go.</summary>
    public virtual float Timer { get; set; }

    public bool Active { get; protected set; }

    public Picture? Sprite { get; set; }

    /// <param name="parameters">The first number is how long it lasts.</param>
    public virtual void Start(IBonusActor? actor, params object?[] parameters)
    {
        Duration = parameters.Get<float>();
        BehaviourBase.Coroutines?.StartStaticCoroutine(this, Action(actor));
    }

    public virtual void Begin(IBonusActor? actor)
    {
        Active = true;
        actor?.BeginBonus(Type, AtBegin);
    }

    public virtual void End(IBonusActor? actor)
    {
        if (!Active)
            return;
        Active = false;
        actor?.EndBonus(Type, AtEnd);
    }

    public virtual void Stop(IBonusActor? actor)
    {
        if (BehaviourBase.Coroutines is not { } routines)
            return;
        routines.StopStaticCoroutine(this);
        End(actor);
    }

    protected virtual object?[] AtBegin => [];

    protected virtual object?[] AtEnd => [];

    IEnumerator<Wait> Action(IBonusActor? actor)
    {
        Timer = Duration;
        yield return Wait.Frame;
        for (Begin(actor); Timer > 0; Timer -= Time.Delta)
            yield return Wait.FrameEnd;
        End(actor);
    }
}
