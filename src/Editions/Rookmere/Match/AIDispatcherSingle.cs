using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Fills the town with everybody but the player: rivals, townspeople, and during the match whoever the police, the gangs
/// and the money vans send for.
/// </summary>
public sealed partial class AIDispatcherSingle : AIDispatcherBase
{
    /// <summary>Shares of a hundred: like everybody, and in an outfit of his own.</summary>
    const int LikeEverybody = 50;

    /// <summary>Bots know the places that lie this near to where they begin.</summary>
    const float Neighbourhood = 30;

    readonly List<AIGangs> bots = [];
    readonly List<ColliderInfo> pool = [];
    bool started;

    /// <summary>Rivals, once the player knows the game.</summary>
    public int BotsCount { get; set; } = 9;

    public int BotsInLesson { get; set; } = 2;

    /// <summary>Townspeople that a strong machine keeps ready; <see cref="Clamper.Current"/> is what this one can bear.</summary>
    public Clamper MaxNeutralsCount { get; set; } = new(40, 40, 40);

    /// <summary>Ten times those on the streets.</summary>
    public Clamper MaxNeutralsOnScene { get; set; } = new(240, 240, 240);

    /// <summary>Its streets are short, and its fences keep everybody together.</summary>
    public int TownspeopleInLesson { get; set; } = 6;

    /// <summary>Townspeople that come to where something is to be seen.</summary>
    public int KillBonus { get; set; } = 10;

    /// <summary>Of so many rivals, some stand before the player when bots look for somebody to shoot at.</summary>
    public (long Rank, int Count)[] RivalsBefore { get; set; } = [(3, 5), (long.MaxValue, 3)];

    /// <summary>How many a team was given.</summary>
    public Dictionary<int, int> Teams { get; } = [];

    public AIDispatcherSingle() => Nicks = [.. Nicknames.All];

    static DataUnitsPellix? Skins => Records.Skins.Data;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ProfileLoaded:
                SetPerformance((float)(Records.Performance.Data?.Value ?? 0));
                break;
            case Message.GamePhase when parameters.Get<GamePhase>() == GamePhase.Game:
                StartGame();
                break;
            case Message.GamePhase when parameters.Get<GamePhase>() == GamePhase.Result:
                EndGame();
                break;
            case Message.SetPage when parameters.Get<Page>() == Page.Base:
                DestroyBots();
                EndGame();
                break;
            case Message.SpawnCop:
                SpawnCop(parameters);
                break;
            case Message.SpawnGangMember when parameters.Get<GangComponent>() is { } gang:
                SpawnGangMember(parameters.Get<int>(), parameters.Get<Vector3>(), gang);
                break;
            case Message.SpawnCITGuard when parameters.Get<CITWayComponent>() is { } way:
                SpawnCITGuard(parameters.Get<int>(), parameters.Get<Vector3>(), way);
                break;
        }
    }

    /// <summary>Gives a body a part in the match and a mind of its own.</summary>
    public UnitComponent? SetBot(ColliderInfo bot, int team, DataUnitPellix skin)
    {
        if (GameManager?.PrepareToBattle(bot.Object, skin.ReferenceId, isMe: false, team) is not TopDownPController controller)
            return null;
        var isNobody = team == TeamColors.Nobody;
        var brain = new AIGangs
        {
            Neutral = isNobody,
            AttackDistance = isNobody ? 3 : 7,
            Spawns = RespawnController?.GetNear(TeamColors.Nobody, bot.Transform.Position, Neighbourhood, 3) ?? [],
        };
        bot.Object.Add(brain);
        controller.AI = brain;
        bots.Add(brain);
        Teams[team] = Teams.GetValueOrDefault(team) + 1;
        if (!isNobody)
            brain.SearchDistance = SearchDistanceOf(bot.Get<PlayerPellix>()?.Rank?.Level ?? 1, brain.SearchDistance);
        bot.Object.Name = $"Bot[{skin.ReferenceId}] {team}";
        bot.Init();
        bot.Spawned = true;
        return bot.Get<UnitComponent>();
    }

    /// <summary>Beginners have no patience, and look further for somebody to fight.</summary>
    static float SearchDistanceOf(long rank, float usual) => rank switch { <= 3 => 70, <= 6 => 40, _ => usual };

    public override void SetOwner(int oldTeam, int newTeam, AI bot)
    {
        Teams[oldTeam] = Teams.GetValueOrDefault(oldTeam) - 1;
        Teams[newTeam] = Teams.GetValueOrDefault(newTeam) + 1;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    void StartGame()
    {
        started = true;
        Teams.Clear();
        DevelopmentInfo?.StartAVG();
        if (Skins?.Neutral is not { } neutral)
            return;
        Populate(neutral);
        var count = TutorialSystem.IsComplete() ? BotsCount : BotsInLesson;
        for (var team = 1; team <= count; team++)
            SpawnBot(ChooseSkin(neutral), team);
        for (var i = 0; i < ActorComponent.Items.Count; i++)
            SpawnActor(ActorComponent.Items[i], team: i + 1);
        PutBehindRivals();
    }

    void EndGame()
    {
        if (!started)
            return;
        started = false;
        Measure();
        foreach (var bot in bots)
        {
            if (bot.Alive() is null)
                continue;
            bot.Enabled = false;
            bot.Get<TopDownPController>()?.Enabled = false;
        }
    }

    void DestroyBots()
    {
        foreach (var bot in bots)
            bot.Alive()?.Object.Destroy();
        foreach (var waiting in pool)
            waiting.Alive()?.Object.Destroy();
        bots.Clear();
        pool.Clear();
    }

    // Bots shoot at the first whom they find in reach: would the player be the first of all, all would choose him.
    void PutBehindRivals()
    {
        if (GameComponent.CurrentUnit is not { } mine)
            return;
        var rank = RankSystem?.Current?.Level ?? 1;
        var before = Array.Find(RivalsBefore, step => rank <= step.Rank).Count;
        if (before == 0)
            return;
        UnitComponent[] rivals =
        [
            .. UnitComponent.Items.Where(static unit => unit is { IsAi: true, IsCop: false, Gang: null, CitWay: null }),
        ];
        foreach (var unit in rivals.Skip(before).Prepend(mine))
            (unit.Enabled, unit.Enabled) = (false, true);
    }

    static DataUnitPellix ChooseSkin(DataUnitPellix neutral)
    {
        if (Chance.Range(0, 101) <= LikeEverybody)
            return neutral;
        var others = Skins!.Items.OfType<DataUnitPellix>()
            .Where(skin => skin != neutral && skin != Skins!.Current && skin.Reference?.ObjectGroup == ObjectGroup.None).ToList();
        return others.RandomElement() ?? neutral;
    }
}
