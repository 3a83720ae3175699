using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>
/// The ship in a slot, or the box that it came in. It is opened by a tap, dragged, merged, sent to the track and called
/// back; what is true of it stands in the slot's record.
/// </summary>
public partial class ItemUnitFusemark : UIBase, IUIItem, IDraggableObject, IDroppableObject, IClick, IBeginDrag, IEndDrag, IDrop
{
    const float FallHeight = 2400;
    const float FallSeconds = 1;
    const float FadedAlpha = 0.3f;
    const float DraggedAlpha = 0.5f;
    const int CaptionSeconds = 2;
    const int SoundLift = SoundId.Lift;

    bool landed;
    bool isLifted;

    public Image? CaseImage { get; set; }

    /// <summary>Lifts it over all other slots while its box falls, and while it merges.</summary>
    public Canvas? Sheet { get; set; }

    public Image? Icon0 { get; set; }

    /// <summary>The second of two ships that merge.</summary>
    public Image? Icon1 { get; set; }

    public Label? Level { get; set; }

    /// <summary>What the level is written on.</summary>
    public SceneObject? LevelHolder { get; set; }

    public SceneObject? ReturnButton { get; set; }

    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>Glows while a ship is dragged that could merge with this one.</summary>
    public SceneObject? Highlighter { get; set; }

    public DataSlot DataSlot { get; protected set; } = null!;

    /// <summary>The ship that was last drawn.</summary>
    public string UnitId { get; protected set; } = "";

    public virtual UIItemType ItemType => UIItemType.ItemUnit;

    public string Icon => DataSlot.DataUnit?.Reference?.Icon ?? "";

    public Picture? Sprite => DataSlot.DataUnit?.Reference?.GetSprite("slot", "hr");

    public DraggableObjectType Type => DraggableObjectType.Unit;

    /// <summary>The tutorial of the bin wants nothing else to happen.</summary>
    protected static bool IsLearningToDelete =>
        GetDatas<DataTutorials>(ReferenceType.Tutorials)?.CurrentTutorial is { IsCompleted: false } tutorial
        && tutorial.ReferenceId.Contains("delete");

    /// <summary>Ships in slots are alive: now and then one of them stirs.</summary>
    public void Stir()
    {
        if (DataSlot.State == UnitState.Normal && merging is null)
            Get<Animator>()?.Fire("Stir");
    }

    public virtual void Initialize(params object?[] parameters)
    {
        DataSlot = parameters.Get<DataSlot>()!;
        UpdateInfo();
        Icon1?.Object.Active = false;
        if (DragAndDrop is { } drags)
            Listen(drags.OnSetDraggable, OnSetDraggable);
    }

    public virtual void DestroySelf() => Object.Destroy();

    /// <summary>The slot's record has changed, but not its ship.</summary>
    public virtual void UpdateInfo()
    {
        UnitId = DataSlot.UnitId;
        var (state, ship) = (DataSlot.State, DataSlot.DataUnit?.Reference);
        var isHidden = state == UnitState.Hidden;
        Level?.Text = $"{ship?.Level}";
        CaseImage?.Object.Active = isHidden;
        CaseImage?.Picture = DataSlot.BoxType switch
        {
            UnitBoxType.Gold => Things.GoldCrate,
            UnitBoxType.Shop => Things.ShopCrate,
            _ => Things.Crate,
        };
        Icon0?.Object.Active = !isHidden;
        if (ship?.GetSprite("slot", "hr") is { } picture)
        {
            Icon0?.Picture = picture;
            Icon1?.Picture = picture;
        }
        CanvasGroup?.Alpha = state == UnitState.Busy ? FadedAlpha : 1;
        ReturnButton?.Active = state == UnitState.Busy;
        LevelHolder?.Active = !isHidden;
        if (isHidden && !landed)
            Fall();
    }

    protected override void OnStart() => Listen(Game.PauseChanged, OnPause);

    protected override void OnDestroy()
    {
        foreach (var part in (Image?[])[CaseImage, Icon0, Icon1])
            part?.Transform.StopAllTweens();
        CutMergeShort();
        DragAndDrop?.EndDragObject(this);
    }

    // The box.

    void Fall()
    {
        if (CaseImage is not { Rect: var box })
            return;
        Sheet?.Order = FieldOrder.Falling;
        var place = box.LocalPosition;
        box.StopAllTweens();
        box.TweenPosition(Land, place + new Vector3(0, FallHeight, 0), place, FallSeconds, TweenMode.OneWay, 1, 0);
    }

    void Land()
    {
        landed = true;
        Sheet?.Order = null;
        StaticType.UI.Reaction(Message.LandingBox);
        Sounds?.Play(SoundId.Land);
        Effects?.Play(FieldEffects.Landing, Transform, false);
        Get<Animator>()?.Fire("Land");
    }

    /// <summary>Opens the box.</summary>
    public void SetNormal()
    {
        if (!landed || DataSlot.State != UnitState.Hidden)
            return;
        DataSlot.SetState(UnitState.Normal);
        Sounds?.Play(SoundId.Unpack);
        Effects?.Play(FieldEffects.Opening, Transform, false);
        Get<Animator>()?.Fire("Appear");
        StaticType.UI.Reaction(Message.OpenBox);
    }

    // The way to the track and back.

    public void PutIntoWay()
    {
        DataSlot.SetState(UnitState.Busy);
        Sounds?.Play(SoundId.Depart);
        StaticType.UI.Reaction(Message.PutUnitToWay);
    }

    public void OnReturnClick()
    {
        if (DataSlot.State != UnitState.Busy)
            return;
        Sounds?.Play(SoundId.Return);
        DataSlot.SetState(UnitState.Normal);
        StaticType.UI.Reaction(Message.ReturnUnit);
    }

    public virtual void OnClick(PointerEvent pointer)
    {
        if (DataSlot.State == UnitState.Busy)
            OnReturnClick();
        else
            SetNormal();
    }

    // As the thing that is dragged.

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (DataSlot.State == UnitState.Normal)
            OnStartDragObject();
    }

    public void OnStartDragObject()
    {
        if (merging is not null)
            return;
        isLifted = true;
        StaticType.UI.Reaction(Message.DragUnitStart);
        Sounds?.Play(SoundLift);
        DragAndDrop?.StartDragObject(this);
        CanvasGroup?.Alpha = DraggedAlpha;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        StaticType.UI.Reaction(Message.DragUnitEnd);
        // What stays where it is was tapped, by a finger that has slipped a little.
        if (!isLifted && pointer.Target?.IsWithin(Object) == true)
            OnClick(pointer);
        isLifted = false;
        if (DataSlot.State != UnitState.Normal)
            return;
        CanvasGroup?.Alpha = 1;
        DragAndDrop?.EndDragObject(this);
    }

    public void OnDropObject() => CanvasGroup?.Alpha = 1;

    void OnSetDraggable(IDraggableObject? draggable) => Highlighter?.Active = DataSlot.State == UnitState.Normal
        && draggable is ItemUnitFusemark other && other.DataSlot.MergesInto(DataSlot) is not null;

    // As the place where something is dropped.

    public void OnDrop(PointerEvent pointer)
    {
        if (DataSlot.State != UnitState.Hidden)
            DragAndDrop?.DropObject(this);
    }

    public void OnDropObject(IDraggableObject draggableObject)
    {
        if (merging is not null || draggableObject == this || draggableObject is not ItemUnitFusemark { DataSlot: var other }
            || IsLearningToDelete)
            return;
        if (DataSlot.State == UnitState.Busy)
        {
            if (other.MergesInto(DataSlot) is not null)
                StaticType.UI.Reaction(Message.ShowSimplePanel, CaptionSeconds, "fusemark_call_home".Translate());
            return;
        }
        if (other.UnitId != DataSlot.UnitId)
        {
            DataSlot.SwapWith(other);
            Sounds?.Play(SoundLift);
        }
        else if (DataSlot.MergesInto(other) is { } next)
        {
            BeginMerge(next, other);
        }
        else
        {
            StaticType.UI.Reaction(Message.ShowSimplePanel, CaptionSeconds, "fusemark_best_ship".Translate());
        }
    }
}
