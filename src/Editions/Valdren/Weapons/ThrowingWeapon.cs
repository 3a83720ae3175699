using System.Numerics;

namespace Fairground.Valdren;

/// <summary>
/// Flies on at the player's own speed and more, hurts whom it meets until it has met enough of them, or sticks in the first.
/// </summary>
public sealed class ThrowingWeapon : BehaviourBase, ITriggerEnter
{
    /// <summary>In seconds, for weapons that say nothing of their life.</summary>
    const float UsualLife = 0.27f;

    /// <summary>One that sticks goes behind the figure that it sticks in.</summary>
    const float StickDepth = 0.3f;

    ReferenceWeaponValdren? weapon;
    float speed, penetrationRate;
    Body? body;
    Routine? destroyer;

    public bool Stick { get; set; }

    /// <summary>What it draws behind it.</summary>
    public SceneObject? Tracer { get; set; }

    Settings? Settings => weapon?.GetSettings((int)(PlayerData?.DataWeapons?.GetWeapon(weapon.Id)?.Grade ?? 0));

    public void Initialize(ReferenceWeaponValdren weapon)
    {
        this.weapon = weapon;
        body = Get<Body>();
        if (Settings is not { } settings)
            return;
        speed = settings.ValueOf(SettingName.FlySpeed);
        penetrationRate = settings.ValueOf(SettingName.PenetrationRate);
        if (settings[SettingName.LifeTime].Max == 0)
            settings[SettingName.LifeTime] = new(UsualLife, UsualLife, UsualLife);
        destroyer = Run(Destroyer(settings[SettingName.LifeTime].RandomValue()));
        body?.AngularVelocity = new(0, 0, float.DegreesToRadians(settings[SettingName.RotationSpeed].RandomValue()));
        body?.Velocity = new(speed + (PlayerData?.FindComponent<Body>()?.Velocity.X ?? 0), 0, 0);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.ENEMY_TAG)
            return;
        DealDamage(other.Object, Settings?.ValueOf(SettingName.Damage) ?? 0);
        UpdatePenetrations();
        if (Stick)
            StickToEnemy(other.Object);
    }

    public static void DealDamage(SceneObject enemy, float damage) => enemy.GetAbove<IEnemyValdren>()?.OnHitByThrowingWeapon(damage);

    public void UpdatePenetrations()
    {
        if (--penetrationRate <= 0)
            Object.Destroy();
    }

    /// <summary>From now on it goes where he goes.</summary>
    public void StickToEnemy(SceneObject enemy)
    {
        Tracer?.Active = false;
        body?.Velocity = Vector3.Zero;
        body?.Destroy();
        body = null;
        Transform.Position += new Vector3(0, 0, StickDepth);
        Object.SetParent(enemy);
        destroyer?.Stop();
        Get<BoxCollider>()?.Destroy();
    }

    IEnumerator<Wait> Destroyer(float length)
    {
        yield return Wait.Seconds(length);
        Object.Destroy();
    }
}
