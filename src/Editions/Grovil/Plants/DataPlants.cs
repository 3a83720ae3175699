/*
 * Holds the player's plants and works out two factors that count for all beds, one for income and
 * one for intervals. Init follows the sources of the bonuses, and each change there, or a loaded
 * profile, leads to a new calculation. A factor is stored first and its signal raised after, and
 * only if the value differs, so followers read the new one.
 */
namespace Fairground.Grovil;

/// <summary>The collection, and what all bonuses together make of every bed.</summary>
public sealed class DataPlants() : DataTable<DataPlant>(ReferenceType.Plants), ISubscriber
{
    /// <summary>Of a factor of the shared bonuses: beyond it they can't count.</summary>
    const float MostBonus = 1e38f;

    /// <summary>A factor for the income of all beds.</summary>
    public double IncomeProfitGlobalMod { get; private set; } = 1;

    /// <summary>A factor for their intervals.</summary>
    public double IncomeIntervalGlobalMod { get; private set; } = 1;

    public Signal OnProfitGlobalModChanged { get; } = new();

    public Signal OnIntervalGlobalModChanged { get; } = new();

    public string Description { get; set; } = "";

    public ReferencePlants Design => (ReferencePlants)Reference!;

    /// <summary>No piece is left to find.</summary>
    public bool AreComplete => Items.All(static plant => plant is DataPlant { IsFinished: true });

    /// <summary>The plants that can grow in a bed. Its first one opens with it.</summary>
    public List<DataPlant> ChoicesFor(DataSlotGrovil bed)
    {
        // Keeps the order of the table, which decides what the first plant is.
        var choices = Items.Cast<DataPlant>().Where(plant => plant.Reference?.Group == bed.Reference?.Group).ToList();
        // Asking can change the data: if none of the bed's plants is open, the first is opened
        // here. A bed without plants gets an empty list.
        if (!choices.Exists(static plant => plant.Unlocked))
            choices.FirstOrDefault()?.ForceUnlock();
        return choices;
    }

    public override void Init()
    {
        base.Init();
        // Each source updates only what it can change: time bonuses and seeds touch the income,
        // while the other bonuses touch both factors.
        ReferenceType.TimeBonuses.GetDatas<DataTimeBonuses>()?.OnChangedCollection.Follow(UpdateProfitGlobalMod);
        Records.Grovil.Bonuses.OnChangedCollection.Follow(UpdateGlobalMods);
        Records.Seeds.Data?.OnChangedItem.Follow(UpdateProfitGlobalMod);
        StaticType.UI.AddSubscriber(this);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            UpdateGlobalMods();
    }

    void UpdateGlobalMods()
    {
        UpdateIntervalGlobalMod();
        UpdateProfitGlobalMod();
    }

    void UpdateIntervalGlobalMod()
    {
        var factor = BonusOf(SettingName.Accelerate);
        if (factor == IncomeIntervalGlobalMod)
            return;
        IncomeIntervalGlobalMod = factor;
        OnIntervalGlobalModChanged.Raise();
    }

    void UpdateProfitGlobalMod()
    {
        // With 200 seeds, a weight of 5 and an earning of 2, the seeds give 200 * 5 / 100 = 10,
        // and the factor is (10 + 1) * 2 = 22. The 1 keeps the earning bonus working without
        // seeds.
        var (weight, earning) = (BonusOf(SettingName.Weight), BonusOf(SettingName.Earning));
        var seeds = Records.Seeds.Data?.Value ?? 0;
        var fromSeeds = seeds * weight / 100;
        var factor = (fromSeeds + 1) * earning;
        if (factor == IncomeProfitGlobalMod)
            return;
        Log.Info($"WeightBonus {Short(weight)}*{Short(seeds)}={Short(fromSeeds)}(+1); EarningBonus: {Short(earning)}; total {Short(factor)}"
            .Color("green"));
        IncomeProfitGlobalMod = factor;
        OnProfitGlobalModChanged.Raise();
    }

    static string Short(double number) => number.ToFormatNumberGrovil(3);

    /// <summary>
    /// A bonus that has no summary counts as 1, which leaves a product as it is. The limit holds
    /// for each bonus, not for their product.
    /// </summary>
    static double BonusOf(SettingName setting) =>
        BehaviourBase.SummaryInfo?.GetSummary(setting) is { } summary ? Math.Min(summary.Bonus, MostBonus) : 1;
}
