namespace Fairground.Rookmere;

/// <summary>What the player is told once for all, one thing at a time, as he comes back from a match.</summary>
static class News
{
    /// <summary>Who knows the game may see what else there is of it.</summary>
    const long BattlesBeforeSeasons = 8;

    /// <summary>Nothing else waits for the player.</summary>
    public static bool IsQuiet =>
        BehaviourBase.UI is { IsAtHome: true } && StaticType.EventsQueue.Instance<EventsQueue>() is { HasWaiting: false }
        && Scenes.First<ExpScreen>() is not { HasReachedOutfit: true };

    public static void Tell(IPayer payer) => _ = TellTown() || TellOffer() || TellSeason(payer);

    // There is nothing left to do where he was: the next town's tasks count from now on.
    static bool TellTown()
    {
        if (Numbers.Game.Town is not { Progress: >= 1, Number: var done } || Numbers.Game.TownAt(done + 1) is not { IsOpen: true }
            || !Announce($"town.{done + 1}", Page.NewIsland, Page.Base))
            return false;
        TownComponent.OnChoseTown.Raise(done + 1);
        return true;
    }

    // Its day has begun.
    static bool TellOffer() => Records.Vip.Data is { Count: < 1, Reference.SaleRequirement.Left: > 0 } offer
        && Announce("offer", Page.SpecialOfferSeason, Page.Base, offer);

    static bool TellSeason(IPayer payer)
    {
        if (Records.Battles.Data?.Value is not >= BattlesBeforeSeasons)
            return false;
        var next = Records.Seasons.Data?.Items.OfType<DataSeason>().FirstOrDefault(season => !season.Available(payer));
        return next?.DataPurchase is { } product && Announce(next.ReferenceId, Page.NewSeason, Page.Base, product);
    }

    /// <summary>False when he knows it already.</summary>
    static bool Announce(string what, params object?[] page)
    {
        var key = $"news.{what}";
        if (Preferences.Get(key, 0) != 0)
            return false;
        Preferences.Set(key, 1);
        Open(page);
        return true;
    }

    /// <summary>At once, or when whatever is open now has been closed.</summary>
    public static void Open(params object?[] page) => BehaviourBase.EventsQueue?.AddForHome(priority: 0, page);
}
