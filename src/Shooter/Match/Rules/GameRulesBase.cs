namespace Fairground.Shooter;

/// <summary>
/// What all rules have in common: the phases and their clocks, who takes part, and what everybody is told of it. It hears of
/// everything through the dispatcher, also of what it has decided itself.
/// </summary>
public abstract class GameRulesBase : IGameRulesProcessor, ISubscriber
{
    const string Icon = "/Textures/BattleIcons/AssaultRifle01_Icon";

    readonly Dictionary<int, INetPlayer> players = [];
    readonly Dictionary<int, TeamNet> teams = [];
    bool isHeadShot;

    /// <summary>Seconds before the game, and those for which the result stands.</summary>
    public int WaitTime { get; set; } = 60;

    /// <summary>In seconds.</summary>
    public int GameTime { get; set; } = 60;

    /// <summary>With so many it begins.</summary>
    public int MinPlayers { get; set; } = 2;

    public int MaxPlayers { get; set; } = 6;

    [NotAuthored]
    public GamePhase Phase { get; private set; }

    public IReadOnlyDictionary<int, TeamNet> Teams => teams;

    [NotAuthored]
    public string Description { get => "[GameRulesBase]"; set { } }

    static INetEventsDispatcher? Dispatcher => StaticType.NetEventsDispatcher.Instance<INetEventsDispatcher>();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.NetMessageReceive)
            return;
        switch (parameters.Get<NetEvent>())
        {
            case NetEvent.GamePhase: Enter((GamePhase)parameters.Int()); break;
            case NetEvent.PlayerDead:
                isHeadShot = parameters.Get<bool>();
                // By their places: if one of them is missing, the other must not be taken for him.
                OnPlayerDeath(parameters.ElementAtOrDefault(1) as INetPlayer, parameters.ElementAtOrDefault(2) as INetPlayer);
                break;
            case NetEvent.PlayerInstatiated: OnPlayerLoaded(parameters.Get<INetPlayer>()); break;
            case NetEvent.PlayerExit: OnPlayerExit(parameters.Int()); break;
            case NetEvent.Timer: StaticType.UI.Reaction(Message.Timer, parameters.Int(), Phase); break;
        }
    }

    public virtual void Start() => StaticType.NetEventsDispatcher.AddSubscriber(this);

    public virtual void OnDestroy()
    {
        StaticType.NetEventsDispatcher.RemoveSubscriber(this);
        BehaviourBase.Coroutines?.StopStaticCoroutine(this);
    }

    // The phases, as the machine decides that leads the match.

    public virtual void OnStartWaiting() => Begin(GamePhase.WaitingForStart, WaitTime, OnStartGame);

    public virtual void OnStartGame() => Begin(GamePhase.Game, GameTime, OnEndGame);

    public virtual void OnEndGame()
    {
        Log.Told(nameof(OnEndGame));
        Phase = GamePhase.Result;
        Tell(Phase);
    }

    public virtual void OnStartExit()
    {
        Log.Told(nameof(OnStartExit));
        StaticType.Connector.Reaction(Message.Disconnect);
    }

    // Who takes part.

    public virtual void OnPlayerLoaded(INetPlayer? player)
    {
        if (player is null)
            return;
        players[player.Sync?.ViewID ?? 0] = player;
        Log.Told($"OnPlayerLoaded: {player.NickName}; {players.Count}/{MinPlayers}");
        Announce(player.NickName, "", "label_connected", player.TeamID);
        var isMaster = StaticType.Connector.Instance<IConnector>() is { IsMaster: true };
        if (isMaster && players.Count >= MinPlayers && Phase == GamePhase.WaitingForPlayers)
            OnStartWaiting();
    }

    public virtual void OnPlayerExit(int viewId)
    {
        if (!players.Remove(viewId, out var player))
            return;
        Announce(player.NickName, "", "label_disconnected", player.TeamID);
        teams.GetValueOrDefault(player.TeamID)?.Players.Remove(player);
    }

    public virtual void OnPlayerDeath(INetPlayer? player, INetPlayer? performer)
    {
        if (player is null)
            Log.Error("Player is null!");
        else if (performer is null)
            Log.Error("Performer is null!");
        else
            Announce(performer.NickName, player.NickName, "label_kill", performer.TeamID, isHeadShot);
    }

    /// <summary>The side of that number, which is there from the first question on.</summary>
    protected TeamNet GetTeam(int id)
    {
        if (!teams.TryGetValue(id, out var team))
            teams.Add(id, team = new TeamNet());
        return team;
    }

    static void Announce(string first, string second, string label, int team, bool headshot = false) =>
        StaticType.UI.Reaction(Message.BattleMessageRequest, first, second, label, Icon, team, headshot);

    static void Tell(GamePhase phase) => Dispatcher?.RaiseEventAll(NetEvent.GamePhase, (int)phase);

    void Begin(GamePhase phase, int seconds, Action next)
    {
        Log.Told($"{phase} begins");
        Phase = phase;
        Tell(phase);
        Count(seconds, next);
    }

    void Enter(GamePhase phase)
    {
        Phase = phase;
        StaticType.UI.Reaction(Message.Annoncement, $"label_{phase}");
        if (phase == GamePhase.Game)
            StaticType.UI.Reaction(Message.Result, false);
        if (phase != GamePhase.Result)
            return;
        StaticType.UI.Reaction(Message.Result, ResultContext.CalculatedResult, true);
        Count(WaitTime, OnStartExit);
    }

    /// <summary>There is one clock: a new one ends the former.</summary>
    void Count(int seconds, Action next) => BehaviourBase.Coroutines?.StartStaticCoroutine(this, Timer(seconds, next));

    static IEnumerator<Wait> Timer(int seconds, Action next)
    {
        while (seconds >= 1)
        {
            yield return Wait.Seconds(1);
            Dispatcher?.RaiseEventAll(NetEvent.Timer, --seconds);
        }
        next();
    }
}
