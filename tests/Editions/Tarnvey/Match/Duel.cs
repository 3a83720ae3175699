namespace Fairground.Tarnvey.Tests;

/// <summary>A whole match in the town as the player meets it, on a seed.</summary>
sealed class Duel : IDisposable, ISubscriber
{
    double begun, fallen;

    public Duel(int seed = 1, long experience = RankTable.Start)
    {
        Chance.Seed(seed);
        Game.Play(new Tarnvey());
        Game.Seconds(1);
        StaticType.Profile.Instance<IProfile>()!.Expa = (int)experience;
        StaticType.UI.Reaction(Message.UpdateProfileInfo);
        Master.AddSubscriber(this);
        StaticType.NetEventsDispatcher.AddSubscriber(this);
        StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
        PlayUntil(GamePhase.WaitingForStart);
    }

    /// <summary>What the player has done so far.</summary>
    public (int Frags, int Deaths) Deeds { get; private set; }

    /// <summary>Seconds from the fall of the curtain until somebody falls. Without anybody, the whole round.</summary>
    public double FirstFall => fallen - begun;

    public string Description { get; set; } = "";

    public TestGame Game { get; } = new(1280, 720);

    public static LocalMaster Master => StaticType.Master.Instance<LocalMaster>()!;

    public static IReadOnlyList<LocalSync> Seats => StaticType.Connector.Instance<LocalConnector>()!.Seats;

    public static SceneObject Me => Seats[0].Object;

    public static int ScoreOf(int team) => StaticType.GameRules.Instance<IGameRules>()?.Teams.GetValueOrDefault(team)?.Score ?? 0;

    /// <summary>Waits for a phase of the match, at most for the length of one.</summary>
    public void PlayUntil(GamePhase phase)
    {
        for (var end = Time.Now + 200; Master.Phase != phase && Time.Now < end;)
            Game.Frames(1);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        var (frags, deaths) = Deeds;
        if (message == Message.StatisticUpdate && parameters.Get<StatisticParameter>() is StatisticParameter.Frags)
            Deeds = (frags + 1, deaths);
        else if (message == Message.StatisticUpdate && parameters.Get<StatisticParameter>() is StatisticParameter.Deaths)
            Deeds = (frags, deaths + 1);
        else if (message == Message.NetMessageReceive)
            Watch(parameters.Get<NetEvent>(), (GamePhase)parameters.Int());
    }

    public void Dispose() => Game.Dispose();

    void Watch(NetEvent what, GamePhase phase)
    {
        if (what == NetEvent.GamePhase && phase == GamePhase.Game)
            (begun, fallen) = (Time.Now, 0);
        else if (fallen == 0 && (what == NetEvent.PlayerDead || (what == NetEvent.GamePhase && phase == GamePhase.Result)))
            fallen = Time.Now;
    }
}
