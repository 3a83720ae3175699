namespace Fairground.Grovil;

// What makes it faster and richer.
public sealed partial class DataSlotGrovil
{
    /// <summary>The counts at which a bed gets better, before and after the present one. Zeros when all are reached.</summary>
    public (long Previous, long Next) GetClosestModCount()
    {
        var (previous, next) = (0L, 0L);
        foreach (var milestones in (List<int>[])[Plants.PlantCountIntervalsMods, Plants.PlantCountProfitMods])
        {
            foreach (var count in milestones)
            {
                if (count <= SeedsCount)
                    previous = Math.Max(previous, count);
                else if (next == 0 || count < next)
                    next = count;
            }
        }
        return next == 0 ? (0, 0) : (previous, next);
    }

    static ReferencePlants Plants => Grovil.Plants.Design;

    void UpdateIncomeIntervalMod(bool silentMode)
    {
        var passed = Pass(Plants.PlantCountIntervalsMods, ref intervalMilestone, out var isNew);
        IncomeIntervalMod = Math.Pow(0.5, passed);
        if (isNew && !silentMode)
            OnLocalIntervalModChanged.Raise();
    }

    void UpdateProfitsModSeedsCount(bool silentMode)
    {
        var passed = Pass(Plants.PlantCountProfitMods, ref profitMilestone, out var isNew);
        ProfitsModSeedsCount = 1L << passed;
        if (isNew && !silentMode)
            OnLocalProfitsModChanged.Raise();
    }

    /// <summary>How many of the counts are reached, and whether it was ever fewer until now.</summary>
    int Pass(List<int> milestones, ref int announced, out bool isNew)
    {
        var passed = 0;
        while (passed < milestones.Count && milestones[passed] <= SeedsCount)
            passed++;
        isNew = passed - 1 > announced;
        announced = Math.Max(announced, passed - 1);
        return passed;
    }

    void UpdateProfitsModBonuses()
    {
        var former = bonusFactor;
        bonusFactor = IsFilled ? FactorOf(Design.ProfitsBonusID) * FactorOf(Design.ProfitsSeedsBonusID) : 1;
        if (bonusFactor != former)
            OnLocalBonusesModChanged.Raise();
    }

    // Not every bed has both.
    static double FactorOf(string bonusId) =>
        Math.Truncate(Grovil.Bonuses.GetItem<DataBonusGrovil>(bonusId)?.GetBonus(SettingName.Earning) ?? 0) + 1;

    /// <summary>All tables are there: from now on its bonuses act on it.</summary>
    internal void FollowBonuses()
    {
        foreach (var id in (string[])[Design.ProfitsBonusID, Design.ProfitsSeedsBonusID])
            Grovil.Bonuses.GetItem<DataBonusGrovil>(id)?.OnChangedItem.Follow(UpdateProfitsModBonuses);
        Grovil.Bonuses.GetItem<DataBonusGrovil>(Design.AutomationBonusID)?.OnChangedItem.Follow(UpdateAutomation);
        UpdateProfitsModBonuses();
    }

    void UpdateAutomation() => SetAutomation(Grovil.Bonuses.GetItem<DataBonusGrovil>(Design.AutomationBonusID)?.Grade == 1);
}
