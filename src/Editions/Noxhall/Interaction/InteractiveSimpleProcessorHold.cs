using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Whoever stays with it finishes it, one at a time. Long works are interrupted by small games: see <see cref="HoldCheck"/>.
/// </summary>
public sealed class InteractiveSimpleProcessorHold : InteractiveSimpleProcessor, ISubscriber
{
    const float BotSuccess = 0.8f;

    IActor? user;
    Clamper? hands;
    float done;
    float untilCheck;
    int checks;
    bool isAsking;
    bool isWon;

    /// <summary>Left unfinished it begins anew, else it keeps what was done.</summary>
    public bool ResetOnStop { get; set; }

    /// <summary>Can be finished again and again.</summary>
    public bool Repeats { get; set; }

    /// <summary>Bots keep away while somebody of the other team is so near; 0 when they don't care.</summary>
    public float SafeDistance { get; set; }

    public HoldCheck? Check { get; set; }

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

    // The small games. The player plays his in a window, whose answer comes as a message; bots roll dice.

    [NotAuthored]
    public string Description { get => $"[{nameof(InteractiveSimpleProcessorHold)}] {Name}"; set => Object.Name = value; }

    /// <summary>Several of them hear of each game that ends: it was for the one that has asked.</summary>
    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (!isAsking || user is not { } actor)
            return;
        if (message == Message.MiniGameInspiration)
            Answer(actor, parameters.Get<bool>());
        // Whoever opens the menu over the game has missed it.
        else if (message == Message.SetPage && parameters.Get<Page>() != Check!.Page)
            Answer(actor, success: false);
    }

    void BeginChecks() => untilCheck = Check is null || (Check.Every <= 0 && isWon) ? float.PositiveInfinity : Check.After;

    void StepChecks(IActor actor)
    {
        untilCheck -= Time.Delta;
        // A question that the player is reading isn't swept away.
        if (untilCheck > 0 || isAsking || (actor.IsMine && UI?.CurrentPage == Page.ExitMenu))
            return;
        untilCheck = Check!.Every > 0 ? Check.Every : float.PositiveInfinity;
        Ask(actor);
    }

    void Ask(IActor actor)
    {
        var counter = Check!.CounterOf(checks++);
        if (!actor.IsMine)
        {
            Answer(actor, Chance.Range(0, 1f) < BotSuccess);
            return;
        }
        // Who lacks the ability is spared the game.
        if (GameManager?.Current?.GetUnlockedAbility(Check.Ability)?.Settings is not { } settings)
            return;
        isAsking = true;
        OnMiniGameIntervalCallback?.Invoke(actor, true, settings[SettingName.Duration] + settings[SettingName.DeltaTime] * counter);
        StaticType.UI.Reaction(Message.RequestPage, Check.Page, actor.CurrentInteractive, settings, counter);
    }

    void Answer(IActor actor, bool success)
    {
        isAsking = false;
        isWon |= success;
        ForceTimer(success ? Check!.Gain : -Check!.Loss, isDelta: true);
        OnMiniGameIntervalCallback?.Invoke(actor, false, 0);
        OnMiniGameInteractCallback?.Invoke(actor, success);
    }

    /// <summary>Neither won nor lost.</summary>
    void CloseCheck(IActor actor)
    {
        if (!isAsking)
            return;
        isAsking = false;
        OnMiniGameIntervalCallback?.Invoke(actor, false, 0);
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
    }
}
