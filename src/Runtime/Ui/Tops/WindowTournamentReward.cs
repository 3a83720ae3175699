namespace Fairground.Runtime;

/// <summary>Gives the player what his place in the last round has earned him.</summary>
public sealed class WindowTournamentReward : Window
{
    DataTop? dataTop;
    ReferenceRewardPlace? reward;

    public Label? TournamentText { get; set; }

    public Label? PlaceText { get; set; }

    public Label? RewardText { get; set; }

    /// <summary>What the reward is.</summary>
    public Image? RewardIcon { get; set; }

    public Image? ImageMain { get; set; }

    public Image? ImageShadow { get; set; }

    public Button? OkButton { get; set; }

    /// <summary>Of the first place, the second and so on; the last colour is that of all others.</summary>
    public List<Color> MainColors { get; } = [];

    /// <inheritdoc cref="MainColors"/>
    public List<Color> ShadowColors { get; } = [];

    public void OnOkClick() => OkButton?.Transform.TweenScale(Take);

    protected override void Init()
    {
        base.Init();
        OkButton?.Clicked.Add(OnOkClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        dataTop = parameters.Get<DataTop>();
        reward = dataTop?.Reference?.Rewards?.GetByPlace(dataTop.RewardPlace);
        // Other rewards share the page, and have a window of their own.
        if (dataTop is null && parameters.Get<IPrice>() is not null)
            Show(false);
        else if (dataTop is null || reward is null)
            Close(-1);
        else
            UpdateInfo(dataTop, reward);
    }

    void UpdateInfo(DataTop top, ReferenceRewardPlace reward)
    {
        PlaceText?.Text = top.RewardPlace.ToPlace();
        TournamentText?.ShowKey(top.ReferenceId);
        RewardText?.Text = Payer is { } payer ? reward.GetAmountString(payer) : "";
        RewardIcon.Show(reward.GetSprite());
        Paint(ImageMain, MainColors, top.RewardPlace);
        Paint(ImageShadow, ShadowColors, top.RewardPlace);
    }

    // A second press comes too late.
    void Take()
    {
        if (dataTop is not { } top || reward is not { } won || Payer is not { } payer)
            return;
        reward = null;
        won.Pay(payer);
        // The next round can have its reward in this run too.
        (top.RewardPlace, top.LastPlace, top.Show) = (-1, 0, false);
        top.Send();
        Close(-1);
    }

    static void Paint(Image? image, List<Color> colors, long place)
    {
        if (colors.Count > 0)
            image?.Tint = colors[(int)Math.Min(place, colors.Count) - 1];
    }
}
