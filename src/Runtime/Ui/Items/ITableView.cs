namespace Fairground.Runtime;

/// <summary>Which kind of table is shown.</summary>
public enum CollectionType
{
    None = 0,

    /// <summary>What the player has.</summary>
    Datas = 1,

    /// <summary>What there is.</summary>
    Refs = 2,
}

/// <summary>What must be known to show a table as rows.</summary>
interface ITableView
{
    RectTransform? ItemsParent { get; }

    ReferenceType ReferenceType { get; }

    CollectionType CollectionType { get; }

    UIItemType ItemType { get; }

    /// <summary>The first setting that is missing.</summary>
    string? Fault => this switch
    {
        { ItemsParent: null } => "Items Parent is NULL",
        { ReferenceType: ReferenceType.None } => "referenceType == ReferenceType.None",
        { CollectionType: CollectionType.None } => "collectionType == CollectionType.None",
        { ItemType: UIItemType.None } => "itemType == UIItemType.None",
        _ => null,
    };
}
