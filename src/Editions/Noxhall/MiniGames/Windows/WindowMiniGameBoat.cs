/*
 * Runs the pumping game on two values that differ: the level of the gauge, counted in steps, and
 * the progress of the thing, which a good stroke sets from the level along a sine. A click or key
 * goes through Pump to Success or Failure, which change the level and report the progress; the
 * thing's answer comes back through OnProgress to the label. Fill sets a level together with the
 * size of the next stroke, and UpdateUI brings the rows into line. While the window is hidden, the
 * level follows the progress instead.
 */
namespace Fairground.Noxhall;

/// <summary>
/// Two pedals pump a boat dry. The lit one fills the gauge, the other one empties it; whoever keeps the beat pumps ever more at a
/// time. What is dry stays dry until the match is over.
/// </summary>
public sealed class WindowMiniGameBoat : WindowManagedAction
{
    /// <summary>Near the end each stroke counts for less.</summary>
    const int LastSteps = 6, SlowSteps = 10;

    /// <summary>
    /// Each full 15 of parameter takes one off the divisor and one off the lost streak: at 30, a
    /// bonus step comes every 8 good strokes instead of 10, and a miss costs 6 instead of 8.
    /// </summary>
    const int MasteryEach = 15, BestDivisor = 10, LostStreak = 8;

    /// <summary>
    /// What each row shows at present. It differs from the level only until the next UpdateUI,
    /// which animates the difference.
    /// </summary>
    readonly List<bool> filledItems = [];
    int filled, currentButton, streak, parameter;
    int stepSize = 1;
    int step = -1, stepButton = -1;

    public SceneObject ItemsRoot { get; set; } = null!;

    public QeltView ViewPanelMain { get; set; } = null!;

    public QeltView ViewFullBar { get; set; } = null!;

    public QeltView ViewButton1 { get; set; } = null!;

    public QeltView ViewButton2 { get; set; } = null!;

    public Button Button1 { get; set; } = null!;

    public Button Button2 { get; set; } = null!;

    public Button ButtonClose { get; set; } = null!;

    /// <summary>Points to the pedal that comes next.</summary>
    public ItemMiniGameBoat NextItem { get; set; } = null!;

    /// <summary>By which the dice go, whatever the gauge shows.</summary>
    public Label TextChance { get; set; } = null!;

    /// <summary>
    /// Set it before the start: the rows and their flags are made once, in this number.
    /// </summary>
    public int PumpSteps { get; set; } = 50;

    /// <summary>What a stroke makes of this level.</summary>
    int ChancePercent => (int)(100 * MathF.Sin((float)filled / PumpSteps * 90 * 0.017453292f));

    public void OnClick1() => Pump(0, ViewButton1);

    public void OnClick2() => Pump(1, ViewButton2);

    protected override void OnStart()
    {
        base.OnStart();
        ViewPanelMain.OnAnimationCompleted.Add(OnAnimationCompleted);
        Button1.Clicked.Add(OnClick1);
        Button2.Clicked.Add(OnClick2);
        ButtonClose.Clicked.Add(ForceStop);
        Items.Fill(UIItemType.ItemMiniGameBoat, ItemsRoot, Enumerable.Range(0, PumpSteps));
        filledItems.AddRange(Enumerable.Repeat(false, PumpSteps));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // At a full level the pedals rest, and so do their keys.
        if (this.Hears(Key.Q))
            OnClick1();
        if (this.Hears(Key.E))
            OnClick2();
    }

    /// <summary>
    /// The level isn't reset here, so a second use goes on where the last one ended; only the
    /// streak begins anew.
    /// </summary>
    protected override void AfterShow(object?[] parameters)
    {
        (streak, Stopped) = (0, false);
        if (GameManager?.Current is { } unit)
            parameter = (int)unit.GetSettingValue(SettingName.Mastery);
        ViewPanelMain.PlayAnimation(UIAnimationEvent.Open);
        base.AfterShow(parameters);
        // Has to follow the base call, which sets ManagedObject.
        Tell(ManagedObject?.Progress ?? 0);
    }

    protected override void OnProgress(IManagedActionObject thing, float value)
    {
        Tell(value);
        // While the window is open the strokes own the level. Taking it from the progress would
        // make it jump: 25 of 50 steps reports 0.7, which would come back as 35. The binding
        // outlasts the closing, so later progress still arrives here.
        if (Object.IsActive)
            return;
        Fill((int)MathF.Round(PumpSteps * value));
        currentButton = Chance.Range(0, 2);
    }

    // A stroke may end the use, and with it the game.
    protected override void Success()
    {
        if (filled == PumpSteps)
            return;
        base.Success();
        streak++;
        // Streak and pedal change before Fill, since Fill works out the next stroke from the one
        // and shows the other. The stroke itself still adds the old stepSize: with parameter 0,
        // the tenth in a row makes the eleventh count double.
        currentButton = Chance.Range(0, 2);
        Fill(filled + stepSize);
        // The sine makes early steps worth more: 10 of 50 steps gives 30%, 25 gives 70%, and 50
        // gives 100%.
        ManagedObject.Alive()?.SetProgress(ChancePercent / 100f, isDelta: false);
    }

    protected override void Failure()
    {
        base.Failure();
        streak = Math.Max(0, streak + parameter / MasteryEach - LostStreak);
        var before = filled;
        filled = Math.Max(0, filled - stepSize);
        UpdateUI();
        ManagedObject.Alive()?.SetProgress((before - 1f) / PumpSteps, isDelta: false);
        ViewFullBar.PlayAnimation(UIAnimationEvent.Select);
    }

    /// <summary>A bot has done a stroke.</summary>
    protected override void Simulate(object?[] parameters)
    {
        if (!Object.IsActive)
            Fill((int)MathF.Round(PumpSteps * parameters.Get<float>()));
    }

    protected override void UpdateUI()
    {
        Teach();
        NextItem.View?.PlayAnimation(currentButton == 1 ? UIAnimationEvent.Custom1 : UIAnimationEvent.Custom2);
        for (var i = 0; i < Items.Count; i++)
        {
            // Row i is to be lit when i < filled. From level 10 to 12, just rows 10 and 11 play an
            // animation.
            if (filledItems[i] == i < filled)
                continue;
            filledItems[i] = !filledItems[i];
            Items[i].View?.PlayAnimation(filledItems[i] ? UIAnimationEvent.Select : UIAnimationEvent.Deselect);
        }
    }

    /// <summary>
    /// Only starts the animation; the window is hidden when that has completed.
    /// </summary>
    protected override void CloseWindow() => ViewPanelMain.PlayAnimation(UIAnimationEvent.Close);

    protected override void Clear()
    {
        base.Clear();
        (filled, streak, parameter, stepSize, step, stepButton) = (0, 0, 0, 1, -1, -1);
        currentButton = Chance.Range(0, 2);
        for (var i = 0; i < Items.Count; i++)
            filledItems[i] = false;
        // The flags are already false, so UpdateUI would see no difference and leave the old rows
        // lit.
        Items.ForEach(static item => item.View?.PlayAnimation(UIAnimationEvent.Deselect));
    }

    void Tell(float chance) => TextChance.Text = $"{MathF.Round(100 * chance)}%";

    void Pump(int button, QeltView view)
    {
        if (filled == PumpSteps)
            return;
        view.PlayAnimation(UIAnimationEvent.Click);
        if (currentButton == button)
            Success();
        else
            Failure();
    }

    void Fill(int level)
    {
        filled = Math.Clamp(level, 0, PumpSteps);
        stepSize = StepAt(filled);
        if (filled == PumpSteps)
        {
            // Teach returns early at a full level, so the UpdateUI below doesn't enable the pedals
            // again.
            EnablePumpButtons(false);
            NextItem.View?.PlayAnimation(UIAnimationEvent.Close);
        }
        UpdateUI();
    }

    /// <summary>
    /// Of 50 steps, levels from 45 give 1 and levels 41 to 44 give 2. Below that the streak counts:
    /// at parameter 30, a streak of 16 gives 1 + 16 / 8 = 3. The early returns leave at least 10
    /// steps of room, so the upper bound of the clamp can't fall below its lower one.
    /// </summary>
    int StepAt(int level)
    {
        if (level > PumpSteps - LastSteps)
            return 1;
        if (level > PumpSteps - SlowSteps)
            return 2;
        var divisor = BestDivisor - parameter / MasteryEach;
        return Math.Clamp(1 + (divisor == 0 ? 0 : streak / divisor), 1, PumpSteps - level);
    }

    /// <summary>The first two strokes can't go wrong.</summary>
    void Teach()
    {
        // A lesson ends only when the other pedal lights up; as long as the same one is drawn
        // again, it alone stays enabled.
        if (currentButton == stepButton || filled == PumpSteps)
            return;
        (step, stepButton) = (step + 1, currentButton);
        if (step > 1)
        {
            EnablePumpButtons(true);
            return;
        }
        Enable(Button1, currentButton == 0);
        Enable(Button2, currentButton == 1);
        // No pedal has this number, so the next update goes on to step 2 and enables both,
        // whichever is lit.
        if (step == 1)
            stepButton = -1;
    }

    void EnablePumpButtons(bool on)
    {
        Enable(Button1, on);
        Enable(Button2, on);
    }

    static void Enable(Button button, bool on)
    {
        button.Interactable = on;
        button.Object.Get<CanvasGroup>()?.Alpha = on ? 1 : 0.2f;
    }

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (completed == UIAnimationEvent.Close)
            Show(false);
        // What was pumped while nobody looked isn't seen on the gauge yet.
        else if (completed == UIAnimationEvent.Open)
            for (var i = 0; i < Items.Count; i++)
                Items[i].View?.PlayAnimation(filledItems[i] ? UIAnimationEvent.Select : UIAnimationEvent.Deselect);
    }
}
