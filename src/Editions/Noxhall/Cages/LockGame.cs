namespace Fairground.Noxhall;

/// <summary>
/// The player can try to open his cage from inside, and after a while again. Each further cage is harder. Meanwhile he hears who
/// is on the way to him.
/// </summary>
public sealed class LockGame : BehaviourBase, ISubscriber
{
    /// <summary>Seconds until he has come to himself.</summary>
    const float Delay = 6;

    /// <summary>And until his hands are calm enough for another try.</summary>
    const float NextTry = 20;

    const float LookEvery = 1;

    int cages;
    bool isOpen;
    Routine? wait, watch;

    public SimpleHPSystem? Life { get; set; }

    [NotAuthored]
    public string Description { get => nameof(LockGame); set { } }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.EndGame)
            Close();
        // Another page has covered it: that was his chance.
        else if (message == Message.SetPage && parameters.Get<Page>() != Page.MiniGameCage && isOpen)
            TryLater();
        if (message != Message.MiniGameCage || !isOpen)
            return;
        isOpen = false;
        if (Life is not { Imprisoned: true, IsDeadComplete: false } life)
            return;
        if (parameters.Get<bool>())
            Scenes.First<CagesContainer>()?.GetMyCage(life)?.ForceFreeUnit();
        else
            TryLater();
    }

    void TryLater()
    {
        isOpen = false;
        wait?.Stop();
        if (Life is { Imprisoned: true, IsDeadComplete: false } life)
            wait = Run(Open(life, NextTry));
    }

    protected override void OnStart()
    {
        if (Life is not { IsMine: true } life)
            return;
        this.Hear(StaticType.UI);
        life.OnImprisonedCallback += () =>
        {
            cages++;
            wait = Run(Open(life, Delay));
            watch?.Stop();
            watch = Run(WatchFriends(life));
        };
        life.OnRespawnCallback += _ => Close();
        life.OnDeathCompleteCallback += Close;
    }

    // Each of them is told of once in a cage. The hunter, who comes to make the lock harder, is no help.
    static IEnumerator<Wait> WatchFriends(SimpleHPSystem life)
    {
        var told = new HashSet<IUnitController>();
        while (life is { Imprisoned: true, IsDeadComplete: false })
        {
            if (Scenes.First<CagesContainer>()?.GetMyCage(life) is { } cage)
            {
                foreach (var friend in (GameManager as GameManagerNoxhall)?.People ?? [])
                {
                    if (friend is { Team: 0, AI: AINoxhall { CurrentInterestPoint: Component goal } } && goal.GetAbove<Cage>() == cage
                        && told.Add(friend))
                        Tell(string.Format("match.coming".Translate(), friend.Design?.Name.Translate()));
                }
            }
            yield return Wait.Seconds(LookEvery);
        }
    }

    static void Tell(string text) => StaticType.UI.Reaction(Message.InformerShow, text, "", 2.5f, Color.White);

    IEnumerator<Wait> Open(SimpleHPSystem life, float delay)
    {
        yield return Wait.Seconds(delay);
        yield return Wait.Until(static () => UI?.CurrentPage != Page.ExitMenu);
        if (GetAbove<IUnitController>()?.GetUnlockedAbility(AbilityTable.Cage) is not { } ability)
            yield break;
        isOpen = true;
        StaticType.UI.Reaction(Message.RequestPage, Page.MiniGameCage, ability.Settings, cages - 1, life);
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
