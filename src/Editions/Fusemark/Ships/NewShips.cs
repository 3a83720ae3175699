namespace Fairground.Fusemark;

/// <summary>What happens when the player makes a ship that he has never had.</summary>
static class NewShips
{
    const int FirstForRating = 6;

    /// <summary>The ships that come with an offer to become a VIP.</summary>
    static readonly long[] offers = [10, 20, 28, 35, 40, 45];

    public static void Announce(ReferenceUnit ship, IPayer payer)
    {
        BehaviourBase.EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, priority: 5, Page.NewResearch, ship);
        if (ship.Level >= FirstForRating)
            new RateUsHelperFusemark().Init(payer, []);
        if (offers.Contains(ship.Level) && Records.Vip.Data is { Count: 0 })
            BehaviourBase.EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.VIP);
        BehaviourBase.Analytics?.SendEvent("ship_unlock", new() { ["ship_id"] = ship.Id, ["ship_rank"] = ship.Level });
    }
}

/// <summary>Asks for a rating once the player has seen a little of the game.</summary>
public sealed class RateUsHelperFusemark : RateUsHelperBase
{
    const int FirstBest = 5;

    public RateUsHelperFusemark() => RefRateUsTime = new(Records.RateUs, 3 * 86400);

    public override void Init(IPayer payer, Dictionary<string, object?> data)
    {
        if (ReferenceSettingsLevelHelper.CurrentSettings?.Level >= FirstBest)
            base.Init(payer, data);
    }
}
