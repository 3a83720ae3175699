namespace Fairground.Quiblo;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileQuiblo : GameProfile
{
    public ProfileQuiblo()
    {
        Own("levels", new DataLevels());
        Own("units", new DataUnitsQuiblo());
    }
}
