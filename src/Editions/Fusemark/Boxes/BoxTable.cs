namespace Fairground.Fusemark;

/// <summary>What comes in boxes and what one touch buys, by the player's best ship.</summary>
static class BoxTable
{
    // From the given ship on. Who is further wants better ships, and has less need of many.
    static readonly (int From, int Seconds)[] timers = [(1, 8), (5, 12), (9, 15), (13, 20)];

    /// <summary>So many levels below the best ship are the least in a box.</summary>
    static readonly (int From, int Below)[] boxes =
        [(1, 0), (2, 1), (3, 2), (4, 3), (5, 4), (9, 5), (13, 6), (17, 7), (22, 8), (28, 9), (35, 10), (42, 11)];

    /// <summary>And so many below it is the ship that one touch buys.</summary>
    static readonly (int From, int Below)[] fastBuy = [(1, 0), (2, 1), (3, 2), (4, 3), (12, 4), (20, 5), (28, 6), (38, 7)];

    public static ReferenceSettingsUnitLevels Table
    {
        get
        {
            var table = new ReferenceSettingsUnitLevels();
            for (var best = 1; best <= ShipTable.Ships; best++)
                table[$"levelSettings.{best}"] = Settings(best);
            return table;
        }
    }

    public static int FastBuyOf(int best) => Math.Max(1, best - At(fastBuy, best));

    static ReferenceSettingsUnitLevel Settings(int best)
    {
        var (least, bought) = (Math.Max(1, best - At(boxes, best)), FastBuyOf(best));
        return new()
        {
            Level = best,
            UsualTimer = At(timers, best),
            FastBuyLevel = bought,
            CasesUsual = [Case(least, 6), Case(least + 1, 3), Case(least + 2, 1)],
            CasesGold = [new(bought, 3), new(Math.Max(1, bought - 1), 1)],
        };

        CaseItemGenerationSettings Case(int level, int weight) => new(Math.Min(level, Math.Max(1, best - 2)), weight);
    }

    static int At((int From, int Value)[] steps, int best) => steps.Last(step => step.From <= best).Value;
}
