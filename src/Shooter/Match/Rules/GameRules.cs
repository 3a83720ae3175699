namespace Fairground.Shooter;

/// <summary>What a match is about.</summary>
public enum Rules
{
    None = 0,
    BattleRoyale = 1,
    Deathmatch = 2,
    TeamDeathmatch = 3,
}

public interface IGameRules
{
    /// <summary>The sides by their numbers.</summary>
    IReadOnlyDictionary<int, TeamNet> Teams { get; }
}

/// <summary>One kind of rules.</summary>
public interface IGameRulesProcessor : IGameRules
{
    void Start();

    void OnDestroy();

    void OnStartGame();

    void OnPlayerDeath(INetPlayer? player, INetPlayer? performer);

    void OnPlayerLoaded(INetPlayer? player);
}

/// <summary>Leads a match from the first player to the result. It comes and goes with the level that is played.</summary>
public sealed class GameRules : StaticBehaviour, IGameRules
{
    static readonly Dictionary<int, TeamNet> nobody = [];

    IGameRulesProcessor? processor;

    public Rules Rules { get; set; } = Rules.TeamDeathmatch;

    public BattleRoyaleProcessor BattleRoyaleProcessor { get; } = new();

    public DeathmatchProcessor DeathmatchProcessor { get; } = new();

    public TeamDeathmatchProcessor TeamDeathmatchProcessor { get; } = new();

    public override StaticType StaticType => StaticType.GameRules;

    /// <summary>Null where there are no rules.</summary>
    public IGameRulesProcessor? Processor => processor ??= Rules switch
    {
        Rules.BattleRoyale => BattleRoyaleProcessor,
        Rules.Deathmatch => DeathmatchProcessor,
        Rules.TeamDeathmatch => TeamDeathmatchProcessor,
        _ => null,
    };

    public IReadOnlyDictionary<int, TeamNet> Teams => Processor?.Teams ?? nobody;

    public void OnStartGame() => Processor?.OnStartGame();

    public void OnPlayerLoaded(INetPlayer? player) => Processor?.OnPlayerLoaded(player);

    public void OnPlayerDeath(INetPlayer? player, INetPlayer? performer) => Processor?.OnPlayerDeath(player, performer);

    protected override void OnStart() => Processor?.Start();

    protected override void OnDestroy() => Processor?.OnDestroy();
}
