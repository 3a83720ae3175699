namespace Fairground.Rookmere;

/// <summary>A day with its gift: taken, to be taken now, or still to come.</summary>
public sealed class ItemDailyBonusPellix : UIBase, IUIItem
{
    ItemPriceView? price;

    /// <summary>All that one sees.</summary>
    public RectTransform Body { get; set; } = null!;

    /// <summary>The last day is the best one, and takes the free place beside it too.</summary>
    public float WidthOfLast { get; set; }

    /// <summary>Of an outfit.</summary>
    public Image Image { get; set; } = null!;

    public Label Day { get; set; } = null!;

    /// <summary>For what has an amount.</summary>
    public SceneObject RewardPlace { get; set; } = null!;

    public Box Back { get; set; } = null!;

    public SceneObject ImageLock { get; set; } = null!;

    public SceneObject ImageApply { get; set; } = null!;

    public CanvasGroup ImageDark { get; set; } = null!;

    /// <summary>Frames today's.</summary>
    public SceneObject Today { get; set; } = null!;

    public Particles Effect { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemDailyBonus;

    public void Initialize(params object?[] parameters)
    {
        if (parameters.Get<ReferenceRewardUniversal>() is not { } reward)
            return;
        var (present, day) = (parameters.Int(), reward.Order);
        var isOutfit = reward.ResourceType == ReferenceType.Units;
        var isLast = reward == Records.Daily.Data?.Reference?.Rewards.Records[^1];
        Body.OffsetMax = new(isLast ? WidthOfLast : 0, 0);
        // Pale enough for ink: white letters would be muddy while the day is far.
        Back.Look = isLast ? ColorSet.Of(ColorSet.Splendid).Look with { Bottom = Color.Hex(0xFFDCA0) } : ColorSet.Of(reward).Look;
        Image.Object.Active = isOutfit;
        RewardPlace.Active = !isOutfit;
        if (isOutfit)
            Image.Show(reward.GetSprite());
        else
            UIItemType.ItemPriceQuestView.Show(ref price, RewardPlace, reward);
        ImageApply.Active = day < present;
        ImageLock.Active = day > present;
        ImageDark.Alpha = day > present ? 0.6f : 1;
        Today.Active = day == present;
        Day.Text = string.Format("label_day".Translate(), day + 1);
    }

    public void Get()
    {
        Effect.Play();
        ImageApply.Active = true;
        Today.Active = false;
    }

    public void DestroySelf() => Object.Destroy();
}
