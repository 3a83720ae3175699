namespace Fairground.Shooter;

/// <summary>Has all weapons of a match, and lays them out to be taken.</summary>
public interface IWeaponsLoader
{
    void PrepareModelToSpawn(SceneObject model);

    /// <summary>The template; null when there is none of that name.</summary>
    SceneObject? GetWeaponByName(string name);
}

/// <inheritdoc cref="IWeaponsLoader"/>
public sealed class WeaponsLoader : SceneObjectsLoader, IWeaponsLoader
{
    /// <summary>From so far it can be taken.</summary>
    const float Reach = 1.5f;

    const int Weight = 10;

    /// <summary>In radians a second, at most.</summary>
    const float Tumble = 7;

    /// <summary>How it slides and bounces.</summary>
    public Surface PhysicMaterial { get; set; } = Surface.Plain;

    public override StaticType StaticType => StaticType.WeaponsLoader;

    public SceneObject? GetWeaponByName(string name) => Container.FirstOrDefault(weapon => weapon.Name == name);

    /// <summary>Makes a weapon one that lies about: it falls, can be walked over, and can be used.</summary>
    public override void PrepareModelToSpawn(SceneObject model)
    {
        Log.Told($"[{model.Name.Color("green")}] - prepare weapon to pick up!", this);
        // Nobody hits it by accident.
        model.SetLayer(Layers.Loose);
        var touch = model.GetOrAdd<SphereCollider>();
        (touch.Radius, touch.IsTrigger) = (Reach, true);
        model.GetOrAdd<PickUpWeapon>().Collider = touch;
        if (model.Get<InventoryItem>() is null)
            model.Add(new InventoryItem { Weight = Weight });
        model.GetOrAdd<Body>().AngularVelocity = Tumble * Chance.InsideSphere();
        if (model.GetBelow<MeshDrawer>() is { Mesh: { } mesh } shape && shape.Get<ConvexCollider>() is null)
            shape.Object.Add(new ConvexCollider { Mesh = mesh, Surface = PhysicMaterial });
        model.GetOrAdd<InteractiveBehavior>();
        model.GetOrAdd<InteractiveReactorWeapon>().OneTime = true;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }
}
