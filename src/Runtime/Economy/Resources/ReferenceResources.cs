namespace Fairground.Runtime;

/// <summary>Something that the player has a number of: a currency, a counter or the moment in which a timer began.</summary>
public sealed class ReferenceResource : Reference
{
    [Saved("defaultValue")]
    public double DefaultValue { get; set; }

    /// <summary>Whether panels of resources show it.</summary>
    [Saved("isVisible")]
    public bool IsVisible { get; set; } = true;

    /// <summary>Where a click on its counter leads.</summary>
    [Saved("pageOnClick")]
    public Page PageOnClick { get; set; }

    [Saved("itemType")]
    public UIItemType ItemType { get; set; } = UIItemType.ItemResource;

    /// <summary>Resources whose gains this one gains too.</summary>
    public List<ReferenceGetter> IncrementSources { get; } = [];
}

public sealed class ReferenceResources() : ReferenceTable<ReferenceResource>(ReferenceType.Resources)
{
    /// <summary>The ids that the resources bar shows.</summary>
    public List<string> DefaultFilter { get; init; } = [];

    /// <summary>The ids that it shows while a shop is open.</summary>
    public List<string> FilterShops { get; init; } = [];
}
