namespace Fairground.Grovil;

/// <summary>What the player has of this game. The garden comes after the tables that it reads while it loads.</summary>
public sealed class ProfileGrovil : GameProfile
{
    public ProfileGrovil()
    {
        Own("plants", new DataPlants());
        Own("slots", new DataSlotsGrovil());
        Own("timeBonuses", new DataTimeBonuses());
        Own("actions", new DataActions());
        Own("timeWarps", new DataTimeWarpsGrovil());
        Own("bonuses", new DataBonusesGrovil());
        Own("lootBoxes", new DataLootBoxesGrovil());
        Own("silos", new DataSilos());
        Own("grovil", new DataGrovil());
        Own("daily", new DataRewardsCounter());
        Own("tutorials", new DataTutorials());
        Own("quests", new DataQuestsGrovil());
    }
}
