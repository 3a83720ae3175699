using System.Numerics;

namespace Fairground.Valdren;

public enum SkinGroupValdren
{
    None = 0,
    Simple = 1,
    Additional = 2,
}

/// <summary>A skin of the hero, as the designers have it.</summary>
public sealed class ReferenceUnitValdren : Reference
{
    /// <summary>New players own and wear it.</summary>
    [Saved("isDefault")]
    public bool IsDefault { get; set; }

    [Saved("group")]
    public SkinGroupValdren Group { get; set; }

    /// <summary>What shines around him.</summary>
    public string LightTemplate { get; set; } = "Prefabs/Units/Glow/char_blue";

    /// <summary>One of each tier.</summary>
    public List<ReferenceGetter> Weapons { get; init; } = [];

    public long GalleryId { get; set; }

    /// <summary>The product of the store that unlocks it.</summary>
    public string? PurchaseId { get; set; }

    public string TypeUnit { get; set; } = "";

    /// <summary>Where he can be hit in the air, and when he is flat on the ground.</summary>
    [Saved("normalColliderSize")]
    public Vector2 NormalColliderSize { get; set; }

    [Saved("normalColliderOffset")]
    public Vector2 NormalColliderOffset { get; set; }

    [Saved("splashedColliderSize")]
    public Vector2 SplashedColliderSize { get; set; }

    [Saved("splashedColliderOffset")]
    public Vector2 SplashedColliderOffset { get; set; }
}

public sealed class ReferenceUnitsValdren() : ReferenceTable<ReferenceUnitValdren>(ReferenceType.Units)
{
    /// <summary>Of any skin.</summary>
    public ReferencePriceResource Price { get; set; } = new();
}
