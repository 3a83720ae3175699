using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>
/// The track, where ships earn gold. Each ship that was sent there has a lane of its own; a tap makes all of them hurry
/// for a while.
/// </summary>
public sealed class PanelTrack : UIBase, IDroppableObject, IDrop, IClick
{
    /// <summary>The lanes in the order in which they open: never two neighbours after each other.</summary>
    static readonly int[] openingOrder = [6, 1, 9, 3, 8, 4, 0, 2, 7, 5, 10, 11];

    /// <summary>Seconds between two taps that count.</summary>
    const float TapPause = 1.5f;

    const float HighestK = 4;
    const float Rise = 6;
    const float Fall = 0.75f;
    const int Blinks = 3;
    const int CaptionSeconds = 2;

    /// <summary>Lanes that are closer to each other have smaller ships.</summary>
    const float UsualDistance = 64;

    const float SmallestShip = 0.64f;

    readonly List<ItemWayFusemark> allWays = [];
    readonly List<ItemWayFusemark> ways = [];
    readonly Dictionary<DataSlot, ItemUnitSpawnFusemark> items = [];
    Routine? acceleration;
    double lastTap;
    float k = 1;
    float shipSize = 1;
    bool firstUpdate = true;

    public RectTransform? WaysRoot { get; set; }

    public PanelGold? PanelGold { get; set; }

    public EarningSum? SumAtGate { get; set; }

    public EarningSum? SumAtMoon { get; set; }

    public int SoundAccelerate { get; set; } = SoundId.Whoosh;

    /// <summary>By how much everything is faster, and pays more, than at rest.</summary>
    [NotAuthored]
    public float K
    {
        get => k;
        private set
        {
            if (k == value)
                return;
            k = value;
            PanelGold?.UpdateEarnings();
        }
    }

    /// <summary>Open ones, in the order in which they opened.</summary>
    public IReadOnlyList<ItemWayFusemark> Ways => ways;

    protected override void OnStart()
    {
        if (Records.Slots.Data is not { } slots)
            return;
        for (var i = 0; i < openingOrder.Length; i++)
            allWays.Add(UIItemType.ItemWay.Create<ItemWayFusemark>(WaysRoot?.Object, i)!);
        Listen(slots.OnChangedCollection, UpdateWays);
        UpdateWays();
    }

    protected override void OnUpdate()
    {
        var size = Math.Clamp(WaysRoot!.Height / Math.Max(ways.Count, 1) / UsualDistance, SmallestShip, 1);
        if (size == shipSize)
            return;
        shipSize = size;
        foreach (var way in ways)
            way.Unit?.Transform.LocalScale = new Vector3(size);
    }

    /// <summary>Null when all have a ship.</summary>
    public ItemWayFusemark? GetFreeWay()
    {
        foreach (var index in openingOrder)
        {
            if (allWays[index].Unit is null)
                return allWays[index];
        }
        return null;
    }

    void UpdateWays()
    {
        var spawns = Math.Min(Records.Slots.Data!.Spawns, openingOrder.Length);
        if (ways.Count < spawns)
            OpenWays((int)spawns);
        UpdateSlots();
        foreach (var way in ways)
            way.SetActive(way.Unit is not null);
    }

    // Those that are open share the whole height.
    void OpenWays(int count)
    {
        while (ways.Count < count)
            ways.Add(allWays[openingOrder[ways.Count]]);
        foreach (var (place, way) in ways.OrderBy(allWays.IndexOf).Index())
            way.Place((place + 0.5f) / count);
    }

    void UpdateSlots()
    {
        foreach (var slot in Records.Slots.Data!.All)
        {
            if (slot.IsBusy && !items.ContainsKey(slot))
                Launch(slot);
            else if (!slot.IsBusy && items.Remove(slot, out var item))
                Recall(item);
        }
        firstUpdate = false;
    }

    void Launch(DataSlot slot)
    {
        if (GetFreeWay() is not { } way)
            return;
        var item = UIItemType.ItemUnitSpawn.Create<ItemUnitSpawnFusemark>(way.UnitsRoot, slot, way.Way, firstUpdate, this)!;
        item.Transform.LocalScale = new Vector3(shipSize);
        items.Add(slot, item);
        way.Unit = item;
    }

    /// <summary>At the end of a lane a ship was paid.</summary>
    public void ShowEarning(double amount, WaypointType end)
    {
        if (amount >= 1)
            (end == WaypointType.Finish ? SumAtGate : SumAtMoon)?.Show(amount);
    }

    void Recall(ItemUnitSpawnFusemark item)
    {
        ways.Find(way => way.Unit == item)?.Unit = null;
        item.DestroySelf();
    }

    // A ship is brought here.

    public void OnDrop(PointerEvent pointer) => DragAndDrop?.DropObject(this);

    public void OnDropObject(IDraggableObject draggableObject)
    {
        if (draggableObject is not ItemUnitFusemark ship)
            return;
        if (Records.Slots.Data!.HasFreeWay)
        {
            ship.PutIntoWay();
            return;
        }
        StaticType.UI.Reaction(Message.ShowSimplePanel, CaptionSeconds, "fusemark_track_full".Translate());
        foreach (var way in ways)
            way.Blink(Blinks);
    }

    // A tap.

    public void OnClick(PointerEvent pointer) => OnAccelerate();

    public void OnAccelerate()
    {
        if (DragAndDrop is { IsOnDrag: true } || Time.Now - lastTap < TapPause)
            return;
        lastTap = Time.Now;
        acceleration?.Stop();
        Sounds?.Play(SoundAccelerate);
        foreach (var way in ways)
            way.TweenShip();
        acceleration = Run(Accelerate());
    }

    IEnumerator<Wait> Accelerate()
    {
        while (K < HighestK)
        {
            K += Rise * Time.Delta;
            yield return Wait.Frame;
        }
        while (K > 1)
        {
            K -= Fall * Time.Delta;
            yield return Wait.Frame;
        }
        K = 1;
    }
}
