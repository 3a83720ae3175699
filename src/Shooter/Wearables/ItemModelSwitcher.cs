/*
 * Swaps the item that a unit wears for one kind of clothing. SetModel destroys the former item,
 * lets the base class choose the new one, and expects InstantiateModel to have stored the copy in
 * itemsByType. The ItemPoint of that kind then takes over its look.
 */
namespace Fairground.Shooter;

/// <summary>Dresses a unit: whatever a message names is worn in place of what was there.</summary>
public sealed class ItemModelSwitcher : ModelSwitcher
{
    readonly Dictionary<CustomizeType, ModelItem> itemsByType = [];

    /// <summary>Also those that there aren't.</summary>
    readonly Dictionary<string, Transform?> bonesByName = [];

    Dictionary<CustomizeType, ItemPoint>? points;

    /// <summary>
    /// Collected once, on first use: points added later are not seen, and two of the same Type make
    /// ToDictionary throw.
    /// </summary>
    Dictionary<CustomizeType, ItemPoint> Points =>
        points ??= Object.GetAllBelow<ItemPoint>(alsoInactive: true).ToDictionary(static point => point.Type);

    public override Model? SetModel(params object?[] parameters)
    {
        var kind = parameters.Get<WeaponSlot>().ToType();
        if (kind == CustomizeType.None)
            return null;
        // Removed before the base call, so the lookup below can't find the destroyed item when no
        // new one is made.
        if (itemsByType.Remove(kind, out var former))
            former.Alive()?.DestroySelf();
        if (base.SetModel(parameters) is null || !itemsByType.TryGetValue(kind, out var item) || !Points.TryGetValue(kind, out var point))
            return null;
        point.Wear(item, BoneOf(item));
        // From now on the point shows it.
        item.Skin?.Enabled = false;
        return item;
    }

    protected override Model? InstantiateModel(Model template)
    {
        if (template is not ModelItem { CustomizeType: var kind })
            return null;
        if (!Points.TryGetValue(kind, out var point))
        {
            Log.Error($"{Name} ItemPoint '{kind}' was not found!", this);
            return null;
        }
        return itemsByType[kind] = (ModelItem)template.Copy(point.Object);
    }

    Transform? BoneOf(ModelItem item)
    {
        if (item.Skin?.Name is not { } name)
            return null;
        // A miss is stored as null too, which spares another search and makes the point fall back
        // to its RootBone.
        if (!bonesByName.TryGetValue(name, out var bone))
            bonesByName.Add(name, bone = Root.Object.Descendant(name)?.Transform);
        return bone;
    }
}
