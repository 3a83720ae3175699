/*
 * Readies each copy that the base class's Spawn has put at a place, giving it a spin, a trigger
 * and the parts of a pickup.
 */
namespace Fairground.Shooter;

/// <summary>Lays out bonuses, which turn until somebody walks into them.</summary>
public sealed class BonusesLoader : SceneObjectsLoader
{
    const float DegreesPerStep = 5;

    public override void PrepareModelToSpawn(SceneObject model)
    {
        base.PrepareModelToSpawn(model);
        Log.Told($"Prepare Bonus to pick up! {model.Name}", this);
        // ObjectRotation takes degrees a second, so a step of 0.02 seconds gives 5 / 0.02 = 250.
        model.Add(new ObjectRotation { Euler = new(0, DegreesPerStep / Time.Step, 0) });
        model.Add(new SphereCollider { Radius = 0.5f, IsTrigger = true });
        model.GetOrAdd<SettingsContainer>();
        model.GetOrAdd<PickUpBonus>();
    }
}
