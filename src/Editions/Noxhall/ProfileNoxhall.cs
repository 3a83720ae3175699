/*
 * Registers the player's data tables under their keys when the profile is made. Units, scenes,
 * quests and loot boxes are also reached through Records.
 */
namespace Fairground.Noxhall;

/// <summary>What the player has of the farm.</summary>
public sealed class ProfileNoxhall : GameProfile
{
    public ProfileNoxhall()
    {
        Own("units", new DataUnitsNoxhall());
        Own("scenes", new DataScenesNoxhall());
        Own("weapons", new DataWeaponsBase());
        Own("actions", new DataActions());
        Own("socialNetworks", new DataSocialNetworks());
        Own("quests", new DataQuestsNoxhall());
        Own("lootBoxes", new DataLootBoxesUniversal());
    }
}
