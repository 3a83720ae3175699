namespace Fairground.Tarnvey;

/// <summary>
/// Makes of the events of a match what its other parts want to hear: the phase and the clock, who has hit whom, and who has won.
/// </summary>
public sealed class LocalMaster : StaticBehaviour, IMaster
{
    int kills;
    double lastHit = double.NegativeInfinity;

    public override StaticType StaticType => StaticType.Master;

    public CustomizeType[] SyncItems => [];

    [NotAuthored]
    public Clamper Timer { get; set; } = new(0);

    public bool TeamDamage { get; set; }

    /// <summary>Who falls rises again. Not while the result stands: it would close with the player's return.</summary>
    [NotAuthored]
    public bool Respawn { get; set; } = true;

    [NotAuthored]
    public int Team { get; set; }

    [NotAuthored]
    public GamePhase Phase { get; private set; }

    static IReadOnlyDictionary<int, TeamNet> Teams => StaticType.GameRules.Instance<IGameRules>()?.Teams ?? new Dictionary<int, TeamNet>();

    static LocalConnector? Room => StaticType.Connector.Instance<LocalConnector>();

    public INetPlayer? GetPlayerByOwnerID(int ownerId) => Room?.Find(ownerId)?.Get<INetPlayer>();

    public void AddHPSystem(IHitPointsSystem system) { }

    public void RemoveHPSystem(IHitPointsSystem system) { }

    public void TransmitKill(Transform killed) { }

    public void Damage(int performerId, int targetId, float damage, ColliderType colliderType)
    {
        if (GetPlayerByOwnerID(performerId) is not { IsMine: true } || Room?.Find(targetId)?.Get<HitBox>() is not { } target)
            return;
        Count(StatisticParameter.Damage, damage);
        // A blade meets many parts of a body at once, and a blast many people.
        if (Time.Now > lastHit)
            Count(StatisticParameter.Hits);
        lastHit = Time.Now;
        StaticType.UI.Reaction(
            Message.Hit, damage, target.Point, target.Transform, colliderType == ColliderType.Head ? colliderType : target.Zone);
    }

    /// <summary>Adds to what the player has done in this round.</summary>
    public void Count(StatisticParameter parameter, float value = 1) => Event(Message.StatisticUpdate, parameter, value, true);

    /// <summary>By the player, or by his scarecrow. Behind the curtain there is nobody to hit.</summary>
    public void CountShot()
    {
        if (Phase != GamePhase.Game)
            return;
        Count(StatisticParameter.Shots);
        // Whoever hits nobody reads that, and not nothing.
        Count(StatisticParameter.Hits, 0);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        // Whoever is back in the camp may have left in the middle of the game.
        if (message == Message.SetPage && parameters.Get<Page>() == Page.Base)
            (Phase, Respawn) = (GamePhase.WaitingForPlayers, true);
        if (message != Message.NetMessageReceive)
            return;
        switch (parameters.Get<NetEvent>())
        {
            case NetEvent.GamePhase: Enter((GamePhase)parameters.Int()); break;
            case NetEvent.Timer:
                Timer.Current = parameters.Int();
                Event(Message.Timer, (float)parameters.Int(), (int)Phase);
                break;
            case NetEvent.PlayerDead: TellDeath(parameters.Get<INetPlayer>(), parameters.Get<INetPlayer>(1)); break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.NetEventsDispatcher);
        this.Hear(StaticType.UI);
        AddSubscriber(StaticType.BattleRankSystem.Instance() as ISubscriber);
    }

    // Some read the phase as a word, some as its number.
    void Enter(GamePhase phase)
    {
        (Phase, Respawn) = (phase, phase != GamePhase.Result);
        Event(Message.GamePhase, phase, (int)phase);
        ShowTimeOf(phase);
        if (phase == GamePhase.WaitingForStart)
            BeginAnew();
        if (phase != GamePhase.Result)
            return;
        Room?.CountRound(Outcome);
        Event(Message.Result, true, Outcome, ResultContext.CalculatedResult);
    }

    // The clock strikes for the first time after a second, and would show the end of the phase before until then.
    static void ShowTimeOf(GamePhase phase)
    {
        if (StaticType.GameRules.Instance<GameRules>()?.TeamDeathmatchProcessor is { } rules)
            StaticType.UI.Reaction(Message.Timer, phase == GamePhase.Game ? rules.GameTime : rules.WaitTime, phase);
    }

    // What the screen still shows of the round before.
    void BeginAnew()
    {
        TellKills(0);
        StaticType.UI.Reaction(Message.SetTeamScore, 0, 0);
        StaticType.UI.Reaction(Message.SetTeamScore, 1, 0);
    }

    BattleResult Outcome => (ScoreOf(Team) - ScoreOf(1 - Team)) switch
    {
        > 0 => BattleResult.Victory,
        < 0 => BattleResult.Defeat,
        _ => BattleResult.Draw,
    };

    static int ScoreOf(int team) => Teams.GetValueOrDefault(team)?.Score ?? 0;

    void TellDeath(INetPlayer? dead, INetPlayer? performer)
    {
        if (dead is { IsMine: true })
            Count(StatisticParameter.Deaths);
        if (performer is not { IsMine: true } || dead == performer)
            return;
        Count(StatisticParameter.Frags);
        TellKills(kills + 1);
    }

    void TellKills(int count) => StaticType.UI.Reaction(Message.Kills, kills = count);
}
