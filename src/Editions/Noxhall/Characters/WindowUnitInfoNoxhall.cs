namespace Fairground.Noxhall;

/// <summary>The characters of one side: who they are, what they can do, and what makes them better. From here the night begins.</summary>
public sealed class WindowUnitInfoNoxhall : Window
{
    readonly Rows<ItemUnitInfoNoxhall> unitsList = new();
    readonly Rows<ItemParameterViewNoxhall> charactersList = new();
    readonly Rows<ItemAbilityMenuNoxhall> abilities = new();
    DataUnitNoxhall? showedUnit;
    Routine? clock;
    bool isKiller;

    public SceneObject UnitsPlacer { get; set; } = null!;

    public SceneObject LockIcon { get; set; } = null!;

    public Label CardsText { get; set; } = null!;

    public Label CharactersHeader { get; set; } = null!;

    public Label CharacterLevel { get; set; } = null!;

    public SceneObject CharactersPlacer { get; set; } = null!;

    public SceneObject AbilitiesPlacer { get; set; } = null!;

    /// <summary>Where no other way home is on the page.</summary>
    public Button? ToMainMenuButton { get; set; }

    public Button ToBattleButton { get; set; } = null!;

    public DescriptionBubble Bubble { get; set; } = null!;

    public QeltView ViewRightPanel { get; set; } = null!;

    public QeltView ViewPlayBtn { get; set; } = null!;

    public Page PageOnWarningReturn { get; set; } = Page.UnitInfo;

    public Button UpgradeButton { get; set; } = null!;

    public Label ButtonLabel { get; set; } = null!;

    public SceneObject ButtonPricePlace { get; set; } = null!;

    public Label AmountPriceText { get; set; } = null!;

    public Label TimeLeftAmountText { get; set; } = null!;

    /// <summary>How long the next level takes.</summary>
    public Label NextLevelTimeLeft { get; set; } = null!;

    /// <summary>Marks the button while the player could press it and hasn't looked.</summary>
    public SceneObject UpgradeWarningPlace { get; set; } = null!;

    public QeltView ViewWarningUpgrade { get; set; } = null!;

    static DataUnitsNoxhall? Units => Records.Units.Data;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ItemClick && Units?.GetItem<DataUnitNoxhall>(parameters.Str()) is { } clicked)
            Choose(clicked);
        else if (message == Message.ShowDescription && Object.IsActive)
            Bubble.Show(parameters);
    }

    /// <param name="refreshUnits">Also who there is.</param>
    public void UpdateData(bool refreshUnits)
    {
        if (refreshUnits)
            UpdateUnitsList();
        UpdateUnitInfo();
    }

    protected override void OnStart()
    {
        base.OnStart();
        UpgradeButton.OnPress(() => showedUnit, OnUpgrade);
        ToMainMenuButton?.LeadsTo(Page.Base);
        ToBattleButton.OnPress(ToBattle);
        if (Units is { } units)
            Listen(units.OnChangedCollection, UpdateUnitInfo);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (Units is not { } units)
            return;
        showedUnit = units.GetCurrent();
        // Cards of the other side would still hear of clicks.
        if (isKiller != (units.Team == 1))
            unitsList.Clear();
        isKiller = units.Team == 1;
        UpdateData(refreshUnits: true);
        Bubble.Hide();
        clock?.Stop();
        clock = Run(UpdateLevelUpText());
        Play(UIAnimationEvent.Open);
        StaticType.UI.Reaction(Message.ColorSchemeChange, units.Team);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        showedUnit = null;
        clock?.Stop();
        Bubble.Hide();
        Play(UIAnimationEvent.Close);
    }

    void Play(UIAnimationEvent e)
    {
        ViewRightPanel.PlayAnimation(e);
        ViewPlayBtn.PlayAnimation(e);
        charactersList.ForEach(item => item.ChangeState(e));
    }

    void ToBattle()
    {
        Units?.Team = isKiller ? 1 : 0;
        StaticType.UI.Reaction(Message.ToBattle, isKiller);
    }

    // Who isn't there yet can be looked at, but stays out of the match.
    void Choose(DataUnitNoxhall unit)
    {
        showedUnit = unit;
        var isOpen = Payer is { } payer && unit.Available(payer);
        if (isOpen)
            Units!.SetCurrent(unit);
        Scenes.First<LobbyStage>()?.Guest = isOpen ? null : unit;
        Bubble.Hide();
        UpdateUnitInfo();
    }

    void UpdateUnitsList()
    {
        unitsList.Fill(UIItemType.ItemUnitInfo, UnitsPlacer, Units!.GetByTeam(isKiller ? 1 : 0));
        foreach (var card in unitsList)
            card.Select(card.RefId == Units.GetCurrent(isKiller ? 1 : 0)?.ReferenceId);
    }

    void UpdateUnitInfo()
    {
        if (!Object.IsActive || showedUnit is not { Reference: { } design } unit || Payer is not { } payer)
            return;
        var isOpen = unit.Available(payer);
        LockIcon.Active = !isOpen;
        ToBattleButton.Object.Active = isOpen;
        CardsText.Text = unit.HasNextGrade
            ? string.Format("noxhall_cards".Translate(), unit.NextGrade!.PriceCards.GetAmountString(payer))
            : "noxhall_grown".Translate();
        CharactersHeader.Text = design.Name.Translate();
        CharacterLevel.Text = string.Format(
            "noxhall_level".Translate(), unit.HasNextGrade ? $"{unit.Level + 1}" : $"{unit.Level + 1}/{unit.Level + 1}");
        ItemParameterViewNoxhall.Fill(charactersList, CharactersPlacer, unit.CurrentGrade, unit.NextGrade);
        abilities.Fill(
            UIItemType.ItemAbilityMenu, AbilitiesPlacer, unit.Abilities.Items, (binding, index) => [binding, unit, false, index]);
        UpdateButtons(unit, payer, isOpen);
    }

    // How the one who is shown gets better: for coins, and with cards enough. The first step is made at once, the others take time.

    static bool IsInstant(DataUnitNoxhall unit) => !unit.LevelUpProcess && unit.NextGrade?.Timer.Seconds < 1;

    void UpdateButtons(DataUnitNoxhall unit, IPayer payer, bool isOpen)
    {
        UpgradeButton.Object.Active = unit.HasNextGrade;
        if (unit.NextGrade is not { } next || !unit.HasNextGrade)
        {
            NextLevelTimeLeft.Text = "";
            return;
        }
        (ButtonPricePlace.Active, TimeLeftAmountText.Object.Active) = (!unit.LevelUpProcess, unit.LevelUpProcess);
        if (unit.LevelUpProcess)
            TimeLeftAmountText.Text = next.Timer.Left.ToTimeFull();
        NextLevelTimeLeft.Text = unit.LevelUpProcess ? "label_upgrading".Translate()
            : IsInstant(unit) ? "" : $"{"label_time".Translate()}: {((double)next.Timer.Seconds).ToTime()}";
        AmountPriceText.Text = next.Price.GetAmountString(payer);
        UpgradeButton.Interactable = isOpen && (unit.LevelUpProcess || next.PriceCards.Check(payer));
        ButtonLabel.Text = (isOpen ? "label_upgrade" : "label_open").Translate();
        UpgradeWarningPlace.Beat(ViewWarningUpgrade, unit.IsReadyToGrow(payer));
    }

    void OnUpgrade(DataUnitNoxhall unit)
    {
        if (unit.NextGrade is not { } next || Payer is not { } payer || DoubleClick.IsSecond())
            return;
        if (unit.LevelUpProcess)
            StaticType.UI.Reaction(Message.RequestPage, Page.UnitUpgrade, Page.UnitInfo, unit);
        else if (!(IsInstant(unit) ? unit.InstantUpgrade(payer) : unit.LevelUp(payer)))
            Shortage.Tell(next.Price, payer, PageOnWarningReturn);
        else if (unit.LevelUpProcess)
            Sounds?.Play(SoundId.Buy);
        else
            StaticType.UI.Reaction(Message.RequestPage, Page.UnitLevelUp, Page.UnitInfo, unit);
    }

    IEnumerator<Wait> UpdateLevelUpText()
    {
        // Others are still being told of this page: the next one would be overtaken by it.
        yield return Wait.Frame;
        while (true)
        {
            if (showedUnit is { LevelUpProcess: true } unit)
            {
                TimeLeftAmountText.Text = (unit.NextGrade?.Timer.Left ?? 0).ToTimeFull();
                if (unit.GradeUpCheck())
                {
                    StaticType.UI.Reaction(Message.RequestPage, Page.UnitLevelUp, Page.UnitInfo, unit);
                    yield break;
                }
            }
            yield return Wait.Seconds(1);
        }
    }
}
