using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Plays the effects of a game. What has ended waits in a pool for its next turn.</summary>
public sealed class Effects : ResourcesContainer, IEffects
{
    readonly Dictionary<int, Queue<Particles>> pull = [];
    SceneObject? poolRoot;

    Dictionary<Surface, List<MaterialBinder>>? materials;

    /// <summary>Numbered from 0, without a gap.</summary>
    public List<FXEffect> List { get; } = [];

    /// <summary>Logs every play.</summary>
    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.Effects;

    protected override IReadOnlyList<IResource> GetResources => List;

    // The first of each kind is made before anybody waits for it.
    protected override void OnStart()
    {
        foreach (var effect in List)
            Play(effect.ID, Vector3.Zero, Quaternion.Identity)?.Object.Active = false;
    }

    public Transform? Play(int id, Vector3 position, Quaternion rotation)
    {
        if (Debug)
            Log.Info($"Play: [{id}]; position: {position}; rotation: {rotation}", this);
        if (Take(id) is not { } effect)
            return null;
        if (Debug)
            Log.Info($"Play instantiated: [{effect.Name}]; position: {position}; rotation: {rotation}", this);
        effect.Transform.Position = position;
        effect.Transform.Rotation = List[id].Rotate ? rotation : Quaternion.Identity;
        return effect.Transform;
    }

    public void Play(int id, Transform transform, bool setParent)
    {
        if (Take(id) is not { } effect)
            return;
        if (setParent)
            effect.SetParent(transform.Object, keepWorldPlace: false);
        (effect.Transform.Position, effect.Transform.Rotation) = (transform.Position, transform.Rotation);
    }

    public void PutIntoPool(int id, Particles? particles)
    {
        if (particles is null)
            return;
        if (!pull.TryGetValue(id, out var waiting))
            pull.Add(id, waiting = []);
        if (!waiting.Contains(particles))
            waiting.Enqueue(particles);
        particles.Object.SetParent(PoolRoot, keepWorldPlace: false);
        // For its next turn, if somebody had kept it.
        particles.Get<PutIntoPullByTimer>()?.Enabled = true;
    }

    /// <summary>Not active, so that what lies in it is not seen.</summary>
    SceneObject PoolRoot
    {
        get
        {
            if (poolRoot is not null)
                return poolRoot;
            Object.Add(poolRoot = new SceneObject("pool") { Active = false });
            return poolRoot;
        }
    }

    SceneObject? Take(int id)
    {
        if (id < 0)
            return null;
        if (GetFromPool(id) is { } used)
            return used;
        var made = InstantiateResource(id, Vector3.Zero, Quaternion.Identity);
        made?.GetOrAdd<PutIntoPullByTimer>().Id = id;
        return made;
    }

    SceneObject? GetFromPool(int id)
    {
        while (pull.GetValueOrDefault(id)?.TryDequeue(out var particles) == true)
        {
            if (particles.IsLeaving)
                continue;
            particles.Object.SetParent(Container.Object, keepWorldPlace: false);
            particles.Object.Active = true;
            particles.Play();
            return particles.Object;
        }
        return null;
    }

    // Hits: what flies off depends on the weapon and on what it has met. Weapons report them as messages.

    /// <summary>Of several for one surface and hit the last counts.</summary>
    public List<MaterialBinder> MaterialBinders { get; } = [];

    /// <summary>Stands in for surfaces without an effect of their own.</summary>
    public Surface? DefaultMaterial { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Hit)
            Play(parameters.Get<HitType>(), parameters.Get<Surface>(), parameters.Get<Vector3>(), parameters.Get<Vector3>(1));
        else if (message == Message.Destroy && parameters.Get<Transform>() is { } place)
            Play(parameters.Get<int>(), place, false);
    }

    public void Play(HitType hit, Hit raycastHit) =>
        Play(hit, raycastHit.Collider.Surface, raycastHit.Point, raycastHit.Normal);

    public void Play(HitType hit, Surface? material, Vector3 point, Vector3 normal)
    {
        if (hit == HitType.None)
            return;
        if (Debug)
            Log.Info($"Play hit: {hit}; material: {material}; point: {point}; normal: {normal}", this);
        if ((BindersOf(material) ?? BindersOf(DefaultMaterial)) is not { } binders)
            Log.Error($"Play hit: {hit}; material: {(material is null ? "null" : material)}; point: {point}; normal: {normal}", this);
        else if (binders.FindLast(binder => binder.Hit == hit) is { } binder)
            Play(binder.ID, point, Angles.Look(normal));
    }

    List<MaterialBinder>? BindersOf(Surface? material)
    {
        materials ??= MaterialBinders.Where(binder => binder.Material is not null)
            .GroupBy(binder => binder.Material!).ToDictionary(binders => binders.Key, binders => binders.ToList());
        return material is null ? null : materials.GetValueOrDefault(material);
    }
}
