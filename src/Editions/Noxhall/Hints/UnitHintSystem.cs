namespace Fairground.Noxhall;

/// <summary>What somebody of one team is told about somebody of another, or of his own, in some state.</summary>
/// <param name="IsInReach">It is said only where no wall is between them.</param>
public sealed record PlayerStateWithKey(string Key, PlayerState State, int ActorTeam, int ProcessorTeam, bool IsInReach = false);

/// <summary>The hints of a person.</summary>
public sealed class UnitHintSystem : HintSystemBase
{
    IPlayer? observed;
    bool isBehindWall;

    public List<PlayerStateWithKey> Interactables { get; init; } = [];

    public override void OnEnter(IPlayer player)
    {
        if (player == ProcessorPlayer)
            return;
        base.OnEnter(player);
        isBehindWall = IsBehindWall;
        Refresh();
    }

    protected override string ChooseKey(IPlayer actor) => ProcessorPlayer is { } other
        && Interactables.Find(row => (row.State, row.ActorTeam, row.ProcessorTeam) == (other.State, actor.Team, other.Team)) is { } found
        && !(found.IsInReach && isBehindWall)
        ? found.Key
        : "";

    protected override void OnStart()
    {
        observed = ProcessorPlayer;
        observed?.OnUpdateState += OnUpdateState;
    }

    protected override void OnUpdate()
    {
        if (!Activated || isBehindWall == IsBehindWall)
            return;
        isBehindWall = !isBehindWall;
        Refresh();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        observed?.OnUpdateState -= OnUpdateState;
    }

    bool IsBehindWall => GameManager?.Current is { } unit && FarmBuilding.HasWallBetween(unit.Transform.Position, Transform.Position);
}
