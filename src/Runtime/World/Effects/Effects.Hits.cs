using System.Numerics;

namespace Fairground.Runtime;

// Hits: what flies off depends on the weapon and on what it has met. Weapons report them as messages.
public sealed partial class Effects
{
    Dictionary<Surface, List<MaterialBinder>>? materials;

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
