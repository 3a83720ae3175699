namespace Fairground.Runtime;

/// <summary>A card that turns into random rewards when it is paid. No game uses it yet.</summary>
public sealed class ReferenceRewardCard : ReferencePrice
{
    [Saved("rewards")]
    public ReferenceRewardsRandom Rewards { get; set; } = [];

    [Saved("count")]
    public long Count { get; set; } = 1;

    public override string PriceType => "price.card";

    public override List<IPrice> PayResult(IPayer payer, Action<bool>? callback = null, long count = 1) => Rewards.Pay(payer);

    public override IPrice Clone() => new ReferenceRewardCard();
}

/// <summary>The cards that a game knows.</summary>
public sealed class ReferenceRewardCards : ReferencePriceList<ReferenceRewardCard>;

/// <summary>What the player has of a card: those who show it hear when there is one more. No game uses it yet.</summary>
public sealed class DataRewardCards : Data
{
    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Send();
        return true;
    }
}

/// <summary>No game uses it yet.</summary>
public sealed class DataRewardsCards() : DataTable<DataRewardCards>(ReferenceType.RewardsCards);
