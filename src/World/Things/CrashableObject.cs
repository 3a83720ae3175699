using System.Numerics;

namespace Fairground.World;

/// <summary>A thing that breaks when it is hit often enough. What is left of it takes its place.</summary>
public sealed class CrashableObject : BehaviourBase, ICrashable, ICollider, ISender
{
    /// <summary>Of a thing that a service takes to pieces. It isn't hidden then, unless it says what to hide.</summary>
    public const string ExploderTag = "Exploder";

    Clamper hp = new(0);
    List<Collider> colliders = [];
    Drawer? renderer;
    IShatter? shatter;
    IFractured? fractured;
    IDestructible? destructible;
    ISoundSettings? soundSettings;

    /// <summary>-1 for one that only those can break who touch it.</summary>
    public int Id { get; set; } = -1;

    public Settings Settings { get; set; } = new();

    /// <summary>Hidden until it breaks.</summary>
    public List<SceneObject> CrashModels { get; } = [];

    /// <summary>Seconds until these are gone too; 0 lets them lie.</summary>
    public float DisableCrashModelDelay { get; set; }

    /// <summary>What is gone when it breaks: without any, the thing itself.</summary>
    public List<SceneObject> DisableSceneObjects { get; } = [];

    public bool IsBroken { get; private set; }

    public float HP => hp.Max;

    public SceneObject SceneObject => Object;

    public ITeam? TeamController => null;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public Subscribers Subscribers { get; } = new();

    public void Process(int performerId, Collider collider, Settings parameters, Vector3 point, int team) =>
        GetDamage(performerId, parameters.ValueOf(SettingName.Damage), point);

    public bool GetDamage(int performerId, float damage, Vector3 point)
    {
        if (hp.Current <= 0)
            return false;
        shatter?.Shatter(point);
        fractured?.Explode(point, damage * 10);
        destructible?.ApplyDamage((int)damage);
        hp.Current -= damage;
        if (hp.Current > 0)
            return false;
        Death();
        return true;
    }

    public void Death()
    {
        if (IsBroken)
            return;
        IsBroken = true;
        if (Object.Tag == ExploderTag)
            StaticType.Exploder.Instance<IExploder>()?.ExplodeObjects(Object);
        foreach (var model in CrashModels)
        {
            model.SetParent(Object.Parent);
            model.Active = true;
        }
        if (renderer is { WasSeen: true })
        {
            foreach (var effects in Object.Components)
                (effects as IEffectSettings)?.Play(EffectTarget.Destroy, Transform.Position, Transform.Rotation);
            soundSettings?.Play(EffectTarget.Destroy);
        }
        Show(false);
        Subscribers.Tell(Message.Destroy, [DestroyType.CrashableObject]);
        if (DisableCrashModelDelay > 0)
            Coroutines?.StartStaticCoroutine(this, HideCrashModels());
    }

    public void Restore()
    {
        if (!IsBroken)
            return;
        IsBroken = false;
        hp.Refresh();
        foreach (var model in CrashModels)
        {
            model.SetParent(Object);
            model.Active = false;
        }
        Show(true);
    }

    // Copies of one template share its numbers, and one breaking must not break them all.
    protected override void OnWake() => Settings = Settings.Clone();

    protected override void OnStart()
    {
        renderer = GetBelow<Drawer>();
        soundSettings = Get<ISoundSettings>();
        (shatter, fractured, destructible) = (Get<IShatter>(), Get<IFractured>(), Get<IDestructible>());
        if (Get<IDamageableObject>() is { } damageable)
            Subscribers.Add(damageable, this);
        hp = Settings[SettingName.HP];
        if (Id == -1)
            return;
        CrashableContainer?.AddCrashableObject(this);
        colliders = Object.GetAllBelow<Collider>();
        CollidersContainer?.AddCollidable(this, [.. colliders]);
    }

    protected override void OnDestroy()
    {
        if (Id == -1)
            return;
        CrashableContainer?.RemoveCrashableObject(this);
        CollidersContainer?.RemoveCollidable([.. colliders]);
    }

    void Show(bool isWhole)
    {
        if (DisableSceneObjects.Count == 0 && Object.Tag != ExploderTag)
            Object.Active = isWhole;
        foreach (var thing in DisableSceneObjects)
            thing.Active = isWhole;
    }

    IEnumerator<Wait> HideCrashModels()
    {
        yield return Wait.Seconds(DisableCrashModelDelay);
        foreach (var model in CrashModels)
            model.Alive()?.Active = false;
    }
}
