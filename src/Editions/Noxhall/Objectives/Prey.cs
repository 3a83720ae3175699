namespace Fairground.Noxhall;

/// <summary>On a survivor: also who has got away is one less to hunt.</summary>
public sealed class Prey : BehaviourBase
{
    IPlayer? player;

    /// <summary>Completed by his death, or here.</summary>
    public QuestObject Objective { get; set; } = null!;

    protected override void OnStart()
    {
        player = GetAbove<IUnitController>()?.Player;
        player?.OnUpdateState += OnUpdateState;
    }

    protected override void OnDestroy() => player?.OnUpdateState -= OnUpdateState;

    void OnUpdateState(PlayerState state)
    {
        if (state == PlayerState.Escaped)
            Objective.ForceCompletion(changeAvailable: false);
    }
}
