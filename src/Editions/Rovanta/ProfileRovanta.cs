namespace Fairground.Rovanta;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileRovanta : GameProfile
{
    public ProfileRovanta()
    {
        Own("levels", new DataLevels());
        Own("units", new DataUnitsRovanta());
    }
}
