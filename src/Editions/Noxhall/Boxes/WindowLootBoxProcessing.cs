namespace Fairground.Noxhall;

/// <summary>The lid flies: first all that may come out, and then, alone, what did.</summary>
public sealed class WindowLootBoxProcessing : Window
{
    const float Farewell = 1.8f;

    readonly List<ItemLootBoxReward> items = [];
    DataLootBoxUniversal? dataLootBox;

    public SceneObject ItemsPlace { get; set; } = null!;

    public Image LootBoxIcon { get; set; } = null!;

    public QeltView ViewBox { get; set; } = null!;

    public Button ButtonGet { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        ButtonGet.Clicked.Add(() =>
        {
            ButtonGet.Interactable = false;
            ButtonGet.Transform.TweenScale(Open);
        });
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        dataLootBox = parameters.Get<DataLootBoxUniversal>();
        LootBoxIcon.Picture = dataLootBox?.Reference?.GetSprite();
        ButtonGet.Object.Active = ButtonGet.Interactable = dataLootBox is { IsTimeOut: true };
        Fill(dataLootBox?.Reference?.Rewards.Records ?? []);
        ViewBox.PlayAnimation(UIAnimationEvent.Open);
    }

    void Fill(IReadOnlyList<ReferenceRewardUniversal> rewards) =>
        UIItemType.ItemLootBoxReward.Fill(items, ItemsPlace, rewards, static (row, reward, index) => row.UpdateItem(reward, index));

    void Open()
    {
        if (dataLootBox is not { IsTimeOut: true } box || Payer is not { } payer)
            return;
        var given = box.Pay(payer);
        box.OnComplete();
        ButtonGet.Object.Active = false;
        Fill([.. given.OfType<ReferenceRewardUniversal>()]);
        ViewBox.PlayAnimation(UIAnimationEvent.Select);
        Run(Leave());
    }

    static IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(Farewell);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, Page.Base);
    }
}
