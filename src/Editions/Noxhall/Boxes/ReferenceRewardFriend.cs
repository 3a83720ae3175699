namespace Fairground.Noxhall;

/// <summary>Cards of one of the characters that the player has: of whom is drawn when they are given.</summary>
public sealed class ReferenceRewardFriend : ReferenceRewardRandom
{
    public override List<IPrice> PayResult(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (!Check(payer, count) || Records.Units.Data?.GetRandomAvailable(payer) is not { } friend)
            return [];
        return new ReferenceRewardUniversal(ReferenceType.Resources, ReferenceUnitNoxhall.CardsOf(friend.ReferenceId), GetAmount(payer))
            .PayResult(payer, callback);
    }
}
