namespace Fairground.Runtime;

/// <summary>A price or a reward as a tile of its own. Its amount can count up to a multiple.</summary>
public sealed class ItemPrice : UIBase, IUIItem
{
    const int CountingSteps = 40;
    const float SecondsPerStep = 0.01f;

    IPrice? price;
    Routine? counting;

    public Image? Icon { get; set; }

    public Image? ImageBG { get; set; }

    public Button? Button { get; set; }

    public Label? TextLeftText { get; set; }

    public Label? TextRightText { get; set; }

    public Label? Amount { get; set; }

    /// <summary>What an advertisement would make of it.</summary>
    public Label? Amountx2 { get; set; }

    /// <summary>The tile can be clicked.</summary>
    public bool EnableButton { get; set; }

    public bool HideZeroAmount { get; set; }

    public int DigitsCount { get; set; } = 5;

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemPriceView;

    double Value => price is not null && Payer is { } payer ? price.GetAmount(payer) : 0;

    public void Initialize(params object?[] parameters) => UpdateItem(parameters.Get<IPrice>());

    public void UpdateItem(IPrice? newReward)
    {
        price = newReward;
        if (newReward is null || Payer is not { } payer)
            return;
        Icon.Show(newReward.GetIcon());
        ImageBG.Show(newReward.GetIcon("bg"));
        TextLeftText?.ShowKey(newReward.TextLeft);
        TextRightText?.ShowKey(newReward.TextRight);
        Amount?.Says(() => HideZeroAmount ? Write(Value) : newReward.GetAmountString(payer));
        Amountx2?.Text = $"{Value * 2}";
    }

    /// <summary>Counts up to that many times the amount.</summary>
    public void SetExtraReward(float coef)
    {
        counting?.Stop();
        if (Amount is not null)
            counting = Run(CountUp(Amount, Math.Truncate(Value), coef));
        Amountx2?.Text = $"{Value * coef}";
    }

    /// <summary>What it stands on stays.</summary>
    public void DestroySelf() => Destroy();

    protected override void OnStart()
    {
        if (Button is null)
            return;
        Button.Enabled = EnableButton;
        Button.OnPress(() => StaticType.UI.Reaction(Message.ItemClick, price));
    }

    IEnumerator<Wait> CountUp(Label label, double start, float coef)
    {
        var target = start * coef;
        var step = Math.Abs(target - start) / CountingSteps;
        for (var counter = start; counter < target; counter += step)
        {
            label.Text = Write(counter);
            yield return Wait.Seconds(SecondsPerStep);
        }
        label.Text = Write(target);
    }

    // A whole number, of which small ones may be no news.
    string Write(double value) => !HideZeroAmount ? $"{Math.Truncate(value)}" : value < 1 ? "" : value.ToFormatNumber(DigitsCount);
}
