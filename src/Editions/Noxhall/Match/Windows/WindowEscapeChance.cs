/*
 * Shows an escape roll whose result is already fixed when the window opens. AfterShow takes the
 * chance and the roll, resets the bar, places the mark and plays the opening; when that completes,
 * Play fills the bar, waits and plays the closing, whose completion hides the window. The end of
 * the game hides it at once.
 */
namespace Fairground.Noxhall;

/// <summary>Will the boat carry him over? A bar climbs to what the dice have said: past the mark he is saved.</summary>
public sealed class WindowEscapeChance : Window
{
    const float Pause = 0.8f, Climb = 2, Look = 1.2f;

    int chance, rnd;

    public QeltView ViewPanel { get; set; } = null!;

    public RectTransform FillBgr { get; set; } = null!;

    public Image Fill { get; set; } = null!;

    public Label Val { get; set; } = null!;

    /// <summary>The mark.</summary>
    public RectTransform Target { get; set; } = null!;

    /// <summary>How the night ended is told in the same place.</summary>
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.EndGame)
            Show(false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ViewPanel.OnAnimationCompleted.Add(OnAnimationCompleted);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        (chance, rnd) = (parameters.Get<int>(), parameters.Get<int>(1));
        Fill.FillAmount = 0;
        Val.Text = $"{chance}%";
        // The mark stands at 100 minus the chance: with 30% on a bar of 820 that is 574 from the
        // left, so a better chance means a shorter way.
        Target.AnchoredPosition = Target.AnchoredPosition with { X = FillBgr.Width * (100 - chance) / 100 };
        // Near either end the text is pushed 50 inwards, since it is centred on a mark that stands
        // close to the edge.
        Val.Rect.AnchoredPosition = Val.Rect.AnchoredPosition with { X = chance > 90 ? 50 : chance < 10 ? -50 : 0 };
        ViewPanel.PlayAnimation(UIAnimationEvent.Open);
    }

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        // The window may have been hidden while it was opening; then the bar must not start.
        if (completed == UIAnimationEvent.Open && Object.IsActive)
            Run(Play());
        else if (completed == UIAnimationEvent.Close)
            Show(false);
    }

    IEnumerator<Wait> Play()
    {
        yield return Wait.Seconds(Pause);
        Log.Told($"Chance: {chance} >= {rnd}; result: {(chance < rnd ? "DEATH" : "VICTORY")}", this);
        // A roll of 20 ends at 0.8, past the mark of a 30% chance at 0.7. An equal roll ends
        // exactly on the mark and counts as a victory.
        var (from, to) = (Fill.FillAmount, (100 - rnd) / 100f);
        for (var passed = 0f; passed < Climb; passed += Time.Delta)
        {
            // The climb slows towards its end: after 1 of 2 seconds it has covered 0.875 of the
            // way.
            Fill.FillAmount = from + (to - from) * (1 - MathF.Pow(1 - passed / Climb, 3));
            yield return Wait.Frame;
        }
        // The last frame of the loop stops short of the goal, so it is set exactly.
        Fill.FillAmount = to;
        yield return Wait.Seconds(Look);
        ViewPanel.PlayAnimation(UIAnimationEvent.Close);
    }
}
