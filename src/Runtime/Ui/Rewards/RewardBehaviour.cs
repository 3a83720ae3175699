using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Something in the world to be picked up. Whoever has had it can't have it again until it is put back.
/// </summary>
public class RewardBehaviour : BehaviourBase
{
    const long VibrationMilliseconds = 60;

    public ReferenceRewardUniversal? Reward { get; set; }

    public SoundGetter SoundOnGet { get; set; } = new();

    /// <summary>The number of a common effect; -1 for none.</summary>
    public int EffectOnGet { get; set; } = -1;

    /// <summary>Picks it up, whoever calls.</summary>
    public virtual void Get()
    {
        if (!Object.Active || Reward is null || Payer is not { } payer)
            return;
        // What a multiplying reward gives can't be told afterwards.
        var amount = Reward.GetAmount(payer);
        Reward.Pay(payer);
        if (!SoundOnGet.IsEmpty)
            SoundOnGet.Play(Transform, Transform.Position);
        if (EffectOnGet >= 0)
            Effects?.Play(EffectOnGet, Transform.Position, Quaternion.Identity);
        Object.Active = false;
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        StaticType.UI.Reaction(Message.RandomBonusBought, amount);
    }
}

/// <summary>Is picked up by touching it.</summary>
public sealed class RewardTrigger : RewardBehaviour, ITriggerEnter, IContactEnter
{
    /// <summary>Whom it is for. A part of a figure counts as the figure.</summary>
    public List<string> Tags { get; set; } = ["Player"];

    /// <summary>Whether it was for him.</summary>
    public bool Process(SceneObject visitor)
    {
        if (!Tags.Contains(visitor.Tag))
            return false;
        Get();
        return true;
    }

    void ITriggerEnter.OnTriggerEnter(Collider other) => Process(other.Object.Root);

    void IContactEnter.OnContactEnter(in Contact contact) => Process(contact.Other.Object.Root);
}
