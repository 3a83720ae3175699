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

    /// <param name="axis">The values of the <see cref="Runtime.Axis"/> that are pushed, by their numbers.</param>
    void SetAxis(Dictionary<int, float> axis) =>
        SetAxis(axis.GetValueOrDefault((int)Axis.Horizontal), axis.GetValueOrDefault((int)Axis.Vertical));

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

    /// <summary>What the player has of this unit; null for units that nobody owns.</summary>
    Data? Data => null;

    /// <summary>Whatever others want to remember about it during a match.</summary>
    Dictionary<string, object?> Stats { get; }

    /// <summary>Its small games that are being played.</summary>
    int MiniGameInteractionCounter { get => 0; set { } }

    /// <summary>An ability can be used from now on, or no longer.</summary>
    Signal<string, bool> OnAbilityAvailabilityChanged { get; }

    /// <summary>An ability was used so many times.</summary>
    Signal<string, int> OnAbilityCounterChangedCallback { get; }

    bool AbilityIsAvailable(string id) => AbilityIsAvailable(id, out _);

    /// <param name="ability">Null where abilities have no records.</param>
    bool AbilityIsAvailable(string id, out ReferenceAbility? ability)
    {
        ability = null;
        return true;
    }

    /// <summary>Null while its level is too low for it.</summary>
    ReferenceAbility? GetUnlockedAbility(string id) => null;

    /// <summary>Changes the unit's numbers until the effect is removed.</summary>
    void SetAbilityEffect(string id, Settings settings) { }

    void RemoveAbilityEffect(string id) { }

    string ISender.Description { get => Name; set { } }

    string ISubscriber.Description { get => Name; set { } }

    void ISubscriber.Reaction(Message message, params object?[] parameters) { }
}
