namespace Fairground.Shooter;

/// <summary>Where a unit wears things of one kind.</summary>
public sealed class ItemPoint : ModelPoint
{
    const string Skeleton = "Root";

    public CustomizeType Type { get; set; }

    /// <summary>Carries what names no bone of its own.</summary>
    public Transform? RootBone { get; set; }

    /// <summary>Shows what is worn here.</summary>
    public MeshDrawer? Skin { get; set; }

    /// <summary>
    /// Takes over the look of an item. Bodies are made of stiff pieces: an item goes with the one bone that its skin hangs on.
    /// </summary>
    public void Wear(ModelItem item, Transform? bone)
    {
        if (Skin is not { } skin || item.Skin is not { } worn)
            return;
        skin.Mesh = worn.Mesh;
        // What brings none is made for that of the unit.
        if (worn.Material.Texture is { } texture)
            skin.OwnMaterial.Texture = texture;
        if ((bone ?? RootBone) is { } place)
            skin.Object.SetParent(place.Object, keepWorldPlace: false);
    }

    /// <summary>Puts on something from the catalogue; -1 takes off what is worn.</summary>
    public void InstantiateModel(int itemID)
    {
        if (itemID == -1)
            Skin?.Mesh = null;
        if (StaticType.Entities.Instance<IEntitiesContainer>()?.GetWeaponByID(itemID) is not { } entity)
            return;
        var path = $"Models/Items/{entity.Slot}/{entity.TemplateBattle}";
        if (BehaviourBase.ResourcesLoader?.Load<ModelItem>(path) is not { } template)
        {
            Log.Error($"Item path '{path}' is not found!", this);
            return;
        }
        var item = template.Copy(Object);
        Wear(item, Object.Root.Descendant(Skeleton)?.Descendant(item.Skin?.Name ?? "")?.Transform);
        item.SetActive(false);
    }
}
