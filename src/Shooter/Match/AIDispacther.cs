namespace Fairground.Shooter;

/// <summary>Fills the free seats of a room with bots, who join it one by one as players do. No game uses it yet.</summary>
public sealed class AIDispacther : AIDispatcherBase
{
    /// <summary>Bots have numbers above all players.</summary>
    const int FirstId = 8000;

    const float SecondsBetweenSpawns = 3;

    Routine? timerRoutine;
    Routine? spawnRoutine;

    /// <summary>Seconds in a room until the first bots come.</summary>
    public int TimeToInstantiation { get; set; } = 10;

    public int MaxBots { get; set; } = 9;

    /// <summary>Seconds until more come.</summary>
    public int InstantiationDelay { get; set; } = 10;

    [NotAuthored]
    public override string Description { get => $"[AIDispacther] {Name}"; set => Object.Name = value; }

    static IConnector? Connector => StaticType.Connector.Instance<IConnector>();

    static int FreeSeats => Connector is { } room ? room.MaxPlayersCount - room.PlayersCount : 0;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.LevelLoaded: spawnRoutine ??= Run(Spawn()); break;
            case Message.JoinRoom: timerRoutine = Run(Fill()); break;
            case Message.NetMessageReceive when parameters.Get<NetEvent>() == NetEvent.PrepareToStartBattle:
                Prepare(parameters.Int());
                break;
        }
    }

    public override void RemoveBot() => CurrentBots--;

    protected override void OnStart()
    {
        this.Hear(StaticType.Connector);
        this.Hear(StaticType.NetEventsDispatcher);
        this.Hear(StaticType.UI);
        this.Hear(StaticType.ScenesManager);
    }

    /// <param name="secondsLeft">Until the match begins. In the last one, nobody waits for players any more.</param>
    void Prepare(int secondsLeft)
    {
        const int late = 10, few = 3;
        if (secondsLeft <= late)
            AddBots(secondsLeft > 1 && FreeSeats > few ? FreeSeats / few : FreeSeats);
        timerRoutine?.Stop();
    }

    void AddBots(int count)
    {
        for (var i = 0; i < count; i++)
            AddBot();
    }

    void AddBot()
    {
        var name = $"bot_{CurrentBots}";
        Log.Told($"Bot Connected: {name}", this);
        CurrentBots++;
        StaticType.UI.Reaction(Message.Connected, name, CurrentBots + FirstId);
        Connector?.CheckOnStart();
    }

    IEnumerator<Wait> Fill()
    {
        const int few = 4, part = 5;
        yield return Wait.Seconds(TimeToInstantiation);
        while (CurrentBots < Math.Min(MaxBots, Connector?.MaxPlayersCount ?? 0))
        {
            if (FreeSeats > few)
                AddBots(FreeSeats / part);
            yield return Wait.Seconds(InstantiationDelay);
        }
    }

    IEnumerator<Wait> Spawn()
    {
        while (CurrentBots > 0)
        {
            Connector?.SpawnWithTeam(ai: true, weaponId: "");
            CurrentBots--;
            Log.Told($"Bot Instantiated: bot_{CurrentBots}", this);
            yield return Wait.Seconds(SecondsBetweenSpawns);
        }
    }
}
