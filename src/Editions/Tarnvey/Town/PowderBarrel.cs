using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Goes off when it is hit, hurts all who stand near it, and takes other barrels beside it along.</summary>
static class PowderBarrel
{
    /// <summary>No bullet of a rifle does less.</summary>
    const float HitPoints = 25;

    static readonly Vector3 size = new(0.8f, 1.15f, 0.8f);

    /// <param name="id">Another one for each.</param>
    public static SceneObject Make(int id) => new("Barrel")
    {
        Cargo.PowderBarrel,
        new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) },
        new NavigationObstacle { IsFixed = true, Shape = Bounds.Around(new(0, size.Y / 2, 0), size) },
        new Staves { Id = id },
        new CrashableObject { Id = id, Settings = new() { [SettingName.HP] = new(HitPoints) } },
        new SettingsContainer { Settings = new() { [SettingName.Damage] = new(60, 60, 80), [SettingName.Radius] = new(4) } },
        new DamageableObject { DamageType = InteractDamageType.Explosion },
        new EffectSettings { Settings = { new() { Target = EffectTarget.Destroy, Id = TownEffects.Blast } } },
    };
}

/// <summary>Splinters fly where the barrel is hit.</summary>
public sealed class Staves : BehaviourBase, IFractured
{
    public int Id { get; set; } = -1;

    static FracturedContainer? Container => StaticType.FracturedContainer.Instance<FracturedContainer>();

    public void Explode(Vector3 point, float force) =>
        Effects?.Play(TownEffects.Splinters, point, Quaternion.Identity);

    /// <summary>It bangs so near that the barrel goes off too.</summary>
    public void Explode(
        Vector3 point, float force, float radius, bool sound, bool explosionTemplates, bool alsoFree, bool checkStructure)
    {
        if (Vector3.Distance(point, Transform.Position) <= radius)
            Get<CrashableObject>()?.Death();
    }

    protected override void OnStart() => Container?.AddFracturedObject(this);

    protected override void OnDestroy() => Container?.RemoveFracturedObject(this);
}
