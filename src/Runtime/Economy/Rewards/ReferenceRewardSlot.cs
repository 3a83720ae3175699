namespace Fairground.Runtime;

/// <summary>The places of a merge game, as rewards see them.</summary>
public interface ISlots
{
    /// <summary>More places to merge on, or fewer.</summary>
    void IncrementSlots(long delta);

    /// <summary>More places on the track, or fewer.</summary>
    void IncrementSpawns(long delta);
}

/// <summary>Gives places to merge on, and can take them back.</summary>
public sealed class ReferenceRewardSlot : ReferencePrice
{
    public override string PriceType => "reward.slot";

    public override void Do(IPayer payer, Action<bool>? callback = null, long count = 1) =>
        payer.GetDatas<ISlots>(ReferenceType.Slots)?.IncrementSlots((long)GetAmount(payer));

    public override void Return(IPayer payer) =>
        payer.GetDatas<ISlots>(ReferenceType.Slots)?.IncrementSlots(-(long)GetAmount(payer));

    public override IPrice Clone() => new ReferenceRewardSlot().From(Serialize());

    public ReferenceRewardUniversal ToUniversal() => new(ResourceType, "slots.usual", Amount) { Icon = Icon };
}

/// <summary>Gives places on the track, and can take them back.</summary>
public sealed class ReferenceRewardSpawn : ReferencePrice
{
    public override string PriceType => "reward.spawn";

    public override void Do(IPayer payer, Action<bool>? callback = null, long count = 1) =>
        payer.GetDatas<ISlots>(ReferenceType.Slots)?.IncrementSpawns((long)GetAmount(payer));

    public override void Return(IPayer payer)
    {
        Log.Told($"{Id} Return!");
        payer.GetDatas<ISlots>(ReferenceType.Slots)?.IncrementSpawns(-(long)GetAmount(payer));
    }

    public override IPrice Clone() => new ReferenceRewardSpawn().From(Serialize());

    /// <summary>Both kinds of places are one resource: those on the track count below zero.</summary>
    public ReferenceRewardUniversal ToUniversal() => new(ResourceType, "slots.usual", -Amount) { Icon = Icon };
}
