namespace Fairground.Fusemark;

/// <summary>When the player meets what, so that nobody has to learn everything at once.</summary>
static class FeatureTable
{
    public static ReferenceFeaturesMerge Table => new()
    {
        ["features.quests"] = With(ship: 8, Signs.Quests),
        ["features.roulette"] = With(ship: 10, Signs.Wheel),
        ["features.timeWarps"] = With(ship: 12, Signs.Time),
        ["features.tycoon"] = With(ship: 15, Signs.Speed),
        // These two go by the player's rank.
        ["features.randomBonuses"] = With(ship: 8, Signs.Cup),
        ["features.tops"] = With(ship: 13, Signs.Cup),
    };

    static ReferenceFeatureMerge With(int ship, string icon) => new() { Icon = icon, Requirement = new(ship) };
}
