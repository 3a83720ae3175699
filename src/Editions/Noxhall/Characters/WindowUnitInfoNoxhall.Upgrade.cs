namespace Fairground.Noxhall;

// How the one who is shown gets better: for coins, and with cards enough. The first step is made at once, the others take time.
public sealed partial class WindowUnitInfoNoxhall
{
    public Page PageOnWarningReturn { get; set; } = Page.UnitInfo;

    public Button UpgradeButton { get; set; } = null!;

    public Label ButtonLabel { get; set; } = null!;

    public SceneObject ButtonPricePlace { get; set; } = null!;

    public Label AmountPriceText { get; set; } = null!;

    public Label TimeLeftAmountText { get; set; } = null!;

    /// <summary>How long the next level takes.</summary>
    public Label NextLevelTimeLeft { get; set; } = null!;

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
    }

    void OnUpgrade(DataUnitNoxhall unit)
    {
        if (unit.NextGrade is not { } next || Payer is not { } payer)
            return;
        if (unit.LevelUpProcess)
            StaticType.UI.Reaction(Message.RequestPage, Page.UnitUpgrade, Page.UnitInfo, unit);
        else if (!(IsInstant(unit) ? unit.InstantUpgrade(payer) : unit.LevelUp(payer)))
            Shortage.Tell(next.Price, payer, PageOnWarningReturn);
        else if (!unit.LevelUpProcess)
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
