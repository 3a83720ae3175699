/*
 * Shows a view for each bed and keeps the views in place as the screen changes. Init creates them
 * from the data, sorts them by depth and places them; OnUpdate places them again when the display
 * size differs from the last one seen. Messages about the garden's mode are passed on to every
 * view.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>All beds, each at its place.</summary>
public sealed class WindowGarden : WindowGrovil
{
    /// <summary>On a wide screen the rows lie closer.</summary>
    static readonly Vector2 wide = new(1, 150 / 196f);

    readonly List<(ItemSlot View, Vector2 Place)> slots = [];
    Vector2 seen;

    public RectTransform SlotsParent { get; set; } = null!;

    /// <summary>Behind the beds while more plants are added.</summary>
    public SceneObject PlantBgr { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.GardenModeChanged)
            ChangeMode(parameters.Get<GardenMode>());
        else if (message == Message.GardenPCMModeChanged)
            slots.ForEach(slot => slot.View.ChangePCMMode(parameters.Get<PlantCountMode>()));
    }

    protected override void Init()
    {
        base.Init();
        foreach (var (place, bed) in Grovil.Slots.Beds.OrderBy(static bed => bed.Reference!.Order).Index())
        {
            // The number is taken before a bed without a view is skipped, so names follow the
            // order of the beds even with gaps.
            if (UIItemType.ItemSlot.Create<ItemSlot>(SlotsParent.Object, bed) is not { } view)
                continue;
            view.Object.Name = $"Slot_{place}";
            slots.Add((view, bed.Reference!.Position));
        }
        // Those in front cover what lies behind them.
        foreach (var (view, _) in slots.OrderBy(static slot => -slot.Place.Y))
            view.Object.MoveToFront();
        PlaceBeds();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (seen != Display.Size)
            PlaceBeds();
    }

    void PlaceBeds()
    {
        seen = Display.Size;
        foreach (var (view, place) in slots)
        {
            // Always reckoned from the stored upright place, so turns don't add up: y 196 becomes
            // 150 on a wide screen and 196 again after.
            view.Rect.AnchoredPosition = Canvas.IsWide ? place * wide : place;
            BedRow.PlaceIncome(view.NormalGO, isClose: Canvas.IsWide);
        }
    }

    void ChangeMode(GardenMode mode)
    {
        slots.ForEach(slot => slot.View.ChangeMode(mode));
        PlantBgr.Active = mode == GardenMode.AddPlants;
    }
}
