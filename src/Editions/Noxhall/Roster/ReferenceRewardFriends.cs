namespace Fairground.Noxhall;

/// <summary>So many cards of each character that the player has by then.</summary>
public sealed class ReferenceRewardFriends : ReferenceRewardUniversal
{
    public override void Do(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        foreach (var friend in Records.Units.Data?.Items.OfType<DataUnitNoxhall>() ?? [])
        {
            if (friend.Available(payer))
                new ReferenceRewardUniversal(ReferenceType.Resources, ReferenceUnitNoxhall.CardsOf(friend.ReferenceId), Amount)
                    .Do(payer, callback, count);
        }
    }
}
