namespace Fairground.Rookmere;

/// <summary>What the player is told when he comes back from a match.</summary>
static class MatchReports
{
    /// <summary>Marks what he can have from now on.</summary>
    public static void TellUnlocked(IPayer payer)
    {
        Tell(Records.Skins.Data, payer, "skin_unlock", "skin_name");
        Tell(Records.Effects.Data, payer, "effect_unlock", "effect_name");
    }

    static void Tell(DataObjectsPellix? things, IPayer payer, string eventName, string parameter)
    {
        foreach (var thing in things?.Items.OfType<DataObjectPellix>().ToArray() ?? [])
        {
            if (thing.Show || thing.Reference is not { IsDefault: false, Draw: true } || !thing.Available(payer))
                continue;
            thing.FirstTimeAvailable = true;
            thing.SetShow(true);
            BehaviourBase.Analytics?.SendEvent(eventName, new()
            {
                [parameter] = thing.ReferenceId,
                ["unlock_reason"] = thing.DataPurchase?.Count > 0 ? "purchase" : "quest",
            });
        }
    }

    /// <summary>The leaderboard in which he has risen most since he was last told.</summary>
    public static void TellRise()
    {
        DataTop? best = null;
        var rise = 0L;
        foreach (var top in Tops.Where(static top => top.Members.Items.Count > 0))
        {
            if (-top.Delta > rise)
                (best, rise) = (top, -top.Delta);
            top.SaveLastPlace();
        }
        if (best is null)
            return;
        Log.Told($"Top {best} is not null! Delta: {rise}");
        News.Open(Page.CongratulationTop, best, rise);
    }

    static DataTop[] Tops => Records.Tops.Data?.Items.OfType<DataTop>().ToArray() ?? [];
}
