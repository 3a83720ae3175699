/*
 * Shows the level, the icon and the first reward of the rank that comes with the request. It pays
 * nothing out.
 */
namespace Fairground.Rookmere;

/// <summary>The player has risen. What the rank brings is his already.</summary>
public sealed class WindowRankUp : Window
{
    public Image RankIcon { get; set; } = null!;

    public Label RankText { get; set; } = null!;

    public SceneObject RewardPlacer { get; set; } = null!;

    public Label RewardAmountText { get; set; } = null!;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<IRank>() is not { } rank)
            return;
        RankText.Text = $"{rank.Level}";
        RankIcon.Show(rank.Icon);
        // A rank without rewards hides the whole place, so an amount left from an earlier rank is
        // not seen.
        RewardPlacer.Active = rank.Rewards.Records.Count > 0;
        if (rank.Rewards.Records is [var first, ..] && Payer is { } payer)
            RewardAmountText.Text = $"+{first.GetAmountString(payer)}";
    }
}
