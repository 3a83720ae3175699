namespace Fairground.Rookmere;

/// <summary>Pays what a match has earned: its money whenever it is asked to, and the experience of its place once.</summary>
sealed class MatchPay(PlayerPellix? player)
{
    readonly ReferenceRewardPlace? place = player?.RewardPlace;
    bool isAhead;

    public int Money { get; } = GameComponent.MoneyBonus - GameComponent.MoneyPaid;

    /// <summary>As the player reads it; empty when the place earns nothing.</summary>
    public string Experience => place is null || BehaviourBase.Payer is not { } payer ? "" : $"+{place.GetAmount(payer)}";

    public bool IsPaid { get; private set; }

    public void Pay(int times)
    {
        if (BehaviourBase.Payer is not { } payer)
            return;
        var left = isAhead && times == 1 ? 0 : times;
        if (Money > 0 && left > 0)
            new ReferenceRewardUniversal(CommonRecords.Money, left * (double)Money).Pay(payer);
        if (!IsPaid && !isAhead)
            place?.Pay(payer);
        isAhead &= left > 0;
        IsPaid = true;
    }

    /// <summary>
    /// A game that rests over the results may never go on, and what was earned would be lost. Whoever comes back gets no more
    /// for it.
    /// </summary>
    public void PayAhead()
    {
        if (IsPaid || isAhead)
            return;
        Pay(1);
        (isAhead, IsPaid) = (true, false);
        BehaviourBase.Profile?.SaveImmediate();
    }

    /// <summary>The match goes on, and its end pays what comes on top.</summary>
    public void GoOn() => GameComponent.MoneyPaid += isAhead ? Money : 0;
}
