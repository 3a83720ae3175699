/*
 * Shows a reward and closes itself after TimeCount seconds, or sooner at a press of the button.
 * AfterShow starts the countdown and AfterHide stops it, so that it can't close the window in a
 * later showing.
 */
namespace Fairground.Rookmere;

/// <summary>A small reward, which nobody has to close. No game uses it yet.</summary>
public sealed class WindowsCongratulationReward : Window
{
    Routine? countdown;

    public Button OkButton { get; set; } = null!;

    public Label RewardCaptionText { get; set; } = null!;

    public Image RewardIcon { get; set; } = null!;

    /// <summary>Seconds that it stays.</summary>
    public int TimeCount { get; set; } = 3;

    protected override void Init()
    {
        base.Init();
        OkButton.OnPress(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<IPrice>() is not { } reward)
            return;
        RewardIcon.Show(reward.GetSprite());
        if (reward.TextLeft.Length == 0)
            RewardCaptionText.Text = $"{"caption_you_got".Translate()} {RightOf(reward)}";
        // A reward that comes while the window is open gets the full time again.
        countdown?.Stop();
        countdown = Run(LeaveLater());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        countdown?.Stop();
    }

    /// <summary>
    /// The reward's own right text goes first. An amount can only be worked out with a payer, so
    /// without one that text is used even if it is empty.
    /// </summary>
    static string RightOf(IPrice reward) =>
        reward.TextRight.Length > 0 || Payer is null ? reward.TextRight.Translate() : reward.GetAmountString(Payer);

    IEnumerator<Wait> LeaveLater()
    {
        yield return Wait.RealSeconds(TimeCount);
        Close(-1);
    }
}
