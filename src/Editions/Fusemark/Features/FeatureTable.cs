namespace Fairground.Fusemark;

/// <summary>When the player meets what, so that nobody has to learn everything at once.</summary>
static class FeatureTable
{
    public static ReferenceFeaturesMerge Table => new()
    {
        ["features.quests"] = With("features.quests.name", ship: 8, Signs.Quests),
        ["features.roulette"] = With("features.roulette.name", ship: 10, Signs.Wheel),
        ["features.timeWarps"] = With("features.timeWarps.name", ship: 12, Signs.Time),
        ["features.tycoon"] = With("features.tycoon.name", ship: 15, Signs.Speed),
        // These two go by the player's rank.
        ["features.randomBonuses"] = With("", ship: 8, Signs.Cup),
        ["features.tops"] = With("features.tops.name", ship: 13, Signs.Cup),
    };

    static ReferenceFeatureMerge With(string name, int ship, string icon) => new() { Name = name, Icon = icon, Requirement = new(ship) };
}
