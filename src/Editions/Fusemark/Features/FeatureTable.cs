namespace Fairground.Fusemark;

/// <summary>When the player meets what, so that nobody has to learn everything at once.</summary>
static class FeatureTable
{
    public static ReferenceFeaturesMerge Table => new()
    {
        ["features.quests"] = With(ship: 8),
        ["features.roulette"] = With(ship: 10),
        ["features.timeWarps"] = With(ship: 12),
        ["features.tycoon"] = With(ship: 15),
        // These two go by the player's rank.
        ["features.randomBonuses"] = With(ship: 8),
        ["features.tops"] = With(ship: 13),
    };

    static ReferenceFeatureMerge With(int ship) => new() { Requirement = new(ship) };
}
