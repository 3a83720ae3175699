namespace Fairground.Rookmere;

/// <summary>The gifts of the days on which the player comes. He takes today's, and is told what he has got.</summary>
public sealed class WindowDailyBonusCommon : Window
{
    readonly Rows<ItemDailyBonusPellix> items = new();

    /// <summary>Holds the days.</summary>
    public SceneObject Root { get; set; } = null!;

    public Gauge Slider { get; set; } = null!;

    public Label Text { get; set; } = null!;

    public Button ButtonGet { get; set; } = null!;

    protected override void Init()
    {
        base.Init();
        ButtonGet.OnPress(Take);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (Records.Daily.Data is not { Reference: { } chain } counter)
            return;
        counter.Renew();
        // While the page waited for its turn he may have gone on with what he has on another device, today's gift among it.
        if (!counter.IsDue)
        {
            Close(-1);
            return;
        }
        var day = counter.Number;
        Text.Text = $"{day}/{chain.Rewards.Records.Count}";
        Slider.Value = day / (float)chain.Rewards.Records.Count;
        ButtonGet.Interactable = true;
        items.Fill(UIItemType.ItemDailyBonus, Root, chain.Rewards.Records, (reward, _) => [day, reward]);
    }

    void Take()
    {
        if (!ButtonGet.Interactable || Records.Daily.Data is not { } counter || Payer is not { } payer)
            return;
        ButtonGet.Interactable = false;
        items.ElementAtOrDefault(counter.Number)?.Get();
        if (counter.Get() is not { } reward)
            return;
        // An outfit that he gets now reads as money afterwards.
        var (name, icon) = NoticeOf(reward);
        reward.Pay(payer);
        StaticType.UI.Reaction(Message.RequestPage, Page.CongratulationUniversal, Page.Base, "window_daily_caption", name, icon, reward);
    }

    static (string Name, string Icon) NoticeOf(ReferenceRewardUniversal reward) => reward.ResourceType switch
    {
        ReferenceType.Resources => ($"+{reward.Amount.ToFormatNumber()}", RewardIcons.Money),
        ReferenceType.Units => (reward.ReferenceResource?.Name ?? "", reward.Icon),
        _ => ("+", ""),
    };
}
