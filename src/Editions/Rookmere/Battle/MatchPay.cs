namespace Fairground.Rookmere;

/// <summary>Pays what a match has earned: its money whenever it is asked to, and the experience of its place once.</summary>
sealed class MatchPay(PlayerPellix? player)
{
    readonly ReferenceRewardPlace? place = player?.RewardPlace;

    public int Money { get; } = GameComponent.MoneyBonus;

    /// <summary>As the player reads it; empty when the place earns nothing.</summary>
    public string Experience => place is null || BehaviourBase.Payer is not { } payer ? "" : $"+{place.GetAmount(payer)}";

    public bool IsPaid { get; private set; }

    public void Pay(int times)
    {
        if (BehaviourBase.Payer is not { } payer)
            return;
        if (Money > 0)
            new ReferenceRewardUniversal(CommonRecords.Money, times * (double)Money).Pay(payer);
        if (!IsPaid)
            place?.Pay(payer);
        IsPaid = true;
    }
}
