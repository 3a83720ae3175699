namespace Fairground.Noxhall;

/// <summary>What the player has of the farm.</summary>
public sealed class ProfileNoxhall : ProfileBase
{
    public ProfileNoxhall()
    {
    }
}
