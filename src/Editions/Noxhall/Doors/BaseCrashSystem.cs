namespace Fairground.Noxhall;

/// <summary>
/// Lets a thing be struck that somebody is mending: the further he has come, the more there is to break. What is done for good
/// can't be broken any more.
/// </summary>
public sealed class BaseCrashSystem : InteractiveSimpleProcessor
{
    IDamageProcessor? life;
    IInteractive? damage;
    IActor? user;
    bool blocked;

    protected override void OnStart()
    {
        base.OnStart();
        life = (Object.Parent ?? Object).GetBelow<IDamageProcessor>(alsoInactive: true);
        damage = Get<IInteractive>();
        life?.OnDeathCallback += Break;
        life?.OnChangeHPPercentCallback += Change;
        if (Object.Parent?.Get<IInteractiveProcessor>() is { } timer)
        {
            timer.OnTimerCallback += Change;
            timer.OnTimerCallback += percent => life?.ForceHP(percent);
            timer.Available = false;
        }
        Object.Parent?.Get<IInteractive>()?.OnComplete += Block;
    }

    public override bool StartInteract(IActor actor, Clamper? multiplier)
    {
        user = actor;
        life?.Transform?.Object.Active = true;
        return base.StartInteract(actor, multiplier);
    }

    public override void StopInteract(IActor actor)
    {
        base.StopInteract(actor);
        user = null;
        life?.Transform?.Object.Active = false;
    }

    public override bool IsBeingUsed(IActor? actor) => user is not null && (actor is null || actor == user);

    void Change(float percent)
    {
        OnUpdateCallback?.Invoke(percent);
        Available = percent > 0 && !blocked;
    }

    void Break()
    {
        OnUpdateCallback?.Invoke(0);
        End();
    }

    void Block()
    {
        blocked = true;
        End();
    }

    // Whoever stands there has his hands free for something else.
    void End()
    {
        Available = false;
        damage?.SetVisible(false);
        if (user.Alive() is { } actor)
            ForceStopInteraction(actor);
    }
}
