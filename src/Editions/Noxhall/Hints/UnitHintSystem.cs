namespace Fairground.Noxhall;

/// <summary>What somebody of one team is told about somebody of another, or of his own, in some state.</summary>
public sealed record PlayerStateWithKey(string Key, PlayerState State, int ActorTeam, int ProcessorTeam);

/// <summary>The hints of a person.</summary>
public sealed class UnitHintSystem : HintSystemBase
{
    IPlayer? observed, visitor;

    /// <summary>Whoever stands by.</summary>
    [NotAuthored]
    public IPlayer? ActorPlayer { get; set; }

    public List<PlayerStateWithKey> Interactables { get; init; } = [];

    public override void OnEnter(IPlayer player)
    {
        if (player == ProcessorPlayer)
            return;
        ActorPlayer = player;
        Follow(player);
        Activated = true;
        Show();
    }

    // Whoever lies on the ground or sits in a cage can do nothing about it.
    protected override string ChooseKey()
    {
        if (ActorPlayer is not { State: PlayerState.Normal or PlayerState.Injured } actor)
            return "";
        var other = ProcessorPlayer;
        var hint = Interactables.Find(row =>
            row.State == other?.State && row.ActorTeam == actor.Team && row.ProcessorTeam == other.Team);
        return hint?.Key ?? "";
    }

    protected override void OnStart()
    {
        observed = ProcessorPlayer;
        observed?.OnUpdateState += OnUpdateState;
    }

    protected override void OnDestroy()
    {
        observed?.OnUpdateState -= OnUpdateState;
        Follow(null);
    }

    void Follow(IPlayer? player)
    {
        visitor?.OnUpdateState -= OnUpdateState;
        visitor = player;
        visitor?.OnUpdateState += OnUpdateState;
    }

    void OnUpdateState(PlayerState state) => Refresh();
}
