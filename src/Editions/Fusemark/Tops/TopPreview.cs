namespace Fairground.Fusemark;

/// <summary>There will be a leaderboard: who presses it is shown from which rank on.</summary>
public sealed class TopPreview : UIBase
{
    const float PulseSize = 1.2f;
    const float PulseSeconds = 0.1f;
    const int CaptionSeconds = 2;

    public Transform? LevelIcon { get; set; }

    public Label? Level { get; set; }

    public Button? Button { get; set; }

    protected override void OnStart() => Button?.Clicked.Add(OnClick);

    void OnClick()
    {
        LevelIcon?.TweenScale(null, PulseSize, PulseSeconds, TweenMode.PingPong, 1, false);
        StaticType.UI.Reaction(
            Message.ShowSimplePanel, CaptionSeconds, string.Format("fusemark_tops_later".Translate(), Level?.Text));
    }
}
