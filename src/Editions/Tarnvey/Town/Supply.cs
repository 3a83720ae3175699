namespace Fairground.Tarnvey;

/// <summary>Lets the player know that he has taken something, also when he had no need of it.</summary>
public sealed class Supply : BehaviourBase, ITriggerEnter
{
    // It is asked before the bonus beside it, which is gone once it was taken.
    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (other.Get<IUnitController>() is not { IsMine: true } || other.Get<IHitPointsSystem>() is not { HitPoints.Minimum: false })
            return;
        Sounds?.Play(SoundId.Resource);
        StaticType.UI.Reaction(Message.PickedUp);
    }
}
