namespace Fairground.Fusemark;

/// <summary>
/// What the player has of this game. Bonuses come before the ships that they act on, and quests after all that they watch.
/// </summary>
public sealed class ProfileFusemark : GameProfile
{
    public ProfileFusemark()
    {
        Own("timeBonuses", new DataTimeBonuses());
        Own("units", new DataUnitsMerge());
        Own("slots", new DataSlots());
        Own("permanentBonuses", new DataPermanentBonuses());
        Own("randomBonuses", new DataRandomBonuses());
        Own("actions", new DataActions());
        Own("timeWarps", new DataTimeWarps());
        Own("roulettes", new DataLootBoxes());
        Own("tops", new DataTops());
        Own("quests", new DataQuests());
        Own("tutorials", new DataTutorials());
        Own("features", new DataFeaturesMerge());
    }
}
