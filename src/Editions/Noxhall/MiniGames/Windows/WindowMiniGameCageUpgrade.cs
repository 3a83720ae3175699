/*
 * Deals a random row of left and right locks, checks one press for each, and slides the row along
 * until a wrong press, a timeout or the last lock stops it. Clear empties the row and UpdateUI
 * fills it, so vals and Items share one index and current points into both. Buttons and keys meet
 * in Press, which goes on to Success or Failure. Closing waits for an animation to end before the
 * window is hidden.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The hunter puts more locks on a cage: fifteen bolts, each for the left or the right hand. Each one that closes costs whoever
/// opens the cage time; the first slip ends it.
/// </summary>
public sealed class WindowMiniGameCageUpgrade : WindowManagedAction
{
    const int Targets = 15, LongestRun = 3;
    const float Step = 107, SlideTime = 0.2f;

    /// <summary>
    /// The press each lock wants, at the same index as its view in Items: false for Q and the first
    /// button, true for E and the second.
    /// </summary>
    readonly List<bool> vals = [];
    int current;

    public RectTransform Panel { get; set; } = null!;

    public QeltView ViewPanel { get; set; } = null!;

    public QeltView ViewResult { get; set; } = null!;

    public QeltView ViewButton1 { get; set; } = null!;

    public QeltView ViewButton2 { get; set; } = null!;

    public RectTransform ItemsRoot { get; set; } = null!;

    public Button Button1 { get; set; } = null!;

    public Button Button2 { get; set; } = null!;

    public Label Caption { get; set; } = null!;

    public void OnClick1() => Press(false, ViewButton1);

    public void OnClick2() => Press(true, ViewButton2);

    protected override void OnStart()
    {
        base.OnStart();
        Button1.Clicked.Add(OnClick1);
        Button2.Clicked.Add(OnClick2);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Interactive.IsAlive())
            Panel.Follow(Interactive!.Point.Position, Rect);
        if (this.Hears(Key.Q))
            OnClick1();
        if (this.Hears(Key.E))
            OnClick2();
    }

    protected override void AfterShow(object?[] parameters)
    {
        Clear();
        Caption.Text = "";
        ViewPanel.PlayAnimation(UIAnimationEvent.Open);
        ViewResult.PlayAnimation(UIAnimationEvent.Open);
        base.AfterShow(parameters);
    }

    protected override void OnTimeOut(IManagedActionObject thing, IActor actor)
    {
        // Set before the base call, so that Press already refuses input while the timeout is
        // handled.
        Stopped = true;
        base.OnTimeOut(thing, actor);
    }

    // The last bolt ends the use before this is through.
    protected override void Success()
    {
        base.Success();
        Items[current].View?.PlayAnimation(UIAnimationEvent.Click);
        current++;
        if (current < Targets)
            Items[current].View?.PlayAnimation(UIAnimationEvent.Custom2);
        else
            Stopped = true;
        // Without an ability each lock counts as one second. At 0.5 seconds and three successes
        // the caption starts with "+1.5", followed by the first letter of the translated unit.
        var seconds = (Ability?.Settings.ValueOf(SettingName.DeltaTime) ?? 1) * Successes;
        Caption.Text = $"+{seconds:0.#}{"inclination_seconds_1".Translate()[..1]}";
        // Lock i was placed at Step * i, so after three successes the row slides to -321 and the
        // lock with index 3 stands where the first one began.
        ItemsRoot.FlyTo(new Vector2(-Step * Successes, 0), SlideTime);
    }

    protected override void Failure()
    {
        Stopped = true;
        CloseWindow();
        base.Failure();
    }

    protected override void CloseWindow()
    {
        // The result view is closed only if there was a success, so the view whose Close animation
        // will really play is the one to wait for.
        var view = Successes > 0 ? ViewResult : ViewPanel;
        // Removed from both views first, so that closing twice doesn't leave the handler
        // subscribed twice.
        ViewResult.OnAnimationCompleted.Remove(OnAnimationCompleted);
        ViewPanel.OnAnimationCompleted.Remove(OnAnimationCompleted);
        view.OnAnimationCompleted.Add(OnAnimationCompleted);
        ViewPanel.PlayAnimation(UIAnimationEvent.Close);
        if (Successes > 0)
            ViewResult.PlayAnimation(UIAnimationEvent.Close);
    }

    protected override void Clear()
    {
        base.Clear();
        current = 0;
        Items.Clear();
        vals.Clear();
        // The last round left the row slid to the left; without this the new locks would start out
        // of place.
        ItemsRoot.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Never three times the same hand.</summary>
    protected override void UpdateUI()
    {
        var (previous, run) = (false, 1);
        for (var i = 0; i < Targets; i++)
        {
            // A repeat raises run, and only a forced switch sets it back to 1. From run 1, two
            // repeats in a row bring it to 3, and the second of them is turned to the other hand.
            var next = Chance.Range(0, 2) == 0;
            if (next == previous && ++run >= LongestRun)
                (next, run) = (!previous, 1);
            previous = next;
            vals.Add(next);
            Items.Add(UIItemType.ItemMiniGameCageUpgrade, ItemsRoot.Object, next, i)?.Rect.AnchoredPosition = new(Step * i, 0);
        }
        Items[0].View?.PlayAnimation(UIAnimationEvent.Custom2);
    }

    void Press(bool value, QeltView view)
    {
        // The count also covers a press before the row is filled, when vals[current] would be out
        // of range.
        if (Stopped || current >= Items.Count)
            return;
        view.PlayAnimation(UIAnimationEvent.Click);
        if (vals[current] == value)
            Success();
        else
            Failure();
    }

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (completed != UIAnimationEvent.Close)
            return;
        // Taken off before hiding, so that it is not still subscribed when the window opens again.
        view.OnAnimationCompleted.Remove(OnAnimationCompleted);
        Show(false);
    }
}
