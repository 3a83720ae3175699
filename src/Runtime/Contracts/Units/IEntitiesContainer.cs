namespace Fairground.Runtime;

public interface IEntitiesContainer
{
    /// <summary>The weapon that the shop has selected for the slot; -1 when there is none.</summary>
    int GetDefaultWeaponInSlot(WeaponSlot slot);

    bool HasWeapon(int id);

    /// <summary>Also things to wear; null when there is none of that id.</summary>
    IWeaponEntity? GetWeaponByID(int id);
}
