/*
 * Lists the places with news of the game and lets the player follow them. WindowSocialNetworks
 * fills its rows from Shown and starts their opening and closing animations. Each
 * ItemSocialNetwork holds one DataSocialNetwork, listens to its changes and shows either the
 * reward or the plain invitation to visit. A press goes to Follow, which tries to collect the
 * reward, reports it and opens the page.
 */
namespace Fairground.Noxhall;

/// <summary>Where else there is news of the farm.</summary>
public sealed class WindowSocialNetworks : Window
{
    readonly Rows<ItemSocialNetwork> items = new();

    public SceneObject ItemsPlacer { get; set; } = null!;

    /// <summary>
    /// Filtered anew at each read. An entry with Draw = false, such as SocialTable.Farm, is left
    /// out, and without any data the list is empty.
    /// </summary>
    public static IReadOnlyList<Data> Shown
    {
        get
        {
            var networks = ReferenceType.SocialNetworks.GetDatas<DataSocialNetworks>();
            return [.. networks?.ItemsSorted.Where(static network => network.Reference is { Draw: true }) ?? []];
        }
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        items.Fill(UIItemType.ItemSocialNetwork, ItemsPlacer, Shown);
        foreach (var item in items)
            item.Show();
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        foreach (var item in items)
            item.Hide();
    }
}

/// <summary>One of these places. The first visit is rewarded.</summary>
public sealed class ItemSocialNetwork : ItemNoxhall
{
    /// <summary>
    /// The network that this row listens to; null until Initialize has got one with a reference.
    /// </summary>
    DataSocialNetwork? socialData;

    public Label SocialName { get; set; } = null!;

    public Label? SocialDescription { get; set; }

    public Image SocialIcon { get; set; } = null!;

    public Button SocialButton { get; set; } = null!;

    public SceneObject ButtonGetPlace { get; set; } = null!;

    /// <summary>Shown in its place once there is nothing more to get.</summary>
    public SceneObject ButtonGoToPlace { get; set; } = null!;

    public Image GetResourceIcon { get; set; } = null!;

    public Label GetAmountText { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemSocialNetwork;

    /// <summary>
    /// Takes the index and the network out of the parameters by type. Without a network that has a
    /// reference, only the index changes and the row keeps what it showed.
    /// </summary>
    public override void Initialize(params object?[] parameters)
    {
        View?.Index = parameters.Get<int>();
        if (parameters.Get<DataSocialNetwork>() is not { Reference: { } design } network)
            return;
        // The old network is let go before the new one is taken, so a row that is filled again
        // doesn't react to both.
        socialData?.OnChangedItem.Remove(UpdateStates);
        socialData = network;
        socialData.OnChangedItem.Add(UpdateStates);
        SocialName.ShowKey($"{design.Id}.name");
        SocialDescription?.ShowKey($"{design.Id}.description");
        SocialIcon.Picture = design.GetSprite();
        GetResourceIcon.Picture = design.Reward?.GetSprite();
        GetAmountText.Text = design.Reward?.Amount.ToFormatNumber(3) ?? "";
        UpdateStates();
    }

    public override void DestroySelf() => Object.Destroy();

    public void Show() => View?.PlayAnimation(UIAnimationEvent.Open);

    public void Hide() => View?.PlayAnimation(UIAnimationEvent.Close);

    protected override void OnStart()
    {
        SocialButton.OnPress(Follow);
        if (View is { } view)
            Listen(view.OnAnimationCompleted, GoOn);
    }

    /// <summary>
    /// The data can outlive the row, so the handler must go with it.
    /// </summary>
    protected override void OnDestroy() => socialData?.OnChangedItem.Remove(UpdateStates);

    /// <summary>
    /// Once the row has opened, Custom1 follows. The end of any other animation starts nothing, so
    /// Custom1 doesn't set itself off again.
    /// </summary>
    static void GoOn(QeltView view, UIAnimationEvent done)
    {
        if (done == UIAnimationEvent.Open)
            view.PlayAnimation(UIAnimationEvent.Custom1);
    }

    /// <summary>
    /// Exactly one of the two is active: the gift while there is a reward that hasn't been got,
    /// otherwise the invitation.
    /// </summary>
    void UpdateStates()
    {
        ButtonGetPlace.Active = socialData is { Got: false, Reference.Reward: not null };
        ButtonGoToPlace.Active = !ButtonGetPlace.Active;
    }

    void Follow()
    {
        if (socialData is not { Reference: { } design } || Payer is not { } payer)
            return;
        // Read before Pay, so both events carry the level from before the reward.
        var accountLevel = RankSystem?.Current?.Level ?? -1;
        // Pay comes first in the condition, so it is tried at each press; the event follows only
        // if it succeeds and the reward is in a currency with a name for analysts.
        if (socialData.Pay(payer, null) && design.Reward is { } reward && CurrencyOf(reward) is { } currency)
        {
            Analytics?.SendEvent(currency, new()
            {
                ["category"] = "social_reward",
                ["item_id"] = $"social_reward/{design.Id}",
                ["value"] = (int)reward.GetAmount(payer),
                ["account_level"] = accountLevel,
            });
        }
        // Opens whether or not a reward was paid, so later visits work too.
        WebPage.Open(design.URL);
        Analytics?.SendEvent("social_follow", new() { ["url"] = design.URL, ["account_level"] = accountLevel });
    }

    /// <summary>
    /// Gives null for any resource but the two currencies; Follow then sends no reward event.
    /// </summary>
    internal static string? CurrencyOf(IPrice reward)
    {
        if (reward.ResourceId == CommonRecords.HardCurrency)
            return "hard_currency";
        return reward.ResourceId == CommonRecords.SoftCurrency ? "soft_currency" : null;
    }
}
