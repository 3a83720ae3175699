namespace Fairground.Noxhall;

// The small games. The player plays his in a window, whose answer comes as a message; bots roll dice.
public sealed partial class InteractiveSimpleProcessorHold : ISubscriber
{
    const float BotSuccess = 0.8f;

    float untilCheck;
    int checks;
    bool isAsking;
    bool isWon;

    public HoldCheck? Check { get; set; }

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
