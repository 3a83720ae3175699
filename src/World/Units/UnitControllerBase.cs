using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World;

/// <summary>
/// What all that moves units have in common: a place in the update service, listeners of their own, and neutral answers to
/// all that only some games ask.
/// </summary>
public abstract partial class UnitControllerBase : BehaviourBase, IUnitController, IUpdatable
{
    ISettingsContainer? settings;

    public Subscribers Subscribers { get; } = new();

    public virtual int Team { get; set; }

    public virtual bool IsMine { get; set; }

    public bool IsSilenced { get; set; }

    public bool IsActive { get; set; } = true;

    public virtual float Speed { get; set; }

    public virtual Clamper? SpeedClamper => null;

    public virtual Clamper? SpeedBonusPercent => null;

    /// <summary>The bot's; the player has his own.</summary>
    public virtual AI? AI { get; set; }

    [NotAuthored]
    public IWeaponSwitcher? WeaponSwitcher { get; set; }

    [NotAuthored]
    public IPlayer? Player { get; set; }

    [NotAuthored]
    public virtual string Description { get => Name; set => Object.Name = value; }

    /// <summary>Anybody's on the unit or below it.</summary>
    public ISettingsContainer? SettingsContainer => settings ??= GetBelow<ISettingsContainer>();

    string IUnitController.Name => NickName;

    /// <summary>Body and mind have one switch.</summary>
    bool IUnitController.Enabled
    {
        get => Enabled;
        set
        {
            Enabled = value;
            AI?.Enabled = value;
        }
    }

    /// <summary>Pushed to the side (X) and ahead (Z), from -1 to 1.</summary>
    protected Vector3 ControlAxis { get; set; }

    protected virtual string NickName => Name;

    public virtual void SetAxis(float x, float z) => ControlAxis = new(x, 0, z);

    public virtual void SetAxis(Dictionary<int, float> axis) =>
        SetAxis(axis.GetValueOrDefault((int)Axis.Horizontal), axis.GetValueOrDefault((int)Axis.Vertical));

    public virtual void SetAim(float x, float z) { }

    public virtual float GetSettingValue(SettingName name) => 0;

    public virtual void AddSubscriberToWeapons(ISubscriber subscriber) { }

    public virtual void SetActive(bool active) { }

    public virtual bool StartUse(IInteractive contextObject) => true;

    public virtual void OnAlertInteract(Transform source) { }

    public virtual void Stun(float time) { }

    public virtual void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    public virtual void RemoveSubscriber(ISubscriber? subscriber) => Subscribers.Remove(subscriber);

    public virtual void Event(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);

    public virtual void Reaction(Message message, params object?[] parameters) { }

    public void AddToManager() => UpdateSystem?.AddUpdatable(this);

    public void RemoveFromManager() => UpdateSystem?.RemoveUpdatable(this);

    /// <summary>Once a frame, also while the component is disabled.</summary>
    public virtual void Upd(float deltaTime) { }

    [MustCallBase]
    protected override void OnStart() => AddToManager();

    [MustCallBase]
    protected override void OnDestroy() => RemoveFromManager();
}
