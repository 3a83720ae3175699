namespace Fairground.Shooter;

/// <summary>The table of the weapons that a player has.</summary>
public interface IDataWeapons
{
    /// <summary>The one that he has chosen.</summary>
    IWeaponEntity? Current { get; }

    Signal OnChangedCollection { get; }
}
