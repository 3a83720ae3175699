namespace Fairground.Noxhall;

/// <summary>Rides with the player's unit and listens to what things and people have to say to him.</summary>
public sealed class SimpleHintActor : BehaviourBase, IHintActor, ITriggerEnter, ITriggerExit
{
    [NotAuthored]
    public IPlayer? ActorPlayer { get; set; }

    public void Disable() => Object.Active = false;

    public void DestroySelf() => Object.Destroy();

    // Bots need no hints, and the player none of theirs.

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (ActorPlayer is { IsMine: true } player)
            other.Object.Get<IHintProcessor>()?.OnEnter(player);
    }

    void ITriggerExit.OnTriggerExit(Collider other)
    {
        if (ActorPlayer is { IsMine: true })
            other.GetAbove<IHintProcessor>()?.OnExit();
    }
}
