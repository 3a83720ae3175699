/*
 * Times presses against a hand that sweeps a ring, where all places and sizes are shares of one
 * full turn. Begin works out speed, arc size and arc centres from Counter, Draw lays the arcs out,
 * and Play runs a preview sweep and then the one that counts. Play and OnItemClick share showTime,
 * so a press is judged by the same value that moves the hand. Hitting every arc wins; a press
 * beside them or the end of the second sweep loses.
 */
namespace Fairground.Noxhall;

/// <summary>
/// An engine turns: the hand sweeps round once to be looked at, and once in earnest. Each green arc wants a press while the hand is
/// on it.
/// </summary>
public sealed class WindowMiniGameInspiration : WindowMiniGame
{
    const float OddSpeed = 1.1f, SpeedSpread = 0.1f, OddSize = 0.75f;

    readonly List<float> positions = [];
    /// <summary>
    /// Only grows: arcs that a round doesn't need are switched off in Draw and used again later.
    /// </summary>
    readonly List<RingGauge> arcs = [];
    IInteractive? interactive;
    /// <summary>
    /// Both time and showTime are in seconds. The latter counts down within the running sweep, so 1
    /// - showTime / time is the share of the turn already made.
    /// </summary>
    float targetSize = 0.1f, speed = 1, time, showTime;

    /// <summary>The hand, in earnest.</summary>
    public RingGauge Red1 { get; set; } = null!;

    /// <summary>The hand before that.</summary>
    public RingGauge Red4 { get; set; } = null!;

    /// <summary>An arc. Further ones are copies of it.</summary>
    public RingGauge Green1 { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public Label Word { get; set; } = null!;

    protected override Message ResultMessage => Message.MiniGameInspiration;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.EndGame)
            Cancel(UIAnimationEvent.Kill);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Button.Clicked.Add(OnItemClick);
        arcs.Add(Green1);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (interactive.IsAlive())
            Panel.Follow(interactive!.Point.Position, Rect, below: Panel.Size.Y);
        // The keys obey the button's state, so they too are dead during the preview and after the
        // end.
        if (Button.Interactable && (this.Hears(Key.Space) || this.Hears(Key.E)))
            OnItemClick();
    }

    protected override void Begin(object?[] parameters)
    {
        interactive = parameters.Get<IInteractive>();
        // Every second step adds an arc, and odd steps are faster and have smaller arcs instead.
        // Counter 3 gives two arcs, a speed between 1.0 and 1.2, and arcs at 0.75 of their size.
        var (count, isOdd) = (Counter / 2 + 1, Counter % 2 == 1);
        speed = (isOdd ? OddSpeed : 1) + Chance.Range(-SpeedSpread, SpeedSpread);
        targetSize = SecondsOf(SettingName.Radius) * (isOdd ? OddSize : 1);
        time = (SecondsOf(SettingName.Duration) + SecondsOf(SettingName.DeltaTime) * Counter) / speed;
        positions.Clear();
        for (var i = 0; i < count; i++)
            positions.Add((0.5f + i + Chance.Range(-0.25f, 0.25f)) / count);
        Draw();
        Button.Interactable = false;
        Word.Key = "game_ready";
        StartClock(Play());
    }

    protected override void Leave(bool success)
    {
        Button.Interactable = false;
        ViewPanel.PlayAnimation(success ? UIAnimationEvent.Close : UIAnimationEvent.Kill);
    }

    void Draw()
    {
        while (arcs.Count < positions.Count)
            arcs.Add(OneMore());
        foreach (var (index, arc) in arcs.Index())
        {
            arc.Object.Active = index < positions.Count;
            if (!arc.Object.Active)
                continue;
            arc.Value = targetSize;
            // The second term is half the arc's length in degrees and puts its middle on the
            // position. For position 0.25 and size 0.1 the angle is -90 + 18 = -72.
            arc.Transform.LocalEulerAngles = new(0, 0, -360 * positions[index] + 180 * targetSize);
        }
        (Red1.Value, Red4.Value) = (0, 0);
        Red1.Object.Active = false;
        Red4.Object.Active = true;
    }

    RingGauge OneMore()
    {
        var arc = new RingGauge { Track = Green1.Track, Fill = Green1.Fill, Glides = false };
        Green1.Object.Parent!.Add(new SceneObject("Arc") { arc }.Filling());
        return arc;
    }

    void OnItemClick()
    {
        var passed = 1 - showTime / time;
        // Half the size counts on either side of the centre: with centre 0.5 and size 0.1, a press
        // between 0.45 and 0.55 hits.
        var hit = positions.FindIndex(centre => MathF.Abs(passed - centre) < targetSize / 2);
        (hit >= 0 ? SoundSuccess : SoundFailure).Play(Transform, Transform.Position);
        if (hit < 0)
        {
            Finish(false);
            return;
        }
        // A hit arc stays visible but no longer counts, so a second press on it loses unless
        // another arc is there.
        positions.RemoveAt(hit);
        if (positions.Count == 0)
            Finish(true);
        else
            ViewPanel.PlayAnimation(UIAnimationEvent.Select);
    }

    IEnumerator<Wait> Play()
    {
        for (showTime = time; showTime > 0; showTime -= Time.Delta)
        {
            Red4.Value = 1 - showTime / time;
            yield return Wait.Frame;
        }
        Red4.Object.Active = false;
        // Input opens only here, when showTime is about to start afresh for the sweep that counts.
        Red1.Object.Active = Button.Interactable = true;
        Word.Key = "game_now";
        for (showTime = time; showTime > 0; showTime -= Time.Delta)
        {
            Red1.Value = 1 - showTime / time;
            yield return Wait.Frame;
        }
        Finish(false);
    }
}
