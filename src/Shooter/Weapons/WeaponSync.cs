namespace Fairground.Shooter;

/// <summary>Shows what somebody on another machine holds and does with it. No game uses it yet.</summary>
public interface IWeaponSync
{
    void Attack();

    void SetWeaponId(int id);
}

/// <summary>Puts the model of that weapon into the hand. No game uses it yet.</summary>
public sealed class WeaponSync : BehaviourBase, IWeaponSync, ISender, ISubscriber
{
    int currentWeapon = -1;

    /// <summary>Where the weapon's model is held.</summary>
    public WeaponPoint? WeaponPoint { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[WeaponSync] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters) { }

    public void SetWeaponId(int id)
    {
        if (id == currentWeapon)
            return;
        if (WeaponPoint is not { } point)
            Log.Error($"{Name} has not point for weapon!", this);
        else if (StaticType.Entities.Instance<IEntitiesContainer>()?.GetWeaponByID(id) is not { } weapon)
            Log.Error($"Entity id '{id}' was not found!", this);
        else
            Show(id, weapon, point);
    }

    public void Attack()
    {
        Subscribers.Tell(Message.EffectRequest, [EffectTarget.Shot]);
        Subscribers.Tell(Message.SoundRequest, [EffectTarget.Shot]);
    }

    void Show(int id, IWeaponEntity weapon, WeaponPoint point)
    {
        currentWeapon = id;
        Join(Get<IIKController>());
        Subscribers.Tell(Message.ModelInstantiated, [point.InstantiateModel(weapon)]);
        Join(point.GetBelow<IEffectSettings>());
        Join(point.GetBelow<ISoundSettings>());
    }

    void Join(object? listener)
    {
        if (listener is ISubscriber subscriber)
            Subscribers.Add(subscriber, this);
    }
}
