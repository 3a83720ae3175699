namespace Fairground.Fusemark;

/// <summary>Shows what the player has just got, and leads back to where he got it.</summary>
public sealed class WindowIPriceCongratulateFusemark : Window
{
    static readonly Page[] canReturnToPages = [Page.Roulette, Page.BoostShop, Page.Quests, Page.Shop, Page.GemShop];

    public Label? TxtUpgradeDescription { get; set; }

    public Image? ImgUpgradeIcon { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (!canReturnToPages.Contains(PageOnClose))
            PageOnClose = Page.Base;
        if (parameters.Get<IPrice>() is not { } bonus || Payer is not { } payer)
        {
            // The tournament's reward has a window of its own.
            Show(false);
            return;
        }
        // Hours say nothing: what they are worth does.
        if (bonus.ResourceType == ReferenceType.TimeWarps
            && ReferenceType.TimeWarps.GetRef<ReferenceTimeWarp>(bonus.ResourceId) is { Reward: var gold })
        {
            TxtUpgradeDescription?.Text = $"+{gold.GetAmount(payer).ToFormatNumber()}";
            ImgUpgradeIcon.Show(Icons.Coin);
            return;
        }
        var amount = bonus.GetAmountString(payer).Translate();
        TxtUpgradeDescription?.Text = bonus.TextRight.Length == 0 ? amount : string.Format(bonus.TextRight.Translate(), amount);
        ImgUpgradeIcon.Show(bonus.ResourceType == ReferenceType.Units ? bonus.GetSprite("slot", "hr") : bonus.GetSprite());
    }
}

/// <summary>Shows the grade that a permanent bonus has reached.</summary>
public sealed class WindowUpgradeCongratulateFusemark : Window
{
    public Label? TxtUpgradeDescription { get; set; }

    public Image? ImgUpgradeIcon { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<DataPermanentBonus>()?.CurrentGrade is not { } grade)
            return;
        TxtUpgradeDescription?.Text = grade.Description;
        ImgUpgradeIcon.Show(grade.Icon);
    }
}
