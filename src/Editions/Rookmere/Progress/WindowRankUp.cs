namespace Fairground.Rookmere;

/// <summary>The player has risen. What the rank brings is his already.</summary>
public sealed class WindowRankUp : Window
{
    public Image RankIcon { get; set; } = null!;

    public Label RankText { get; set; } = null!;

    public SceneObject RewardPlacer { get; set; } = null!;

    public Label RewardAmountText { get; set; } = null!;

    Page before;

    /// <summary>A match may not be left yet: its result stays open beneath, and is what the player comes back to.</summary>
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.SetPage)
            return;
        var page = parameters.Get<Page>();
        if (Pages.Contains(page) && before == Page.Result)
            PageOnClose = before;
        before = page;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<IRank>() is not { } rank)
            return;
        RankText.Text = $"{rank.Level}";
        RankIcon.Show(rank.Icon);
        RewardPlacer.Active = rank.Rewards.Records.Count > 0;
        if (rank.Rewards.Records is [var first, ..] && Payer is { } payer)
            RewardAmountText.Text = $"+{first.GetAmountString(payer)}";
    }
}
