using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// A scarecrow with a gun: it turns to the nearest enemy whom it sees, and fires. It belongs to the player who has set it up, stands
/// for half a minute, and falls earlier when it is hit too often. Enemies take it for a man who stands in the open.
/// </summary>
public sealed class Sentry : BehaviourBase, ICollider, ITeam, IMark
{
    public const float SecondsToStand = 30;

    /// <summary>As far as the town's duels go.</summary>
    public const float Range = 80;

    const float Haste = 6, SecondsBetweenLooks = 0.25f;

    /// <summary>The first seat of a match is the player's.</summary>
    const int Owner = 1;

    readonly Clamper life = new(120);
    IAimingTarget? target;

    /// <summary>What turns.</summary>
    public Transform? Gun { get; set; }

    [NotAuthored]
    public int Team { get; set; }

    public ITeam TeamController => this;

    public Vector3 Chest => Transform.Position + 1.2f * Vector3.UnitY;

    public float Speed => 0;

    /// <summary>It does nothing else.</summary>
    public double LastShot => Time.Now;

    public float Lure => 10;

    public bool IsDead => !this.IsAlive() || life.Minimum;

    static LocalConnector? Room => StaticType.Connector.Instance<LocalConnector>();

    WeaponBehavior? Weapon => Gun?.Get<WeaponBehavior>();

    public void Process(int performerId, Collider collider, Settings parameters, Vector3 point, int team)
    {
        life.Plus(-parameters[SettingName.Damage].RandomValue());
        if (life.Minimum)
            Fall();
    }

    protected override void OnStart()
    {
        Gun?.Get<WeaponInitializer>()?.Init();
        if (Weapon is { } weapon)
            (weapon.PerformerId, weapon.Team) = (Owner, Team);
        CollidersContainer?.AddCollidable(this, [.. Object.GetAllBelow<Collider>()]);
        Room?.Marks.Add(this);
        Repeat(Look, SecondsBetweenLooks);
        Run(Stand());
    }

    protected override void OnDestroy()
    {
        Room?.Marks.Remove(this);
        CollidersContainer?.RemoveCollidable([.. Object.GetAllBelow<Collider>()]);
    }

    protected override void OnUpdate()
    {
        if (target.Alive() is not { } enemy || Gun is not { } gun)
            return;
        gun.Rotation = Quaternion.Slerp(
            gun.Rotation, Angles.Look(enemy.Transform.Position - gun.Position), Math.Clamp(Haste * Time.Delta, 0, 1));
        if (Weapon?.Use() == true)
            StaticType.Master.Instance<LocalMaster>()?.CountShot();
    }

    void Look()
    {
        target = null;
        var nearest = Range;
        foreach (var other in StaticType.AutoAimerContainer.Instance<IAimer>()?.Targets ?? [])
        {
            if (Vector3.Distance(other.Transform.Position, Gun!.Position) is var away && away < nearest && Sees(other))
                (target, nearest) = (other, away);
        }
        Weapon?.Weapon?.SetTarget(target?.Transform);
    }

    bool Sees(IAimingTarget other)
    {
        var way = other.Transform.Position - Gun!.Position;
        return other.Transform.GetAbove<IHitPointsSystem>()?.HitPoints.Minimum != true
            && !Physics.Ray(Gun.Position, way, out _, way.Length(), Layers.Ground);
    }

    void Fall()
    {
        Effects?.Play(RangeEffects.Straw, Transform.Position + Vector3.UnitY, Quaternion.Identity);
        Object.Destroy();
    }

    IEnumerator<Wait> Stand()
    {
        yield return Wait.Seconds(SecondsToStand);
        Fall();
    }
}
