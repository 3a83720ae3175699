namespace Fairground.Runtime;

/// <summary>Something that the player has a number of: a currency, a counter or the moment in which a timer began.</summary>
public sealed class ReferenceResource : Reference
{
    public double DefaultValue { get; set; }

    /// <summary>Whether panels of resources show it.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>Where a click on its counter leads.</summary>
    public Page PageOnClick { get; set; }

    public UIItemType ItemType { get; set; } = UIItemType.ItemResource;

    /// <summary>Resources whose gains this one gains too.</summary>
    public List<ReferenceGetter> IncrementSources { get; } = [];

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("defaultValue", DefaultValue)
        .With("isVisible", IsVisible)
        .With("pageOnClick", (long)PageOnClick)
        .With("itemType", (long)ItemType);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        DefaultValue = data.Extract<double>("defaultValue");
        IsVisible = data.Extract<bool>("isVisible");
        PageOnClick = (Page)data.Extract<long>("pageOnClick");
        ItemType = (UIItemType)data.Extract<long>("itemType");
    }
}

public sealed class ReferenceResources() : ReferenceTable<ReferenceResource>(ReferenceType.Resources)
{
    /// <summary>The ids that the resources bar shows.</summary>
    public List<string> DefaultFilter { get; init; } = [];

    /// <summary>The ids that it shows while a shop is open.</summary>
    public List<string> FilterShops { get; init; } = [];
}
