/*
 * Shows a row for each item whose id arrives with SetStackElements, and opens or closes by Result
 * messages. Reaction tells these apart, and Fill looks the ids up in EntitiesContainer and
 * rebuilds the rows. OnStart sends out SetStackElements itself, without parameters.
 */
namespace Fairground.Shooter;

/// <summary>What the player has with him, for as long as he looks at the table of the match.</summary>
public sealed class WindowSlots : Window
{
    readonly Rows<IUIItem> rows = new();

    /// <summary>Where the rows go.</summary>
    public SceneObject? ContentConteiner { get; set; }

    [NotAuthored]
    public override string Description { get => $"[WindowSlots] {Name}"; set => base.Description = value; }

    // No page opens it.
    [System.Diagnostics.CodeAnalysis.SuppressMessage("Bases", "FAIR007", Justification = "Pages neither show nor hide it.")]
    public override void Reaction(Message message, params object?[] parameters)
    {
        // A false result closes the window whatever its context; a true one opens it only for
        // TabPressed.
        if (message == Message.Result && !parameters.Get<bool>())
            Show(false);
        else if (message == Message.Result && parameters.Get<ResultContext>() == ResultContext.TabPressed)
            Show(true);
        else if (message == Message.SetStackElements && parameters.Get<bool>())
            Fill(parameters.Get<List<int>>() ?? []);
    }

    public void ClearElements() => rows.Clear();

    protected override void OnStart()
    {
        base.OnStart();
        Event(Message.SetStackElements);
    }

    void Fill(List<int> ids)
    {
        ClearElements();
        foreach (var (index, id) in ids.Index())
        {
            var found = EntitiesContainer.Present?.ShopEntities.FirstOrDefault(entity => entity.ID == id);
            // An id that isn't found, or whose type is ItemEmpty, gets no row but still uses up
            // its index: if the second of three is unknown, the names are ItemShop_0 and
            // ItemShop_2.
            if (found is not { ItemShopType: not ItemShopType.ItemEmpty } entity)
                continue;
            rows.Add(
                UIItemType.ItemShopBattle, ContentConteiner,
                index, entity.ID, $"ItemShop_{index}", entity.Icon, entity.Title.Translate(), entity.ItemType);
        }
    }
}
