namespace Fairground.Noxhall;

/// <summary>What somebody of one team is told about somebody of another, or of his own, in some state.</summary>
public sealed record PlayerStateWithKey(string Key, PlayerState State, int ActorTeam, int ProcessorTeam);

/// <summary>The hints of a person.</summary>
public sealed class UnitHintSystem : HintSystemBase
{
    IPlayer? observed;

    public List<PlayerStateWithKey> Interactables { get; init; } = [];

    public override void OnEnter(IPlayer player)
    {
        if (player == ProcessorPlayer)
            return;
        base.OnEnter(player);
        Refresh();
    }

    protected override string ChooseKey(IPlayer actor) => ProcessorPlayer is { } other
        ? Interactables.Find(row => (row.State, row.ActorTeam, row.ProcessorTeam) == (other.State, actor.Team, other.Team))?.Key ?? ""
        : "";

    protected override void OnStart()
    {
        observed = ProcessorPlayer;
        observed?.OnUpdateState += OnUpdateState;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        observed?.OnUpdateState -= OnUpdateState;
    }
}
