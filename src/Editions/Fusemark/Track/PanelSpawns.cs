namespace Fairground.Fusemark;

/// <summary>The places on the track: how many are taken, and how many there are.</summary>
public sealed class PanelSpawns : UIBase
{
    readonly Rows<ItemSpawnFusemark> spawns = new();

    public Label? Info { get; set; }

    public SceneObject? SpawnsRoot { get; set; }

    public Color ColorAvailable { get; set; } = Color.Hex(0x8DF58A);

    public Color ColorNotAvailable { get; set; } = Color.Hex(0xFFB3A6);

    protected override void OnStart()
    {
        if (Records.Slots.Data is not { } slots)
            return;
        Listen(slots.OnChangedCollection, UpdateSpawns);
        UpdateSpawns();
    }

    void UpdateSpawns()
    {
        var slots = Records.Slots.Data!;
        var busy = slots.Busy.Count();
        spawns.Fill(UIItemType.ItemSpawn, SpawnsRoot, Enumerable.Range(0, (int)slots.Spawns), (place, _) => [place < busy]);
        Info?.Text = $"{busy}/{slots.Spawns}";
        Info?.Tint = busy >= slots.Spawns ? ColorNotAvailable : ColorAvailable;
    }
}

/// <summary>One place on the track, lit when a ship has it.</summary>
public sealed class ItemSpawnFusemark : UIBase, IUIItem
{
    static readonly BoxLook taken = new(Color.Hex(0x8DF58A)) { Radius = float.MaxValue };
    static readonly BoxLook free = new(Color.Hex(0x5A4BA8)) { Radius = float.MaxValue };

    public Box? Mark { get; set; }

    public UIItemType ItemType => UIItemType.ItemSpawn;

    /// <summary>Takes whether the place is taken.</summary>
    public void Initialize(params object?[] parameters) => SetActive(parameters.Get<bool>());

    public void SetActive(bool active) => Mark?.Look = active ? taken : free;

    public void DestroySelf() => Object.Destroy();
}
