namespace Fairground.Runtime;

/// <summary>
/// What moves a unit, be it a player's or a bot's, and all that others know of it. It hears what its player presses, and
/// tells those who show the unit.
/// </summary>
public interface IUnitController : ISender, ISubscriber
{
    /// <summary>As the players read it.</summary>
    string Name { get; }

    Transform Transform { get; }

    int Team { get; }

    /// <summary>The player at this machine steers it.</summary>
    bool IsMine => false;

    /// <summary>In units a second.</summary>
    float Speed { get => 0; set { } }

    /// <summary>The bounds of its speed; null for units that have none.</summary>
    Clamper? SpeedClamper => null;

    /// <summary>By how many percent its speed is raised; null for units whose speed nothing raises.</summary>
    Clamper? SpeedBonusPercent => null;

    /// <summary>Moves, and thinks if it is a bot.</summary>
    bool Enabled { get => true; set { } }

    bool IsActive => true;

    /// <summary>Nobody hears it.</summary>
    bool IsSilenced { get => false; set { } }

    IWeaponSwitcher? WeaponSwitcher => null;

    ISettingsContainer? SettingsContainer => null;

    /// <summary>Who plays it; null where nobody counts that.</summary>
    IPlayer? Player { get => null; set { } }

    float GetSettingValue(SettingName name) => 0;

    /// <summary>Where it goes, from -1 to 1 to the side and ahead.</summary>
    void SetAxis(float x, float z) { }

    /// <summary>Where it aims, measured from where it stands.</summary>
    void SetAim(float x, float z) { }

    /// <summary>Hears all weapons of the unit from now on.</summary>
    void AddSubscriberToWeapons(ISubscriber subscriber) { }

    void SetActive(bool active) { }

    /// <summary>Begins to use something; false when it can't.</summary>
    bool StartUse(IInteractive contextObject) => true;

    /// <summary>Something calls its attention.</summary>
    void OnAlertInteract(Transform source) { }

    /// <summary>It can do nothing for some seconds.</summary>
    void Stun(float time) { }

    string ISender.Description { get => Name; set { } }

    string ISubscriber.Description { get => Name; set { } }

    Subscribers ISender.Subscribers => new();

    void ISubscriber.Reaction(Message message, params object?[] parameters) { }
}
