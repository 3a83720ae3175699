namespace Fairground.Tarnvey;

/// <summary>What the player has, and which weapon he has chosen.</summary>
public sealed class ProfileTarnvey : ProfileBase
{
    public ProfileTarnvey() => Own("weapons", new DataWeapons());

    public override void Deserealize(Dictionary<string, object?> data)
    {
        base.Deserealize(data);
        TellLoaded();
    }
}
