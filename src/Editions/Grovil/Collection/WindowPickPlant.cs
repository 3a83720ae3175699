namespace Fairground.Grovil;

/// <summary>The choice of a plant for an empty bed.</summary>
public sealed class WindowPickPlant : WindowGrovil
{
    /// <summary>As many places as a bed has plants; what is missing is still to come.</summary>
    const int Places = 6;

    readonly Rows<IUIItem> slots = new();

    public GridLayout? ItemsParent { get; set; }

    public Label? Title { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow([]);
        slots.Clear();
        if (parameters.Get<DataSlotGrovil>() is not { } bed)
            return;
        var choices = Grovil.Plants.ChoicesFor(bed);
        slots.Fill(
            UIItemType.ItemPickPlant, ItemsParent!.Object, Enumerable.Range(0, Math.Max(Places, choices.Count)),
            (place, _) => [choices.ElementAtOrDefault(place), bed, Page.PickPlant, ItemsParent.CellSize]);
        ShowTitle(PlantTable.RarityOf((int)bed.Reference!.Group));
    }

    void ShowTitle(int rarity)
    {
        var name = $"plantRarity_{BoxTable.Rarities[rarity]}".Translate().ToLowerInvariant();
        var color = Grovil.Plants.Design.PlantRaritiesColors[rarity];
        Title?.Text = string.Format("pickPlant_title".Translate(), name.FormatString($"color:{color.ToHex()}"));
    }
}
