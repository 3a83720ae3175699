/*
 * Covers the game with a countdown card and tells the AdFormat that opened it how things ended.
 * AdFormat.Show sets AdSdk.IsShowing and calls Open; OnUpdate then measures unscaled time against
 * WatchSeconds and, once that is reached, frees the button and, for a rewarded format, sets
 * isOwed. The buttons, Refuse and LeaveWatched all lead to Leave, which pays what is owed before
 * it raises Hidden.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// An advertisement: for another of our games. Closed before its seconds are over, it earns nothing.
/// </summary>
sealed class AdCard : SdkCard
{
    const float WatchSeconds = 5;

    static readonly (Picture Picture, string Name, string Text)[] games =
    [
        (Icons.Star, "Fusemark", "ad_fusemark"),
        (Icons.Palette, "Quiblo", "ad_quiblo"),
        (Icons.Heart, "Grovil", "ad_grovil"),
        (Icons.Trophy, "Valdren", "ad_valdren"),
    ];

    AdFormat format = null!;
    string unit = "";
    double opened;
    int shownSeconds;
    bool isOwed;
    RingGauge ring = null!;
    Label seconds = null!;
    SceneObject done = null!;
    Control way = null!;

    public static void Open(AdFormat format, string unit)
    {
        // At most one of the four names is the game in play, so there are at least three to draw
        // from.
        var others = Array.FindAll(games, static game => game.Name != Edition.NameInPlay);
        var (picture, name, text) = others[Chance.Range(0, others.Length)];
        var card = new AdCard { format = format, unit = unit, opened = Time.UnscaledNow, done = Picture(Icons.Check, 72) };
        card.done.Active = false;
        card.Open("Advertisement",
            Title("ad_title"),
            Picture(picture, 240),
            Caption(name, 56),
            Text(text),
            Ring(0, Row(Caption("").As(out card.seconds), card.done)).As(out card.ring),
            MainButton("ad_go_on").Named("Go on").With(new EnterKey()).Resting().As(out card.way).Runs<AdCard>(card => card.Leave()),
            CloseButton().Runs<AdCard>(card => card.Leave()));
    }

    float Watched => (float)(Time.UnscaledNow - opened);

    bool IsWatched => Watched >= WatchSeconds;

    protected override void OnStart() => Listen(Game.PauseChanged, _ => LeaveWatched());

    protected override void Refuse() => Leave();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsClosing)
            return;
        ring.Value = Watched / WatchSeconds;
        // Rounded up, so 0 shows only when the time is over: after 3.2 seconds 1.8 are left, and
        // the card says 2.
        var left = (int)MathF.Ceiling(Math.Max(0, WatchSeconds - Watched));
        if (left == shownSeconds)
            return;
        shownSeconds = left;
        seconds.Text = $"{left}";
        seconds.Object.Active = !IsWatched;
        done.Active = way.Interactable = IsWatched;
        isOwed = IsWatched && format.Type == AdType.Rewarded;
    }

    void Leave() => Close(() =>
    {
        // Cleared before the signals: a listener that shows the next advertisement on Hidden would
        // otherwise be turned down by AdFormat.Show.
        AdSdk.IsShowing = false;
        Reward();
        format.Hidden.Raise(unit);
    });

    // He may never come back to press the button. With what he has earned the game goes on, so the card goes as well.
    void LeaveWatched()
    {
        if (!isOwed)
            return;
        Reward();
        Leave();
    }

    void Reward()
    {
        if (!isOwed)
            return;
        // Cleared first, as LeaveWatched pays and then Leave comes here again: the reward is
        // raised once.
        isOwed = false;
        format.RewardReceived.Raise(unit, new AdReward("reward", 1));
    }
}
