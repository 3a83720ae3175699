/*
 * Shows the heroes as a strip, those available to the payer first, and the details of the picked
 * one below. AfterShow fixes the order, makes missing cards and moves to the present hero; a click
 * on a card then arrives in Reaction, which notes its index and fills the informer.
 */
namespace Fairground.Valdren;

/// <summary>All heroes in a row, those that the player has first.</summary>
public sealed class WindowLevelSkins : StripWindow<ItemLevelSkin>
{
    /// <summary>
    /// Made at the first click and only updated from then on.
    /// </summary>
    ItemLevelSkinInfo? skinInformer;

    /// <summary>As they stand in the row: whoever is bought meanwhile keeps his place in it.</summary>
    List<DataUnitValdren> shown = [];

    /// <summary>
    /// False sorts before true, hence the negation. Among equals the order of ItemsSorted remains.
    /// </summary>
    static List<DataUnitValdren> Sorted => Records.Heroes.Data is { } heroes && Payer is { } payer
        ? [.. heroes.ItemsSorted.OfType<DataUnitValdren>().OrderBy(hero => !hero.Available(payer))]
        : [];

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.ItemClick || !Object.IsActive || parameters.Get<DataUnitValdren>() is not { } skin)
            return;
        // A hero outside the row gives -1, which becomes 0.
        currentItem = Math.Max(0, shown.IndexOf(skin));
        if (skinInformer is null)
            skinInformer = UIItemType.ItemSkinInformer.Create<ItemLevelSkinInfo>(InformerPlacer?.Object, skin);
        else
            skinInformer.UpdateItem(skin);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        shown = Sorted;
        foreach (var (index, skin) in shown.Index())
        {
            if (!cards.ContainsKey(skin.Id)
                && UIItemType.ItemLevelSkin.Create<ItemLevelSkin>(Placer?.Object, skin, ToggleGroup) is { } made)
                cards[skin.Id] = made;
            cards[skin.Id].Object.SiblingIndex = index;
        }
        Dragger?.ItemCount = cards.Count;
        // Without a present hero the index is -1, and nothing is selected.
        if (shown.FindIndex(static skin => skin.Current) is >= 0 and var worn)
        {
            SelectAt(currentItem = worn);
            Dragger?.SetItem(worn);
        }
    }

    private protected override void SelectAt(int item) => cards[shown[item].Id].Select();
}
