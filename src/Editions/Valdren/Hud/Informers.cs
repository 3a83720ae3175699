/*
 * Short messages over the play, each opened by an InformerShow message that names one of its
 * pages. Informer.Reaction hides the window, vibrates if asked to, places the words and shows it
 * again with the message's parameters. AfterShow in each subclass then reads its own values from
 * these parameters and sees to the closing. PanelCombo counts down by itself, while the other two
 * call Close with a time.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Pops up over the play for a moment, whenever a message names its page.</summary>
public abstract class Informer : Window
{
    /// <summary>In milliseconds.</summary>
    private protected virtual int Vibration => 0;

    public SceneObject? Words { get; set; }

    /// <summary>From the middle of the upper edge. In a wide window there is only a strip of sky over the heads.</summary>
    public Vector2 Place { get; set; }

    /// <inheritdoc cref="Place"/>
    public Vector2 PlaceInWide { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.InformerShow || !Pages.Contains(parameters.Get<Page>()))
            return;
        // Hidden first, so that a message that comes while the window is still open shows it anew.
        Hide();
        if (Vibration > 0)
            VibrationSystem?.Vibrate(Vibration);
        // Chosen at each showing, so a window that has changed its shape since the last message
        // gets the right place.
        var place = Canvas.IsWide ? PlaceInWide : Place;
        Words?.At(Spot.Top, place.X, place.Y);
        Show(true, parameters);
    }
}

/// <summary>How many have fallen one soon after the other.</summary>
public sealed class PanelCombo : Informer
{
    int comboValue, counter;
    Routine? countdown;

    public Label? ComboValueText { get; set; }

    /// <summary>In seconds.</summary>
    public int ShowTime { get; set; } = 9;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        (comboValue, counter) = (parameters.Int(), ShowTime);
        Refresh();
    }

    /// <summary>
    /// Stops the running countdown before it starts the next, or a new combo within the time would
    /// leave two of them lowering the same counter.
    /// </summary>
    void Refresh()
    {
        ComboValueText?.Text = $"{comboValue}";
        countdown?.Stop();
        countdown = Run(Countdown());
    }

    IEnumerator<Wait> Countdown()
    {
        yield return Wait.Seconds(1);
        // The old value is compared and then lowered. With ShowTime 2, the first second finds 2
        // and goes on with 1, and the next finds 1 and closes.
        if (counter-- <= 1)
            Close(-1);
        else
            Refresh();
    }
}

/// <summary>Nobody has come so far before.</summary>
public sealed class PanelNewTop : Informer
{
    static readonly Color red = new(1, 0, 0);

    const float BlinkSeconds = 0.4f;

    public Label? CaptionLabel { get; set; }

    public int DefaultShowTime { get; set; } = 3;

    private protected override int Vibration => 400;

    protected override void OnEnable()
    {
        base.OnEnable();
        Run(Blink());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Close(DefaultShowTime);
    }

    IEnumerator<Wait> Blink()
    {
        while (true)
        {
            // Starts from the colour the last showing left, so the first change may be to red or
            // to white.
            CaptionLabel?.Tint = CaptionLabel.Tint == red ? Color.White : red;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}

/// <summary>What he has just found.</summary>
public sealed class PanelBonusItem : Informer
{
    public Image? BonusIcon { get; set; }

    public Label? BonusName { get; set; }

    public int ShowTime { get; set; } = 2;

    private protected override int Vibration => 60;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Close(ShowTime);
        if (parameters.Get<IPrice>() is not { } reward)
        {
            // The window is already showing at this point, so without a reward it is switched off
            // at once instead of standing there empty.
            Object.Active = false;
            return;
        }
        // A reward without an icon hides the image and leaves the name alone in the row.
        BonusIcon?.Object.Active = reward.Icon.Length > 0;
        BonusIcon.Show(reward.Icon);
        if (reward.TextRight.IsNullOrEmpty())
            Log.Error("Text Right for reward in PanelBonusItem is null or empty!", this);
        BonusName?.Text = reward.TextRight.Translate();
    }
}
