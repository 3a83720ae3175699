using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World;

/// <summary>
/// What all that moves units have in common: a place in the update service, listeners of their own, and neutral answers to
/// all that only some games ask.
/// </summary>
public abstract class UnitControllerBase : BehaviourBase, IUnitController, IUpdatable, IInterestPointAI
{
    const float ChaseTime = 40;

    ISettingsContainer? settings;

    public Subscribers Subscribers { get; } = new();

    public virtual int Team { get; set; }

    public virtual bool IsMine { get; set; }

    public bool IsSilenced { get; set; }

    public bool IsActive { get; set; } = true;

    public virtual float Speed { get; set; }

    public Dictionary<string, object?> Stats { get; } = [];

    [NotAuthored]
    public int MiniGameInteractionCounter { get; set; }

    public Signal<string, bool> OnAbilityAvailabilityChanged { get; } = new();

    public Signal<string, int> OnAbilityCounterChangedCallback { get; } = new();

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

    // What a unit is to the bots of other teams: somebody to go after.

    string IInterestPointAI.TypePoint => "attack";

    Transform IInterestPointAI.TransformInterest => Transform;

    bool IInterestPointAI.GetAvailable(long team) => team != Team;

    bool IInterestPointAI.GetAvailable() =>
        Player is not { State: PlayerState.Knocked or PlayerState.Imprisoned or PlayerState.Dead or PlayerState.Escaped };

    bool IInterestPointAI.GetCompleted() => Player is { State: PlayerState.Dead or PlayerState.Escaped };

    bool IInterestPointAI.Execute(AI ai)
    {
        if (ai.Team == Team)
            return false;
        ai.AddAction(AIStatus.Calmness, AI.Actions.CreateFollow(Transform, ai, ChaseTime));
        return true;
    }

    // Most units can do all that there is. Those of a game with abilities say here which they have.

    public virtual Data? Data => null;

    public virtual bool AbilityIsAvailable(string id) => AbilityIsAvailable(id, out _);

    public virtual bool AbilityIsAvailable(string id, out ReferenceAbility? ability)
    {
        ability = null;
        return true;
    }

    public virtual ReferenceAbility? GetUnlockedAbility(string id) => null;

    public virtual void SetAbilityEffect(string id, Settings settings) { }

    public virtual void RemoveAbilityEffect(string id) { }
}
