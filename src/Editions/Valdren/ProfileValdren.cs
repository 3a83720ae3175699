/*
 * Registers this game's own data under fixed keys as soon as it is constructed; ids in Records
 * such as "towers.main" begin with these same keys.
 */
namespace Fairground.Valdren;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileValdren : GameProfile
{
    public ProfileValdren()
    {
        Own("units", new DataUnitsValdren());
        Own("roulettes", new DataLootBoxes());
        Own("towers", new DataTowersValdren());
        Own("counterRewards", new DataRewardsCounter());
        Own("stages", new DataStagesValdren());
    }
}
