namespace Fairground.Rookmere;

/// <summary>
/// Gives the player what his match has earned as soon as he reads of it: so nothing that ends the game takes it from him.
/// Who reads of it again, because he got up or waited for the end, gets what has come on top.
/// </summary>
static class MatchPay
{
    /// <summary>Before anything of a new match is earned.</summary>
    public static void Begin()
    {
        GameComponent.MoneyBonus = GameComponent.MoneyPaid = 0;
        (GameComponent.ExperiencePaid, GameComponent.IsCounted) = (0, false);
    }

    public static void Pay(PlayerPellix? player)
    {
        var experience = Math.Max(GameComponent.ExperiencePaid, ExperienceOf(player));
        Give(CommonRecords.Money, GameComponent.MoneyBonus - GameComponent.MoneyPaid);
        Give(CommonRecords.Experience, experience - GameComponent.ExperiencePaid);
        (GameComponent.MoneyPaid, GameComponent.ExperiencePaid) = (GameComponent.MoneyBonus, experience);
        BehaviourBase.Profile?.SaveImmediate();
    }

    /// <summary>Money of the match once more.</summary>
    public static void PayAgain(int money)
    {
        Give(CommonRecords.Money, money);
        BehaviourBase.Profile?.SaveImmediate();
    }

    /// <summary>Of his place.</summary>
    public static double ExperienceOf(PlayerPellix? player) =>
        BehaviourBase.Payer is { } payer ? player?.RewardPlace?.GetAmount(payer) ?? 0 : 0;

    /// <summary>Once he has left it for good: who gets up again still plays the same one.</summary>
    public static void Count()
    {
        if (!GameComponent.IsCounted)
            Records.Battles.Data?.Increment(1);
        GameComponent.IsCounted = true;
    }

    static void Give(Record record, double amount)
    {
        if (amount > 0 && BehaviourBase.Payer is { } payer)
            new ReferenceRewardUniversal(record, amount).Pay(payer);
    }
}
