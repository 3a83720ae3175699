/*
 * Shows one character as a card and follows his data: UpdateItem ties the card to a unit, whose
 * changes then call UpdateState. A press goes out as ItemClick with the unit's id and comes back
 * through Reaction, where each card compares the id with its own. So the pressed card selects
 * itself and the others let go.
 */
namespace Fairground.Noxhall;

/// <summary>Somebody's card below his big picture. It is marked while the player could make him better and hasn't looked.</summary>
public sealed class ItemUnitInfoNoxhall : ItemNoxhall, ISubscriber
{
    DataUnitNoxhall? dataUnit;
    bool selected;

    public Label Title { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public SceneObject LockedRect { get; set; } = null!;

    public Label LockedText { get; set; } = null!;

    public SceneObject WarningPlace { get; set; } = null!;

    public QeltView ViewWarning { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemUnitInfo;

    public string RefId => dataUnit?.ReferenceId ?? "";

    [NotAuthored]
    public string Description { get => $"[ItemUnitInfo] {Name}"; set => Object.Name = value; }

    public override void Initialize(params object?[] parameters)
    {
        ViewWarning.Index = parameters.Get<int>();
        UpdateItem(parameters.Get<DataUnitNoxhall>());
    }

    public void UpdateItem(DataUnitNoxhall? unit)
    {
        // The old unit must be let go first, or it would go on redrawing a card that shows
        // somebody else.
        dataUnit?.OnChangedItem.Remove(UpdateState);
        dataUnit = unit;
        dataUnit?.OnChangedItem.Add(UpdateState);
        // Set here too, because UpdateState leaves early while there is no payer or no reference.
        Icon.Picture = unit?.Reference?.GetSprite(IsOpen ? "battle" : "white");
        UpdateState();
    }

    public void UpdateState()
    {
        if (dataUnit?.Reference is not { } design || Payer is not { } payer)
            return;
        LockedRect.Active = !IsOpen;
        LockedText.Text = string.Format("noxhall_rank".Translate(), design.Requirement.Level);
        Title.Object.Active = IsOpen;
        Title.Text = design.Name.Translate();
        (Icon.Picture, Icon.Tint) = (design.GetSprite(IsOpen ? "battle" : "white"), IsOpen ? Color.White : Color.Hex(0x6A7AB8));
        WarningPlace.Beat(ViewWarning, dataUnit!.IsReadyToGrow(payer));
    }

    public void Select(bool isSelected)
    {
        selected = isSelected;
        View?.PlayAnimation(isSelected ? UIAnimationEvent.Select : UIAnimationEvent.Deselect);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.TranslateAll)
            UpdateState();
        if (message != Message.ItemClick || parameters.Str() is not { } id)
            return;
        // Select comes only afterwards, so selected still tells of the time before the click. Both
        // the card pressed and the one being left count as looked at.
        if (id == RefId || selected)
            dataUnit?.Notificated = true;
        Select(id == RefId);
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Button.Clicked.Add(() => StaticType.UI.Reaction(Message.ItemClick, RefId));
    }

    protected override void OnDestroy() => dataUnit?.OnChangedItem.Remove(UpdateState);

    /// <summary>
    /// Without a payer or a unit the card counts as locked.
    /// </summary>
    bool IsOpen => Payer is { } payer && dataUnit?.Available(payer) == true;
}
