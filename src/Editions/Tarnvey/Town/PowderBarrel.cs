using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Goes off when it was hit often enough, and hurts all who stand near it.</summary>
static class PowderBarrel
{
    static readonly Vector3 size = new(0.8f, 1.15f, 0.8f);

    /// <param name="id">Another one for each.</param>
    public static SceneObject Make(int id) => new("Barrel")
    {
        Cargo.PowderBarrel,
        new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) },
        new NavigationObstacle { IsFixed = true, Shape = Bounds.Around(new(0, size.Y / 2, 0), size) },
        new CrashableObject { Id = id, Settings = new() { [SettingName.HP] = new(60) } },
        new SettingsContainer { Settings = new() { [SettingName.Damage] = new(60, 60, 80), [SettingName.Radius] = new(4) } },
        new DamageableObject { DamageType = InteractDamageType.Explosion },
        new EffectSettings { Settings = { new() { Target = EffectTarget.Destroy, Id = TownEffects.Blast } } },
    };
}
