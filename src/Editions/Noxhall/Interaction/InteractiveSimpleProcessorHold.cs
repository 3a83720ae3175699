using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Whoever stays with it finishes it, one at a time. Long works are interrupted by small games: see <see cref="HoldCheck"/>.
/// </summary>
public sealed partial class InteractiveSimpleProcessorHold : InteractiveSimpleProcessor
{
    IActor? user;
    Clamper? hands;
    float done;

    /// <summary>Left unfinished it begins anew, else it keeps what was done.</summary>
    public bool ResetOnStop { get; set; }

    /// <summary>Can be finished again and again.</summary>
    public bool Repeats { get; set; }

    /// <summary>Bots keep away while somebody of the other team is so near; 0 when they don't care.</summary>
    public float SafeDistance { get; set; }

    public override float CurrentTime => BaseTime * (1 - done);

    public override bool IsInProcess => user is not null;

    public override bool GetAvailable(IActor actor) => (user is null || user == actor) && (actor.IsMine || IsSafeFor(actor));

    public override bool IsBeingUsed(IActor? actor) => user is not null && (actor is null || actor == user);

    public override bool StartInteract(IActor actor, Clamper? multiplier)
    {
        if (!Available || Completed || user is not null)
            return false;
        (user, hands) = (actor, multiplier);
        BeginChecks();
        OnStartCallback?.Invoke(actor);
        return true;
    }

    /// <summary>Only whoever uses it can stop it.</summary>
    public override void StopInteract(IActor actor)
    {
        if (user != actor)
            return;
        user = null;
        CloseCheck(actor);
        if (ResetOnStop)
            Show(0);
        OnStop?.Invoke(actor);
        OnCompleteStop?.Invoke();
    }

    public override void ForceTimer(float percent, bool isDelta)
    {
        done = Math.Clamp(isDelta ? done + percent : percent, 0, 1);
        OnUpdateCallback?.Invoke(done);
    }

    public override void ForceTimer(Clamper part) => ForceTimer(part.Percent);

    protected override void OnStart()
    {
        base.OnStart();
        if (Check is not null)
            this.Hear(StaticType.UI);
    }

    protected override void OnUpdate()
    {
        if (user is not { } actor)
            return;
        if (!Available || !actor.IsAlive())
        {
            LetGo(actor);
            return;
        }
        var delta = Time.Delta * (hands?.Current ?? 1) / BaseTime;
        if (actor.IsMine)
            OnDeltaCallback?.Invoke(MathF.Min(delta, 1 - done));
        Show(MathF.Min(done + delta, 1));
        if (done >= 1)
            Finish(actor);
        else
            StepChecks(actor);
    }

    void Show(float part)
    {
        done = part;
        OnUpdateCallback?.Invoke(done);
        OnTimerCallback?.Invoke(done);
    }

    void Finish(IActor actor)
    {
        user = null;
        CloseCheck(actor);
        Completed = !Repeats;
        if (Repeats)
            Show(0);
        OnComplete?.Invoke(actor);
    }

    // An actor who is gone, or uses something else by now, won't stop this one himself.
    void LetGo(IActor actor)
    {
        if (actor.IsAlive())
            ForceStopInteraction(actor);
        StopInteract(actor);
    }

    bool IsSafeFor(IActor actor)
    {
        if (SafeDistance <= 0 || GameManager is null)
            return true;
        foreach (var enemy in GameManager.GetByTeam(1 - actor.Team))
        {
            if (Vector3.Distance(enemy.Transform.Position, Transform.Position) < SafeDistance)
                return false;
        }
        return true;
    }
}
