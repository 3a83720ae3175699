namespace Fairground.Fusemark;

/// <summary>Says for a moment what the player has just got.</summary>
public sealed class WindowBonusInfoFusemark : Window
{
    const float UsualSeconds = 5;

    /// <summary>Of gains that begin at once: the player wants to see them at work.</summary>
    const float ShortSeconds = 2.5f;

    public Label? TxtBonusName { get; set; }

    public Image? ImgBonusIcon { get; set; }

    /// <summary>What kind of gain it is, where that begins at once.</summary>
    public Label? BonusMark { get; set; }

    public SceneObject? Header { get; set; }

    /// <summary>Darkens the game.</summary>
    public SceneObject? Back { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var isShort = false;
        if (parameters.Get<IPrice>() is { } price)
        {
            TxtBonusName?.Text = price.TextLeft.Length > 0 ? price.TextLeft.Translate()
                : price.TextRight.Length > 0 ? price.TextRight.Translate()
                : price.GetAmountString(Payer!);
            ImgBonusIcon.Show(price.ResourceType == ReferenceType.Units ? price.GetSprite("slot", "hr") : price.GetSprite());
            isShort = price.ResourceType is ReferenceType.TimeBonuses or ReferenceType.RandomBonuses;
            BonusMark?.ShowKey(MarkOf(price));
        }
        Header?.Active = !isShort;
        Back?.Active = !isShort;
        Close(isShort ? ShortSeconds : UsualSeconds);
    }

    static string MarkOf(IPrice price) => price.ResourceType switch
    {
        ReferenceType.TimeBonuses => "fusemark_speed_boost",
        ReferenceType.RandomBonuses => ReferenceType.RandomBonuses.GetRef<ReferenceRandomBonus>(price.ResourceId)?.Title ?? "",
        _ => "",
    };
}
