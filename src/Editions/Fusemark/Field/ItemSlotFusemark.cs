namespace Fairground.Fusemark;

/// <summary>A slot of the harbour. Without a record it is the one that only a VIP has.</summary>
public sealed class ItemSlotFusemark : UIBase, IUIItem, IDroppableObject, IDrop
{
    /// <summary>Until then the tutorial doesn't want its ships to be anywhere else.</summary>
    const int StepForMoves = 15;

    ItemUnitFusemark? unit;

    public LayoutElement? LayoutElement { get; set; }

    public SceneObject? NormalSlot { get; set; }

    public SceneObject? AddSlot { get; set; }

    public SceneObject? UnitRoot { get; set; }

    public Button? Button { get; set; }

    public DataSlot? DataSlot { get; private set; }

    /// <summary>Null while the slot is empty.</summary>
    public ItemUnitFusemark? Unit => unit.Alive();

    public UIItemType ItemType => UIItemType.ItemSlot;

    /// <summary>Takes the slot's record, and the width and the height that it should have.</summary>
    public void Initialize(params object?[] parameters)
    {
        LayoutElement?.Preferred = new(parameters.Get<int>(), parameters.Get<int>(1));
        DataSlot = parameters.Get<DataSlot>();
        NormalSlot?.Active = DataSlot is not null;
        AddSlot?.Active = DataSlot is null;
        Object.Name = $"Slot[{DataSlot?.Id ?? "+"}]";
        if (DataSlot is null)
        {
            Button?.Opens(Page.VIP);
            return;
        }
        Button?.Enabled = false;
        Listen(DataSlot.OnChangedItem, OnChangeItem);
        OnChangeItem();
    }

    public void DestroySelf() => Object.Destroy();

    public void OnDrop(PointerEvent pointer) => DragAndDrop?.DropObject(this);

    public void OnDropObject(IDraggableObject draggableObject)
    {
        if (DataSlot is not { IsFree: true } || DataTutorial?.Step < StepForMoves || draggableObject is not ItemUnitFusemark dragged)
            return;
        dragged.DataSlot.MoveTo(DataSlot);
        Sounds?.Play(SoundId.Lift);
    }

    void OnChangeItem()
    {
        if (Unit?.UnitId == DataSlot!.UnitId)
        {
            Unit.UpdateInfo();
        }
        else
        {
            Unit?.DestroySelf();
            unit = DataSlot.DataUnit?.Reference?.ItemType.Create<ItemUnitFusemark>(UnitRoot, DataSlot);
        }
        if (Records.Slots.Data?.GetFree() is null)
            StaticType.UI.Reaction(Message.NoMoreSlots);
    }
}
