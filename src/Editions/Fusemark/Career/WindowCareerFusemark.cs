/*
 * Fills the three tabs of the player's window. AfterShow brings everything up to date on opening,
 * while the subscriptions made in OnStart refresh single parts: gold and slots redraw the numbers,
 * purchases the settings. The player's name is saved by OnFinishEdit, which also runs when the
 * window is hidden. Numbers, bonuses and awards are rows of items, and each item gets its
 * parameters in the order, or by the type, that its own Initialize expects.
 */
namespace Fairground.Fusemark;

/// <summary>The player himself: how he is doing, what he has won, and his settings.</summary>
public sealed class WindowCareerFusemark : Window
{
    /// <summary>The shelves for the awards, three on each, and one for the last.</summary>
    const int OnShelf = 3;

    const int SettingsTab = 2;

    const int CopiedSeconds = 2;

    const string RatingQuest = "quests.rating001";

    readonly Rows<IUIItem> numbers = new(), bonuses = new(), awards = new();

    public Toggle? StatsToggle { get; set; }

    public Toggle? GloryToggle { get; set; }

    public SceneObject? GloryPage { get; set; }

    public Toggle? SettingsToggle { get; set; }

    public Label? TxtUserRankLevel { get; set; }

    /// <summary>Shown while the player has a place on the leaderboard.</summary>
    public SceneObject? RankInformer { get; set; }

    /// <summary>Where his numbers stand.</summary>
    public SceneObject? CtrParams { get; set; }

    public DescriptionBubble? Bubble { get; set; }

    public SceneObject? EquipmentIcons { get; set; }

    public Label? TxtCollectedAmounts { get; set; }

    public List<SceneObject> Shelves { get; } = [];

    public TextField? InputFieldLogin { get; set; }

    public Label? TxtAppVersion { get; set; }

    public Label? TxtPlayerId { get; set; }

    public SceneObject? ButtonRateUs { get; set; }

    public SceneObject? ButtonRestore { get; set; }

    public SceneObject? RemoveADSPlace { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ShowDescription && Object.IsActive && parameters.Get<UIItemType>() == UIItemType.ItemParameterView)
            Bubble?.Show(parameters);
    }

    public void OnRemoveADS() => Records.NoAds.Data?.Buy();

    /// <summary>Whoever helps players asks for it.</summary>
    public void OnCopyIdButtonClick()
    {
        Input.Clipboard = CommonRecords.PlayerId.Data?.Value ?? "";
        StaticType.UI.Reaction(Message.ShowSimplePanel, CopiedSeconds, "career_copied".Translate());
    }

    /// <summary>Without a name the former one stays.</summary>
    public void OnFinishEdit()
    {
        if (CommonRecords.Login.Data is not { } login || InputFieldLogin is null)
            return;
        // Spaces alone count as no name and bring the former one back into the field. An unchanged
        // name is not set again.
        var name = InputFieldLogin.Text.Trim();
        if (name.Length == 0)
            InputFieldLogin.Text = login.Value;
        else if (name != login.Value)
            login.Set(name);
        UpdateStatusTab();
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (CommonRecords.Gold.Data is { } gold)
            Listen(gold.OnChangedItem, UpdateGold);
        // Earnings come from the slots, and they stand among the numbers that UpdateGold draws.
        if (Records.Slots.Data is { } slots)
            Listen(slots.OnChangedCollection, UpdateGold);
        if (GetDatas<DataPurchases>(ReferenceType.Purchases) is { } purchases)
            Listen(purchases.OnChangedCollection, UpdateSettingsTab);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        InputFieldLogin?.Text = CommonRecords.Login.Data?.Value ?? "";
        // There is no glory before there is a leaderboard.
        var hasGlory = ReferenceType.Features.GetData<DataFeatureMerge>("features.tops") is { Show: true };
        GloryToggle?.Object.Active = hasGlory;
        // This can only close the page; with a leaderboard it stays as it was.
        GloryPage?.Active &= hasGlory;
        Bubble?.Hide();
        (parameters.Int() == SettingsTab ? SettingsToggle : StatsToggle)?.IsOn = true;
        UpdateStatusTab();
        UpdateGloryTab();
        UpdateSettingsTab();
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        // A name still being typed is kept when the window closes.
        OnFinishEdit();
    }

    void UpdateStatusTab()
    {
        UpdateGold();
        // Places count from 0, so the first is shown as 1; a 0 here means that there is none, and
        // hides the informer.
        var place = Records.Earnings.Data is { Entered: true } top ? top.Place + 1 : 0;
        TxtUserRankLevel?.Text = place.ToFormatNumber();
        RankInformer?.Active = place > 0;
        bonuses.Fill(UIItemType.ItemEquipmentIcon, EquipmentIcons, [Records.TrackEarning.Data, Records.UnitsDiscount.Data]);
    }

    void UpdateGold()
    {
        // Gold may change while the window is hidden: then nothing is drawn, and AfterShow catches
        // up. Past this check the records of slots and gold must exist.
        if (!Object.IsActive)
            return;
        var earning = $"{Records.Slots.Data!.EarningInSecond.ToFormatNumber()}/{"label_sec".Translate()}";
        string[][] rows =
        [
            ["career_gold", CommonRecords.Gold.Data!.Value.ToFormatNumber(), Signs.Gold, "", "career_gold_about"],
            ["career_earning", earning, Signs.Speed, BonusText, "career_earning_about"],
        ];
        // Each row stands in the order that ItemParameterViewFusemark reads by position: name,
        // value, picture, addition, description. The row's number comes last and becomes the
        // item's ID.
        numbers.Fill(UIItemType.ItemParamView, CtrParams, rows, static (row, number) => [.. row, number]);
    }

    /// <summary>What all bonuses together make of the track.</summary>
    static string BonusText
    {
        get
        {
            // The bonuses multiply, and a missing one counts as 1: 1.5 and 2 give "x3", while a
            // product of 1 leaves the text empty.
            var bonus = BonusOf(SettingName.Earning) * BonusOf(SettingName.Speed);
            return bonus > 1 ? $"x{Math.Round(bonus, 1)}" : "";

            static float BonusOf(SettingName setting) => SummaryInfo?.GetSummary(setting)?.Bonus ?? 1;
        }
    }

    void UpdateGloryTab()
    {
        if (GetData<DataQuest>(ReferenceType.Quests, RatingQuest) is not { Reference: { } design } quest)
            return;
        var grades = design.Grades.Records;
        // No current grade counts as all collected: of 5 grades, level 2 gives 2/5 and none gives
        // 5/5.
        TxtCollectedAmounts?.Text = $"{"c_collected".Translate()} {quest.CurrentGrade?.Level ?? grades.Count}/{grades.Count}";
        // Awards 0 to 2 go on the first shelf, 3 to 5 on the second, and what would go beyond the
        // last shelf joins it. At least one shelf is needed, or the index would be -1.
        awards.Fill(
            UIItemType.ItemAwardIcon, number => Shelves[Math.Min(number / OnShelf, Shelves.Count - 1)], grades,
            (grade, _) => [quest, grade]);
    }

    void UpdateSettingsTab()
    {
        TxtAppVersion?.Text = DevelopmentInfo?.Version ?? "";
        TxtPlayerId?.Text = CommonRecords.PlayerId.Data?.Value ?? "";
        // Without a record the button is hidden too, as it is after rating.
        ButtonRateUs?.Active = CommonRecords.Rated.Data is { Value: false };
        ButtonRestore?.Active = InAppListener.CanRestore;
        RemoveADSPlace?.Active = !GameComponent.NoAds;
    }
}
