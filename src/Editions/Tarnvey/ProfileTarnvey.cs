namespace Fairground.Tarnvey;

/// <summary>What the player has, and which weapon he has chosen.</summary>
public sealed class ProfileTarnvey : GameProfile
{
    public ProfileTarnvey() => Own("weapons", new DataWeapons());
}
