/*
 * Fills the small plates that tell of boxes and rewards: what may come out, what a box is worth,
 * and what did come out. Lists hand their data to Initialize, which passes it on to UpdateItem or
 * UpdateData, and these write to the pictures and labels. ItemRewardInfo also lends its texts for
 * amounts and odds to ItemLootBoxReward, so both windows show them alike.
 */
namespace Fairground.Noxhall;

/// <summary>What may be in a box.</summary>
public sealed class ItemRewardInfo : ItemNoxhall
{
    public Image Icon { get; set; } = null!;

    public Label CaptionText { get; set; } = null!;

    public Label Amount { get; set; } = null!;

    /// <summary>How likely it is.</summary>
    public Label? Odds { get; set; }

    public override UIItemType ItemType => UIItemType.ItemRewardInfo;

    /// <summary>It has to pass two draws: nothing for what is sure.</summary>
    public static string ChanceOf(ReferenceRewardRandom reward) =>
        reward.Probability < 1 ? $"{MathF.Round(100 * reward.Probability * reward.Probability)} %" : "";

    /// <summary>One number where it is always the same.</summary>
    public static string AmountOf(ReferenceRewardRandom reward) =>
        reward.MinAmount == reward.MaxAmount ? $"{reward.MinAmount}" : $"{reward.MinAmount}-{reward.MaxAmount}";

    public override void Initialize(params object?[] parameters) =>
        UpdateItem(parameters.Get<ReferenceRewardRandom>(), parameters.Get<int>());

    /// <summary>
    /// Without a reward the plate keeps what it showed before. A negative index counts as 0.
    /// </summary>
    public void UpdateItem(ReferenceRewardRandom? reward, int index)
    {
        if (reward is null)
            return;
        View?.Index = Math.Max(0, index);
        Icon.Picture = reward.GetSprite();
        CaptionText.Text = reward.GetString("name").Translate();
        // Golden coins give "600-1000"; two wooden cards give just "2".
        Amount.Text = AmountOf(reward);
        Odds?.Text = ChanceOf(reward);
    }

    public override void DestroySelf() => this.Destroy();
}

/// <summary>A box, and what it is worth.</summary>
public sealed class ItemLootRewardInfo : ItemNoxhall
{
    /// <summary>
    /// Remembered so that OnEnable can draw without being given the box again.
    /// </summary>
    DataLootBoxUniversal? dataLootBox;

    public Image Icon { get; set; } = null!;

    public Label Score { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemLootRewardInfo;

    public override void Initialize(params object?[] parameters) => UpdateData(parameters.Get<DataLootBoxUniversal>());

    /// <summary>
    /// Called without a box, it draws the last one anew.
    /// </summary>
    public void UpdateData(DataLootBoxUniversal? box = null)
    {
        // The box is kept before the check below: one that arrives while the item is disabled is
        // drawn as soon as OnEnable runs.
        dataLootBox = box ?? dataLootBox;
        if (!Enabled || dataLootBox?.Reference is not { } design)
            return;
        Icon.Picture = design.GetSprite();
        Score.Text = $"{design.Cost}";
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnEnable() => UpdateData();
}

/// <summary>What was in a box.</summary>
public sealed class ItemLootBoxReward : ItemNoxhall
{
    public Image Icon { get; set; } = null!;

    public Label TextTop { get; set; } = null!;

    public Label TextBottom { get; set; } = null!;

    /// <summary>How likely it is, as long as the box is closed.</summary>
    public Label? Odds { get; set; }

    public int DigitsCount { get; set; } = 5;

    public override UIItemType ItemType => UIItemType.ItemLootBoxReward;

    public override void Initialize(params object?[] parameters) =>
        UpdateItem(parameters.Get<ReferenceRewardUniversal>(), parameters.Get<int>());

    /// <summary>
    /// Serves twice in WindowLootBoxProcessing: for what may come out while the box is closed, and
    /// for what was given once it is open. Without a payer nothing is written.
    /// </summary>
    public void UpdateItem(ReferenceRewardUniversal? reward, int index)
    {
        if (reward is null || Payer is not { } payer)
            return;
        View?.Index = Math.Max(0, index);
        // A card is somebody's: his face and his name.
        var friend = ReferenceUnitNoxhall.OfCards(reward.ResourceId);
        // Anything that is not a character's card falls back on the reward's own picture, and on
        // its own name below.
        Icon.Picture = friend?.GetSprite() ?? reward.GetSprite();
        TextTop.Text = (friend?.Name ?? reward.GetString("name")).Translate();
        // A random reward still has a range and odds to show. One of any other kind has its amount
        // settled, so the payer's amount string is shown and the odds are emptied, which also
        // clears what the plate said before.
        var range = reward as ReferenceRewardRandom;
        TextBottom.Text = range is null ? reward.GetAmountString(payer) : ItemRewardInfo.AmountOf(range);
        Odds?.Text = range is null ? "" : ItemRewardInfo.ChanceOf(range);
        // Plays at each filling, so the plates spring up again when the possible rewards give way
        // to the real ones.
        View?.PlayAnimation(UIAnimationEvent.Open);
    }

    /// <summary>
    /// An empty text if there is no reward; DigitsCount goes to the formatter.
    /// </summary>
    public string GetAmountText(ReferenceRewardUniversal? reward) => reward?.Amount.ToFormatNumber(DigitsCount) ?? "";

    public override void DestroySelf() => this.Destroy();
}
