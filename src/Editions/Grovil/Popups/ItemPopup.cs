/*
 * Turns a loose list of parameters into one note with a picture and a line. WindowPopups creates
 * it with a PopupType first, then whatever that type needs, such as a bed or a picture's path.
 */
namespace Fairground.Grovil;

/// <summary>One note: a sign and a line.</summary>
public sealed class ItemPopup : UIBase, IUIItem
{
    public Image Icon { get; set; } = null!;

    public Label Text { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemPopup;

    public void Initialize(params object?[] parameters)
    {
        var type = parameters.Get<PopupType>();
        var (amount, id) = (parameters.Get<double>(), parameters.Str() ?? "");
        // The type's name goes to lower case, so TimeWarp looks up "popup_timewarp".
        var key = $"popup_{type.ToString().ToLowerInvariant()}";
        // Arms that test the amount stand before the plain ones of their type: a Box of 3 is
        // counted, a Box of 1 is not. For Purchase the id loses what precedes its first dot, so
        // "a.b.c" leaves "b.c". Types not named here keep the present picture and text.
        var (icon, text) = type switch
        {
            PopupType.Profits or PopupType.Interval => (PictureOf(parameters.Get<DataSlotGrovil>()?.DataPlant), key.Translate()),
            PopupType.Purchase => (Icons.Check, $"{key}_{id.Split('.', 2)[^1]}".Translate()),
            PopupType.Box when amount > 1 => (GardenIcons.Box, string.Format("popup_boxes".Translate(), amount)),
            PopupType.Box => (GardenIcons.Box, key.Translate()),
            PopupType.Gold => (Icons.Coin, Counted()),
            PopupType.Gems => (Icons.Gem, Counted()),
            PopupType.Seeds => (GardenIcons.Seed, Counted()),
            PopupType.TimeWarp when amount > 0 => (Icons.Coin, string.Format("popup_onBeds".Translate(), amount.ToFormatNumberGrovil(3))),
            PopupType.TimeWarp => (GardenIcons.Clock, key.Translate()),
            PopupType.Permanent => (Icons.Star, string.Format(key.Translate(), $"{Records.PermanentProfits.Data!.NextTimes}X")),
            PopupType.Plants => (ResourcesLoader?.Load<Picture>(id), key.Translate()),
            _ => (Icon.Picture, Text.Text),
        };
        (Icon.Picture, Text.Text) = (icon, text);

        string Counted() => string.Format(key.Translate(), amount.ToFormatNumberGrovil(3));
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>
    /// Null when the bed has no plant or the plant no design.
    /// </summary>
    static Picture? PictureOf(DataPlant? plant) =>
        plant?.Reference is { } design ? ResourcesLoader?.Load<Picture>(PlantPictures.PathOf(design.Icon, plant.Level)) : null;
}
