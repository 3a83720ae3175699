namespace Fairground.Valdren;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileValdren : ProfileBase
{
    public ProfileValdren()
    {
        Own("units", new DataUnitsValdren());
        Own("towers", new DataTowersValdren());
        Own("stages", new DataStagesValdren());
    }
}
