namespace Fairground.Tarnvey;

/// <summary>
/// The room of a match: three seats for each side, of which the player has the first. It brings the level and the bots, leads
/// from round to round, and back to the camp.
/// </summary>
public sealed partial class LocalConnector : StaticBehaviour, IConnector
{
    public const int Rounds = 3;

    const int SeatsOfSide = 3;

    /// <summary>Between the names of two who have come.</summary>
    const float SecondsBetweenSeats = 0.5f;

    IMapEntity? map;
    SceneLoad? level;
    Routine? filling, raising;
    bool isAtLogin;

    public override StaticType StaticType => StaticType.Connector;

    public bool IsMaster => true;

    public int Team => 0;

    /// <summary>Who has been announced.</summary>
    [NotAuthored]
    public int PlayersCount { get; private set; }

    public int MaxPlayersCount => 2 * SeatsOfSide;

    /// <summary>The level stands, and everybody is at his place in it.</summary>
    [NotAuthored]
    public bool IsReady { get; private set; } = true;

    /// <summary>Where the match takes place; null in the camp, and on the way there.</summary>
    public IMapEntity? Map => map;

    /// <summary>Of the match, from 1.</summary>
    [NotAuthored]
    public int Round { get; private set; }

    /// <summary>By the player's side, and by the other one. A draw is nobody's.</summary>
    [NotAuthored]
    public (int Own, int Others) RoundsWon { get; private set; }

    /// <summary>The last round is over.</summary>
    [NotAuthored]
    public bool IsDecided { get; private set; }

    static INetEventsDispatcher? Dispatcher => StaticType.NetEventsDispatcher.Instance<INetEventsDispatcher>();

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.SetPage: SignIn(parameters.Get<Page>()); break;
            case Message.ToBattle when map is null && parameters.Get<IMapEntity>() is { } chosen: Begin(chosen); break;
            case Message.LevelLoaded when map is not null && parameters.Get<IMapEntity>() == map: filling = Run(FillRoom()); break;
            case Message.Disconnect when map is not null: Run(GoOn()); break;
            case Message.ApplyWindowApply when map is not null && parameters.Get<bool>() && parameters.Get<Page>() == Page.Base:
                Leave();
                break;
        }
    }

    /// <summary>The rules count by themselves who is there.</summary>
    public void CheckOnStart() { }

    public void CountRound(BattleResult result)
    {
        var (own, others) = RoundsWon;
        RoundsWon = (own + (result == BattleResult.Victory ? 1 : 0), others + (result == BattleResult.Defeat ? 1 : 0));
        IsDecided = Round == Rounds;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        AddSubscriber(UI as ISubscriber);
        level = Scenes.Add(PathOf(SceneTable.Camp));
    }

    static string PathOf(string level) => $"Levels/{level}";

    // Nobody else says that a player has come.
    void SignIn(Page page)
    {
        var hasCome = isAtLogin && page == Page.Base;
        isAtLogin = page == Page.Login;
        if (hasCome)
            Event(Message.SignIn);
    }

    void Begin(IMapEntity chosen)
    {
        (map, Round, RoundsWon, IsDecided) = (chosen, 1, default, false);
        Exchange(chosen.Path);
    }

    /// <summary>Takes the present level away and brings another one, or the same anew.</summary>
    void Exchange(string next)
    {
        foreach (var dropped in Scenes.All<PickUpWeapon>().Where(static weapon => weapon.Object.Parent is null))
            dropped.Object.Destroy();
        foreach (var scarecrow in Scenes.All<Sentry>())
            scarecrow.Object.Destroy();
        foreach (var flying in Scenes.All<ShellBehavior>())
            flying.Object.Destroy();
        if (level?.Scene is { } former)
            Scenes.Remove(former);
        level = Scenes.Add(PathOf(next));
        raising?.Stop();
        raising = Run(Raise());
    }

    IEnumerator<Wait> Raise()
    {
        // All who have heard that it is there have had their first moment in it.
        const int framesToSettle = 3;
        IsReady = false;
        yield return Wait.Until(() => level is { IsDone: true });
        for (var i = 0; i < framesToSettle; i++)
            yield return Wait.Frame;
        IsReady = true;
    }

    IEnumerator<Wait> FillRoom()
    {
        var isNew = seats.Count == 1;
        PlayersCount = 0;
        foreach (var hideout in Scenes.All<HideoutSpawner>())
            hideout.Reaction(Message.Spawn);
        // Where there are no rules, there is nobody to play against.
        if (StaticType.GameRules.Instance() is null)
        {
            ArmPlayer();
            seats.ForEach(Place);
            yield break;
        }
        if (isNew)
        {
            Event(Message.JoinRoom);
            Event(Message.CreateRoom);
            ArmPlayer();
            seats.ForEach(Enrol);
        }
        else
        {
            Loadout.RaiseRifle(seats[0].Object);
        }
        seats.ForEach(Place);
        for (var i = 0; i < seats.Count; i++)
        {
            if (isNew)
                yield return Wait.Seconds(SecondsBetweenSeats);
            Announce(seats[i]);
        }
        Dispatcher?.RaiseEventAll(NetEvent.StartBattle);
    }

    void Announce(LocalSync seat)
    {
        PlayersCount++;
        Event(Message.Connected, seat.NickName, seat.ViewID);
        Dispatcher?.RaiseEventAll(NetEvent.PrepareToStartBattle, MaxPlayersCount - PlayersCount);
        Dispatcher?.RaiseEventAll(NetEvent.PlayerInstatiated, seat.Get<INetPlayer>());
    }

    // The same word comes when a round is over and when the player leaves: in the second case there is no map by then.
    IEnumerator<Wait> GoOn()
    {
        yield return Wait.FrameEnd;
        if (map is null)
            yield break;
        StaticType.UI.Reaction(Message.Result, false, ResultContext.CalculatedResult);
        if (++Round > Rounds)
        {
            Leave();
            yield break;
        }
        StaticType.UI.Reaction(Message.ToHangar);
        Exchange(map.Path);
    }

    void Leave()
    {
        map = null;
        filling?.Stop();
        foreach (var seat in seats)
        {
            GameManager?.RemoveController(seat.Get<IUnitController>()!);
            // The player's own unit goes with the page.
            if (!seat.IsMine)
                seat.Object.Destroy();
        }
        seats.Clear();
        StaticType.UI.Reaction(Message.ToHangar);
        Exchange(SceneTable.Camp);
        Run(OpenCamp());
    }

    // The stand has to be there before somebody can be shown on it.
    IEnumerator<Wait> OpenCamp()
    {
        yield return Wait.Until(() => level is { IsDone: true });
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }
}
