namespace Fairground.Grovil;

// A season lasts until the harvest goes to the market: gold is gone then, and seeds stay.
public sealed partial class DataGrovil
{
    /// <summary>Gold that came in while the sun shone.</summary>
    [Saved("sunProfits", Least = 0)]
    public double SunProfits { get; private set; }

    /// <summary>What the season's gold is worth so far, with fractions.</summary>
    /// <param name="more">Gold that would come to it.</param>
    public double CalculateSeeds(double more = 0)
    {
        // The first seed takes so much gold, each further one so much more: this many together take what there is.
        var (first, step) = (Design.SeedsFirst, Design.SeedsDelta);
        var gold = (Records.GoldSeason.Data?.Value ?? 0) + more - Design.SeedsStartSum;
        var root = Math.Pow(2 * first - step, 2) + 8 * step * gold;
        return root > 0 ? Math.Max(0, (step - 2 * first + Math.Sqrt(root)) / (2 * step)) : 0;
    }

    /// <summary>What the season has to earn to be worth so many.</summary>
    public double GoldFor(double seeds) =>
        Design.SeedsStartSum + seeds * Design.SeedsFirst + seeds * (seeds - 1) / 2 * Design.SeedsDelta;

    /// <summary>Earned by beds and silo.</summary>
    public void AddGold(double value)
    {
        if (IsBonusSunActive)
            SunProfits += value;
        Gold.Increment(value);
        Records.GoldSeason.Data?.Increment(value);
        Records.GoldTotal.Data?.Increment(value);
        Send();
    }

    public void AddSeeds(double value)
    {
        Records.Seeds.Data?.Increment(value);
        Records.SeedsTotal.Data?.Increment(value);
        Send();
    }

    /// <summary>
    /// The market has paid. Whoever calls it tells everybody of the new season afterwards: beds and bonuses wait for that.
    /// </summary>
    public void NextSeason()
    {
        FirstSeasonEnded = true;
        HarvestModeEnabled = false;
        SunProfits = 0;
        Log.Info("Incrementing by 1 market");
        Records.Market.Data?.Increment(1);
        AddSeeds(Math.Floor(CalculateSeeds()));
        Gold.Set(0.0);
        Records.GoldSeason.Data?.Set(0.0);
        Silos.Reset();
        Send();
    }

    /// <summary>The offer of seeds for gems gives as many as the season is worth when somebody buys it.</summary>
    public void UpdateQuickSeeds() => (ShopTable.QuickSeeds.Reference as ReferenceAction)?.Reward.Amount = CalculateSeeds();
}
