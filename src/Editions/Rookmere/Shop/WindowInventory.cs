/*
 * Fills the slots of a bag from two sources, the defaults of the game's configuration and what is
 * saved as JSON in a preference. Each showing starts from empty slots, lays in the defaults, and
 * then lets the saved things replace them. ReadBag and NumberIn turn unreadable text or numbers
 * into plain values, so that the window still opens. Each InventorySlotMenu draws the one thing it
 * is given.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace Fairground.Rookmere;

/// <summary>What the player begins a match with. No game uses it yet.</summary>
public sealed class WindowInventory : Window
{
    public GameConfig GameConfig { get; set; } = Numbers.Game;

    public List<InventorySlotMenu> SlotMenus { get; } = [];

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // The order counts: what was there before is cleared, the defaults come next, and saved
        // things last, so that they win.
        SlotMenus.ForEach(static slot => slot.Show(null, 0, 0));
        foreach (var slot in GameConfig.DefaultUnit.Slots)
            SetSlotItem(slot.SlotId, slot.DefaultItem, 0, 0);
        // Without "items", or if it isn't a list, the defaults stay.
        foreach (var entry in ReadBag().GetValueOrDefault("items") as List<object?> ?? [])
        {
            // An entry without a slot or an item is passed over. One without a level counts as
            // level 1, and one without experience as 0.
            if (entry is Dictionary<string, object?> item && item.ContainsKey("slotId") && item.ContainsKey("itemId"))
                SetSlotItem(
                    $"{item["slotId"]}", GameConfig.GetItemById($"{item["itemId"]}"), NumberIn(item, "level", 1),
                    NumberIn(item, "exp", 0f));
        }
    }

    /// <summary>It leads back whoever closes it.</summary>
    public override void Close(float timeout, params object?[] parameters) => base.Close(timeout);

    /// <summary>
    /// Reaches each slot with this id; an id that no slot has changes nothing.
    /// </summary>
    public void SetSlotItem(string slotId, InventoryItemConfig? config, int level, float exp)
    {
        foreach (var slot in SlotMenus)
        {
            if (slot.SlotId == slotId)
                slot.Show(config, level, exp);
        }
    }

    static Dictionary<string, object?> ReadBag()
    {
        try
        {
            // An empty preference is read as an empty object, so a new player causes no warning.
            return JsonHelper.FromJSON(Kept.Bag.Value is { Length: > 0 } saved ? saved : "{}");
        }
        catch (JsonException e)
        {
            Log.Warning($"The preference '{Kept.Bag.Key}' can't be read, and the bag opens without it: {e.Message}");
            return [];
        }
    }

    // What is no such number counts as none.
    static T NumberIn<T>(Dictionary<string, object?> item, string key, T otherwise)
        where T : struct, INumber<T>
    {
        if (!item.TryGetValue(key, out var value))
            return otherwise;
        // A missing key gives the fallback, but a value that can't be read gives 0: for a level,
        // "3" is 3, while "abc" and 2.5 are both 0.
        return T.TryParse(FormattableString.Invariant($"{value}"), CultureInfo.InvariantCulture, out var number) ? number : T.Zero;
    }
}

/// <summary>A place for one thing, and what lies there.</summary>
public sealed class InventorySlotMenu : UIBase
{
    public string SlotId { get; set; } = "";

    public InventorySlotType SlotType { get; set; }

    public Image SlotItemImage { get; set; } = null!;

    public Label SlotItemLevelText { get; set; } = null!;

    /// <summary>All that is seen of the thing.</summary>
    public SceneObject View { get; set; } = null!;

    [NotAuthored]
    public InventoryItemConfig? Item { get; private set; }

    [NotAuthored]
    public int Level { get; private set; }

    [NotAuthored]
    public float Exp { get; private set; }

    public void Show(InventoryItemConfig? config, int level, float exp)
    {
        View.Active = config is not null;
        if (config is null)
            return;
        (Item, Level, Exp) = (config, level, exp);
        SlotItemImage.Show(config.Sprite ?? "");
        // Defaults come with level 0 and so bear no number.
        SlotItemLevelText.Text = level > 0 ? $"{level}" : "";
    }
}
