namespace Fairground.Rookmere;

/// <summary>What the player has of the city.</summary>
public sealed class ProfilePellix : ProfileBase
{
    public ProfilePellix()
    {
        Own("units", Units);
        Own("quests", new DataQuests());
        Own("rewardsCounter", new DataRewardsCounter());
        Own("tops", new DataTops());
        Own("effects", new DataEffectsPellix());
        Own("events", new DataGameEvents());
        Own("features", new DataFeaturesLong());
        Own("tests", new DataABTests());
        Own("seasons", new DataSeasons());
    }

    public DataUnitsPellix Units { get; } = new();

    /// <summary>With what no table holds.</summary>
    [MustCallBase]
    public override Dictionary<string, object?> Serialize() => base.Serialize().With(ServerTable.Progress, Kept.Serialize());

    [MustCallBase]
    public override void Deserealize(Dictionary<string, object?> data)
    {
        base.Deserealize(data);
        // Older copies have none of it, and take nothing away.
        if (data.GetValueOrDefault(ServerTable.Progress) is Dictionary<string, object?> progress)
        {
            Kept.Deserealize(progress);
            ExpSystem.Load();
        }
        Loaded();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Game.PauseChanged, OnPause);
    }

    protected override void Loaded()
    {
        base.Loaded();
        // It comes again when a copy from the server is taken over.
        Units.OnChangedCollection.Remove(OnChangeUnits);
        Listen(Units.OnChangedCollection, OnChangeUnits);
    }

    void OnChangeUnits() => SaveImmediate();

    // Who comes back in the midst of a slow moment goes on at the usual speed, unless he is asked whether he leaves the match.
    static void OnPause(bool isPaused)
    {
        if (!isPaused && !AdPause.IsHolding && UI?.CurrentPage != Page.ExitMenu)
            Time.Scale = 1;
    }
}
