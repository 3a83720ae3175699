/*
 * Counts up the percentage that all seeds give and then asks for the base page. AfterShow empties
 * the number and waits CartSeconds; CountUp starts the Open animation and a tween on Percent,
 * whose setter writes the text and sets off the ticks. The page leaves when the Open animation
 * ends, not when the counting does, so the whole count is seen only if Open lasts longer than
 * delay and counting together, 0.6 + 2.5 = 3.1 seconds.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Counts up what all seeds together make of the new season's earnings, and goes by itself.</summary>
public sealed class WindowNewSeasonBonus : WindowGrovil
{
    /// <summary>The cart brings the seeds first.</summary>
    const float CartSeconds = 2;

    const float CountingDelay = 0.6f;
    const float CountingSeconds = 2.5f;

    /// <summary>Between two ticks. Faster ones nobody could tell apart.</summary>
    const double TickSeconds = 0.07;

    string resString = "";
    double timeStamp;

    public QeltView? View { get; set; }

    public Label? Val { get; set; }

    public int SoundMarket { get; set; } = -1;

    public int SoundScoreUp { get; set; } = -1;

    /// <summary>
    /// The text is written on each call, but a tick needs a changed text and 0.07 seconds since the
    /// last one, so 2.5 seconds of counting give about 36 ticks at most.
    /// </summary>
    double Percent
    {
        get;
        set
        {
            field = value;
            var text = $"{value.ToFormatNumberGrovil(3)}%";
            if (text != resString && ExtensionsBase.CurrentTime - timeStamp >= TickSeconds)
                Tick();
            Val?.Text = resString = text;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        View!.OnAnimationCompleted.Add(OnViewAnimationComplete);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Val?.Text = "";
        DelayedAction(CartSeconds, CountUp);
    }

    void CountUp()
    {
        Sounds?.Play(SoundMarket, Vector3.Zero);
        View!.PlayAnimation(UIAnimationEvent.Open);
        Percent = 0;
        // Without an engine the number stays at 0%, and the page still goes when Open ends.
        if (TweenEngine is not { } engine)
            return;
        var counting = engine.To(() => Percent, value => Percent = value, SeedsInfo.TotalPercent, CountingSeconds);
        engine.SetDelay(counting, CountingDelay);
        engine.SetEase(counting, Ease.OutCubic);
        engine.OnComplete(counting, () => View.PlayAnimation(UIAnimationEvent.Custom2));
    }

    void Tick()
    {
        timeStamp = ExtensionsBase.CurrentTime;
        StaticType.UI.Reaction(Message.SeedsAnimation);
        Sounds?.Play(SoundScoreUp, Vector3.Zero);
        View!.PlayAnimation(UIAnimationEvent.Custom1);
    }

    void OnViewAnimationComplete(QeltView view, UIAnimationEvent animation)
    {
        // Whoever has left the page by then isn't pulled to the base.
        if (animation == UIAnimationEvent.Open && UI?.CurrentPage == Page.NextSeasonBonus)
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }
}
