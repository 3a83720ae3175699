namespace Fairground.Shooter;

/// <summary>A weapon that nobody fires: it acts when its owner moves, jumps, is hit or touches something. No game uses it yet.</summary>
public abstract class WeaponLogicBase
{
    /// <summary>Its records.</summary>
    protected ReferenceGetter Weapon { get; private set; } = null!;

    protected WeaponSimpleBehaviourBase Behaviour { get; private set; } = null!;

    protected Transform Transform => Behaviour.Transform;

    public virtual void Init(ReferenceGetter weapon, WeaponSimpleBehaviourBase behaviour) => (Weapon, Behaviour) = (weapon, behaviour);

    public virtual void DealDamage(SceneObject target, float damage) { }

    public virtual void OnColliderEnter(SceneObject other) { }

    public virtual void OnMove() { }

    public virtual void OnJump() { }

    public virtual void OnDeath() { }

    public virtual void OnHit() { }

    protected Routine Run(IEnumerator<Wait> steps) => Behaviour.Run(steps);
}

/// <summary>Tells such a weapon what happens to its owner. No game uses it yet.</summary>
public abstract class WeaponSimpleBehaviourBase : BehaviourBase
{
    WeaponLogicBase? logic;

    public ReferenceGetter WeaponRef { get; set; } = new();

    public WeaponLogicBase? WeaponLogic
    {
        get
        {
            if (logic is null)
            {
                logic = Init();
                logic?.Init(WeaponRef, this);
            }
            return logic;
        }
    }

    public virtual void OnColliderEnter(SceneObject other) => WeaponLogic?.OnColliderEnter(other);

    public virtual void OnMove() => WeaponLogic?.OnMove();

    public virtual void OnJump() => WeaponLogic?.OnJump();

    public virtual void OnDeath() => WeaponLogic?.OnDeath();

    public virtual void OnHit() => WeaponLogic?.OnHit();

    protected virtual WeaponLogicBase? Init() => null;
}
