using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The slots of the harbour, as a grid that fills its place.</summary>
public sealed class PanelSlots : UIBase
{
    const int FirstRow = 2;

    /// <summary>Fewer slots than this are squares.</summary>
    const int SlotsForOblongs = 6;

    /// <summary>Between one ship that stirs and the next.</summary>
    const float StirSeconds = 0.9f;

    /// <summary>Nothing else comes up for so long when two ships have become one.</summary>
    const float CelebrationSeconds = 0.5f;

    readonly List<ItemSlotFusemark> slots = [];
    Vector2 arranged;
    int columns;
    int lastStirred;
    double celebratesUntil;

    public VerticalLayout? VerticalLayoutGroup { get; set; }

    /// <summary>In the order of the table.</summary>
    public IReadOnlyList<ItemSlotFusemark> Slots => slots;

    /// <summary>The cell that shows a slot.</summary>
    public ItemSlotFusemark? Find(DataSlot? slot) => slots.Find(cell => cell.DataSlot == slot);

    public bool IsCelebrating => Time.UnscaledNow < celebratesUntil;

    /// <summary>A slot has a new ship out of two: the neighbours hop for joy.</summary>
    public void Celebrate(DataSlot slot)
    {
        celebratesUntil = Time.UnscaledNow + CelebrationSeconds;
        var place = slots.FindIndex(cell => cell.DataSlot == slot);
        foreach (var (other, cell) in slots.Index())
        {
            var (right, down) = (other % columns - place % columns, other / columns - place / columns);
            if (other == place)
                cell.Unit?.ShowOff();
            else if (Math.Abs(right) <= 1 && Math.Abs(down) <= 1)
                cell.Unit?.Stir();
        }
    }

    protected override void OnStart()
    {
        if (Records.Slots.Data is not { } table)
            return;
        Listen(table.OnChangedCollection, UpdateSlots);
        Layout.Run();
        UpdateSlots();
        Repeat(StirNext, StirSeconds);
    }

    // A window can be turned and pulled.
    protected override void OnLateUpdate()
    {
        if (arranged != Room)
            Rebuild();
    }

    Vector2 Room => VerticalLayoutGroup!.Rect.Size;

    void UpdateSlots()
    {
        if (slots.Count != Records.Slots.Data!.Items.Count)
            Rebuild();
    }

    void Rebuild()
    {
        var table = Records.Slots.Data!;
        var root = VerticalLayoutGroup!.Object;
        foreach (var row in root.Children.ToArray())
            row.DestroyNow();
        slots.Clear();
        arranged = Room;

        var count = table.Items.Count;
        var cells = count < table.Design.MaxSlots ? count + 1 : count;
        var rows = Math.Max((int)MathF.Ceiling(MathF.Sqrt(cells)), 1);
        columns = (cells + rows - 1) / rows;
        var spacing = VerticalLayoutGroup.Spacing;
        var (width, height) = ((int)((arranged.X - spacing * (columns - 1)) / columns), (int)((arranged.Y - spacing * (rows - 1)) / rows));
        var areSquares = count < SlotsForOblongs;
        if (areSquares)
            width = height = Math.Min(width, height);
        // Oblong ones fill the width, but for the last row, which begins at the left.
        VerticalLayoutGroup.Align = new(areSquares ? 0.5f : 0, 0.5f);

        foreach (var slot in table.All)
            slots.Add(AddCell(slot)!);
        if (Records.Vip.Data is { Count: 0 } && DataTutorial is { IsCompleted: true })
            AddCell(null);

        ItemSlotFusemark? AddCell(DataSlot? slot)
        {
            var row = root.Children is [.., var last] && last.Children.Length < columns
                ? last
                : UIItemType.ItemSlotsRow.Create<ItemSlotsRowFusemark>(root, root.Children.Length + FirstRow)!.Object;
            return UIItemType.ItemSlot.Create<ItemSlotFusemark>(row, slot, width, height);
        }
    }

    void StirNext()
    {
        if (slots.Count > 0)
            slots[lastStirred = (lastStirred + 1) % slots.Count].Unit?.Stir();
    }
}
