/*
 * Shows the tower's floors as a strip of cards and the picked one closer, with its price and the
 * button that builds it. A click on an ItemTower sends ItemClick with its grade; WindowTowers
 * answers in Reaction by refreshing that card and handing the grade to the one ItemTowerInformer.
 * The informer's button calls Upgrade on the tower's data, to whose changes both cards and
 * informer listen. The game is paused from AfterShow to AfterHide.
 */
namespace Fairground.Valdren;

/// <summary>All floors of the tower in a row, and the next one to be built.</summary>
public sealed class WindowTowers : StripWindow<ItemTower>
{
    /// <summary>
    /// Null until the first floor is picked, then kept and given other floors.
    /// </summary>
    ItemTowerInformer? towerInformer;
    bool isPausing;

    public ReferenceGetter TowerData { get; init; } = Records.Tower;

    /// <summary>
    /// Sorted anew at each read. The place in this list is also the card's place in the strip, on
    /// which SelectAt relies.
    /// </summary>
    List<ReferenceTowerGradeValdren> Grades =>
        [.. (TowerData.GetRef<ReferenceTowerValdren>()?.Grades.Records ?? []).OrderBy(static grade => grade.Order)];

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // The window takes the opposite of the flag that comes with the message.
        if (message == Message.Annoncement)
            Show(!parameters.Get<bool>());
        else if (message == Message.ItemClick && parameters.Get<ReferenceTowerGradeValdren>() is { } grade)
            ShowCloser(grade);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Pause(true);
        foreach (var (index, grade) in Grades.Index())
        {
            // Cards outlive a closing of the window: only floors without one get a new one, while
            // the place is set each time.
            if (!cards.ContainsKey(grade.Id) && UIItemType.ItemTower.Create<ItemTower>(Placer?.Object, grade, ToggleGroup) is { } made)
                cards[grade.Id] = made;
            cards[grade.Id].Object.SiblingIndex = index;
        }
        Dragger?.ItemCount = cards.Count;
        Scroll(0);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Pause(false);
    }

    /// <summary>
    /// Sends the message only on a change, so that a second hide, or one without a show before it,
    /// doesn't end a pause that this window didn't begin.
    /// </summary>
    void Pause(bool isPause)
    {
        if (isPausing != isPause)
            StaticType.UI.Reaction(Message.PauseGame, isPausing = isPause);
    }

    void ShowCloser(ReferenceTowerGradeValdren grade)
    {
        cards.GetValueOrDefault(grade.Id)?.UpdateData();
        if (towerInformer is null)
            towerInformer = UIItemType.ItemTowerInformer.Create<ItemTowerInformer>(InformerPlacer?.Object, grade);
        else
            towerInformer.UpdateItem(grade);
    }

    /// <summary>
    /// Turns the place in the strip into a grade by the same order in which AfterShow laid out the
    /// cards.
    /// </summary>
    private protected override void SelectAt(int item) => cards[Grades[item].Id].Select();
}

/// <summary>One floor: built, next, or still far up.</summary>
public sealed class ItemTower : UIBase, IUIItem
{
    const int SelectVibration = 60, ClickVibration = 45;

    ReferenceTowerGradeValdren? grade;

    public Image? TowerIcon { get; set; }

    public Image? DarkIcon { get; set; }

    /// <summary>Its colour tells whether the floor can be built.</summary>
    public Image? ShoreImage { get; set; }

    public Label? LvlCaption { get; set; }

    public SceneObject? LockedBG { get; set; }

    public SceneObject? UsedSkinCheckIcon { get; set; }

    public Toggle? TowerToggle { get; set; }

    public Color LockShoreColor { get; set; } = new(0, 0, 0, 225);

    public Color UnlockShoreColor { get; set; } = new(0, 0, 0, 108);

    public ReferenceGetter Tower { get; init; } = Records.Tower;

    public UIItemType ItemType => UIItemType.ItemTower;

    DataTowerValdren? Data => Tower.GetData<DataTowerValdren>();

    public void Initialize(params object?[] parameters)
    {
        grade = parameters.Get<ReferenceTowerGradeValdren>();
        if (grade is not null && Data is { } tower)
            Listen(tower.OnChangedItem, UpdateData);
        TowerToggle?.Group = parameters.Get<ToggleGroup>();
        UpdateData();
    }

    public void DestroySelf() => Object.Destroy();

    public void Select()
    {
        TowerToggle?.IsOn = true;
        VibrationSystem?.Vibrate(SelectVibration);
        OnClick();
    }

    /// <summary>
    /// Only switching on counts as a click; the card that is switched off sends nothing.
    /// </summary>
    protected override void OnStart() => TowerToggle?.Changed.Add(isOn =>
    {
        if (isOn)
            OnClick();
    });

    void OnClick()
    {
        if (grade is null)
            return;
        Log.Told($"ItemClicked {grade.Id}", this);
        // Brings WindowTowers to show this floor in the informer.
        StaticType.UI.Reaction(Message.ItemClick, grade);
        DarkIcon?.Object.Active = TowerToggle is { IsOn: true };
        VibrationSystem?.Vibrate(ClickVibration);
        UpdateData();
    }

    /// <summary>
    /// Leaves the card as it is while grade, data or payer is missing.
    /// </summary>
    public void UpdateData()
    {
        if (grade is null || Data is not { } tower || Payer is not { } payer)
            return;
        // Level counts the floors that stand, so with Level 3 the orders 0 to 2 get the check, 3
        // is the next to build, and 4 and up stay locked.
        UsedSkinCheckIcon?.Active = grade.Order < tower.Level;
        LockedBG?.Active = !tower.Unlocked(grade);
        ShoreImage?.Tint = tower.Available(grade, payer) ? UnlockShoreColor : LockShoreColor;
        var picture = grade.GetSprite();
        TowerIcon?.Picture = picture;
        DarkIcon?.Picture = picture;
        LvlCaption?.Says(() => string.Format(grade.Name.Translate(), grade.Order));
    }
}

/// <summary>The picked floor, with what it costs.</summary>
public sealed class ItemTowerInformer : UIBase, IUIItem
{
    const int VibrationMilliseconds = 100;

    ReferenceTowerGradeValdren? towerRef;

    public Button? UpgradeButton { get; set; }

    public Label? UpdateButtonCostText { get; set; }

    public Label? UnawailableCostCaptionText { get; set; }

    /// <summary>Says that it stands.</summary>
    public SceneObject? UpgradedTextPlacer { get; set; }

    public SceneObject? PriceArea { get; set; }

    public ReferenceGetter Tower { get; init; } = Records.Tower;

    public UIItemType ItemType => UIItemType.ItemTowerInformer;

    DataTowerValdren? Data => Tower.GetData<DataTowerValdren>();

    public void Initialize(params object?[] parameters)
    {
        // Bound once here; later floors come through UpdateItem, and the handler reads towerRef at
        // the time of the press.
        UpgradeButton?.OnPress(Upgrade);
        if (Data is { } tower)
            Listen(tower.OnChangedItem, UpdateData);
        UpdateItem(parameters.Get<ReferenceTowerGradeValdren>());
    }

    public void DestroySelf() => Object.Destroy();

    public void UpdateItem(ReferenceTowerGradeValdren? grade)
    {
        towerRef = grade;
        UpdateData();
    }

    void Upgrade()
    {
        if (towerRef is null || Payer is not { } payer)
            return;
        // Buys the floor that the data holds as current, not towerRef. The two agree because
        // UpdateData shows the button only on that floor.
        Data?.Upgrade(payer);
        VibrationSystem?.Vibrate(VibrationMilliseconds);
    }

    void UpdateData()
    {
        if (towerRef is not { } grade || Data is not { } tower || Payer is not { } payer)
            return;
        // CurrentGrade stays at the last floor when all stand. With 12 of 12 built it is order 11
        // while Level is 12, so the second test keeps the button from a finished tower.
        var isNext = tower.CurrentGrade?.Id == grade.Id && tower.Level == grade.Order;
        UpgradeButton?.Object.Active = isNext;
        UpgradeButton?.Interactable = tower.Available(grade, payer);
        // Upgraded compares with CurrentGrade and so misses the last floor of a full tower: 11 <
        // 11 fails, but 11 < 12 holds.
        UpgradedTextPlacer?.Active = tower.Upgraded(grade) || grade.Order < tower.Level;
        PriceArea?.Active = !tower.Unlocked(grade);
        // The price goes to the label that is in use: the button's for an unlocked floor, the
        // caption's for a locked one.
        if (tower.Unlocked(grade))
            UpdateButtonCostText?.Text = $"{grade.Price.GetAmount(payer)}";
        else
            UnawailableCostCaptionText?.Text = grade.Price.GetAmountString(payer);
    }
}
