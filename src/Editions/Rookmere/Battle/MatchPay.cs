namespace Fairground.Rookmere;

/// <summary>Pays what a match has earned: its money whenever it is asked to, and the experience of its place once.</summary>
sealed class MatchPay(PlayerPellix? player)
{
    readonly ReferenceRewardPlace? place = player?.RewardPlace;
    bool isAhead;

    public int Money { get; } = GameComponent.MoneyBonus;

    /// <summary>As the player reads it; empty when the place earns nothing.</summary>
    public string Experience => place is null || BehaviourBase.Payer is not { } payer ? "" : $"+{place.GetAmount(payer)}";

    public bool IsPaid { get; private set; }

    /// <summary>The game may be closing while the player still reads what he has earned: he gets it now, and not again.</summary>
    public void PayAhead()
    {
        if (IsPaid || isAhead)
            return;
        Pay(1);
        (IsPaid, isAhead) = (false, true);
        // Whoever gets up again earns only what comes.
        GameComponent.MoneyBonus = 0;
    }

    public void Pay(int times)
    {
        if (BehaviourBase.Payer is not { } payer)
            return;
        var left = isAhead ? times - 1 : times;
        if (Money * left > 0)
            new ReferenceRewardUniversal(CommonRecords.Money, left * (double)Money).Pay(payer);
        if (!IsPaid && !isAhead)
            place?.Pay(payer);
        (IsPaid, isAhead) = (true, false);
    }
}
