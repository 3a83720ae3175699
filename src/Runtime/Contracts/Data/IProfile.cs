namespace Fairground.Runtime;

/// <summary>What a player of the older shooter has.</summary>
public interface IProfile
{
    /// <summary>How many weapons he can take into a match.</summary>
    int Slots { get; }

    int Expa { get; set; }

    int Credits { get; set; }

    string Login { get; set; }

    void AddExpa(int delta);

    int GetWeaponIdInSlot(WeaponSlot slot);

    bool ItemUsed(int itemId);

    int GetItemIdInSlot(CustomizeType type);

    void SetItemIdToSlot(CustomizeType type, int id);
}
