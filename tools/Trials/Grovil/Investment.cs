using Fairground.Grovil;

namespace Fairground.Trials;

/// <summary>Something for gold, and how much more a second it would bring.</summary>
/// <param name="What">Its name, if it is worth telling.</param>
sealed record Investment(double Price, double Gain, Func<bool> Take, string? What = null)
{
    /// <summary>A bed without a gardener pays only when somebody picks, and he has other things to do.</summary>
    const double Diligence = 0.4;
    const double ShortestRound = 2;

    /// <summary>A new bed soon has more plants than its first.</summary>
    const double Promise = 3;

    public double SecondsToPayBack => Price / Gain;

    static DataGrovil Root => Records.Grovil;

    static IPayer Payer => BehaviourBase.Payer!;

    static IEnumerable<int> Milestones => Root.Plants.Design.PlantCountIntervalsMods.Concat(Root.Plants.Design.PlantCountProfitMods);

    public static double GoldPerSecond => Root.Slots.Planted.Sum(static bed => Worth(bed, bed.SeedsCount));

    public static List<Investment> All =>
        [.. Beds.Concat(Root.Slots.Planted.SelectMany(Plants)).Concat(Offers).Where(static investment => investment.Gain > 0)];

    static IEnumerable<Investment> Beds => Root.Slots.Beds.Where(static bed => !bed.IsFilled).Take(1).Select(static bed => new Investment(
        bed.AddSeedsPrice(Payer, 1),
        Promise * bed.Reference!.IncomeValue * Root.Plants.IncomeProfitGlobalMod / Round(bed.IncomeInterval),
        () => bed.SetPlant(Root.Plants.ChoicesFor(bed).MaxBy(static plant => plant.ProfitsLevelBonus)!.ReferenceId, Payer)));

    // One more, or as many as make it faster or richer.
    static IEnumerable<Investment> Plants(DataSlotGrovil bed)
    {
        var next = Milestones.Where(count => count > bed.SeedsCount).DefaultIfEmpty(0).Min() - bed.SeedsCount;
        return new[] { 1, next }.Where(static count => count > 0).Distinct().Select(count => new Investment(
            bed.AddSeedsPrice(Payer, count),
            Worth(bed, bed.SeedsCount + count) - Worth(bed, bed.SeedsCount),
            () =>
            {
                bed.AddSeeds(count, Payer, direct: false);
                return true;
            },
            count == next ? $"{bed.SeedsCount + next} plants in bed {bed.Reference!.Order + 1}" : null));
    }

    static IEnumerable<Investment> Offers => Root.Bonuses.ShopList
        .Where(static offer => offer.ResourceID == CommonRecords.Gold && offer.IsNext)
        .Select(static offer => new Investment(offer.Price.Amount, GainOf(offer), () => offer.Buy(Payer, confirmed: true), NameOf(offer)));

    static double GainOf(ShopItemData offer)
    {
        var (bonus, settings) = (offer.Bonus!, offer.Grade!.Settings);
        if (bonus.Bed is not { } bed)
            return bonus.ReferenceId == Records.Profits
                ? GoldPerSecond
                : GoldPerSecond * PartOfSeeds * settings.ValueOf(SettingName.Weight) / 5;
        var now = Worth(bed, bed.SeedsCount);
        return bonus.ReferenceId.Split('.')[^2] switch
        {
            "automation" => bed.IncomeValue / bed.IncomeInterval - now,
            "discount" => now * settings.ValueOf(SettingName.Discount),
            "delivery" => Worth(bed, bed.SeedsCount + (long)settings.ValueOf(SettingName.Count)) - now,
            _ => now * 2,
        };
    }

    // How much of all income is owed to seeds.
    static double PartOfSeeds => 1 - 1 / (1 + Records.Seeds.Data!.Value * 0.02);

    static string NameOf(ShopItemData offer) => $"{offer.Bonus!.ReferenceId} {offer.Grade!.Level}";

    /// <summary>What a bed would bring in a second with so many plants.</summary>
    static double Worth(DataSlotGrovil bed, long count)
    {
        var design = Root.Plants.Design;
        var income = bed.IncomeValue * count / bed.SeedsCount * Math.Pow(2, Passed(design.PlantCountProfitMods));
        var interval = bed.IncomeInterval * Math.Pow(0.5, Passed(design.PlantCountIntervalsMods));
        return bed.Automation ? income / interval : income / Round(interval);

        int Passed(List<int> milestones) => milestones.Count(milestone => milestone > bed.SeedsCount && milestone <= count);
    }

    static double Round(double interval) => Math.Max(ShortestRound, interval + 1) / Diligence;
}
