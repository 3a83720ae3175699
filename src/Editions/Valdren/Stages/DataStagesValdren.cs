using System.Numerics;

namespace Fairground.Valdren;

public sealed class DataStageValdren : Data
{
    public override ReferenceStageValdren? Reference => base.Reference as ReferenceStageValdren;
}

/// <summary>How far the player has come.</summary>
public sealed class DataStagesValdren() : DataTable<DataStageValdren>(ReferenceType.Stages)
{
    /// <summary>From 0, and on past the end of the list.</summary>
    [Saved("current", Most = int.MaxValue)]
    public long CurrentStage { get; set; }

    /// <summary>The stage whose reward isn't paid yet, from 1: the game may end before the hero has it.</summary>
    [Saved("owed", Most = int.MaxValue)]
    public long Owed { get; private set; }

    /// <summary>The reward of the last stage, until it is paid.</summary>
    public ReferenceLootBox? SavedReward => Owed > 0 ? StageAt(Owed - 1)?.Reference?.Reward : null;

    public override ReferenceStagesValdren? Reference => base.Reference as ReferenceStagesValdren;

    /// <summary>The stage behind the number. Null only without any stages.</summary>
    public DataStageValdren? Current
    {
        get => StageAt(CurrentStage);
        set => CurrentStage = value?.Reference?.Order ?? CurrentStage;
    }

    /// <summary>How often the player has been through the cycle, with the first way through the list as 0.</summary>
    public int Lap => CurrentStage < Items.Count ? 0 : 1 + (int)((CurrentStage - Items.Count) / (Items.Count - StartCycle));

    /// <param name="recurcive">The same stage comes again.</param>
    public void StageComplete(bool recurcive)
    {
        Owed = CurrentStage + 1;
        if (!recurcive)
            CurrentStage++;
        Send();
    }

    /// <summary>Tells the play to pay what was earned, and forgets it.</summary>
    public void TakeSavedReward(Vector3 rewardPosition, long times, bool withAnimation, bool withLevelCoins)
    {
        StaticType.UI.Reaction(Message.Reward, SavedReward, rewardPosition, times, withAnimation, withLevelCoins);
        Owed = 0;
        Send();
    }

    /// <summary>Pays it without any show.</summary>
    public void PaySavedReward(IPayer payer)
    {
        if (SavedReward is not { } reward)
            return;
        foreach (var prize in reward.Rewards.Records)
            prize.Pay(payer);
        Owed = 0;
        Send();
    }

    // A list that ends before its cycle begins is repeated as a whole.
    int StartCycle => Reference is { StartCycle: var start } && start < Items.Count ? start : 0;

    DataStageValdren? StageAt(long number) => Items.Count == 0 ? null : Items[IndexOf(number)] as DataStageValdren;

    int IndexOf(long stage) => stage < Items.Count
        ? (int)Math.Max(0, stage)
        : (int)(StartCycle + (stage - StartCycle) % (Items.Count - StartCycle));
}
