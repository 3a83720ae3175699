namespace Fairground.Noxhall;

/// <summary>The player can try once to open his cage from inside. Each further cage is harder.</summary>
public sealed class LockGame : BehaviourBase, ISubscriber
{
    /// <summary>Seconds until he has come to himself.</summary>
    const float Delay = 6;

    int cages;
    bool isOpen;
    Routine? wait;

    public SimpleHPSystem? Life { get; set; }

    [NotAuthored]
    public string Description { get => nameof(LockGame); set { } }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.EndGame)
            Close();
        // Another page has covered it: that was his chance.
        else if (message == Message.SetPage && parameters.Get<Page>() != Page.MiniGameCage)
            isOpen = false;
        if (message != Message.MiniGameCage || !isOpen)
            return;
        isOpen = false;
        if (parameters.Get<bool>() && Life is { Imprisoned: true, IsDeadComplete: false } life)
            Scenes.First<CagesContainer>()?.GetMyCage(life)?.ForceFreeUnit();
    }

    protected override void OnStart()
    {
        if (Life is not { IsMine: true } life)
            return;
        this.Hear(StaticType.UI);
        life.OnImprisonedCallback += () => wait = Run(Open(life));
        life.OnRespawnCallback += _ => Close();
        life.OnDeathCompleteCallback += Close;
    }

    IEnumerator<Wait> Open(SimpleHPSystem life)
    {
        yield return Wait.Seconds(Delay);
        yield return Wait.Until(static () => UI?.CurrentPage != Page.ExitMenu);
        if (GetAbove<IUnitController>()?.GetUnlockedAbility(AbilityTable.Cage) is not { } ability)
            yield break;
        isOpen = true;
        StaticType.UI.Reaction(Message.RequestPage, Page.MiniGameCage, ability.Settings, cages++, life);
    }

    // Friends came first, or it is too late: for him, or for all.
    void Close()
    {
        wait?.Stop();
        if (!isOpen)
            return;
        isOpen = false;
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
    }
}
