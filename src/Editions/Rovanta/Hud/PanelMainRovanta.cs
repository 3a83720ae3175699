using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>A number of metres at which the plate with the metres is happy.</summary>
/// <param name="ChangeSizes">From there on it needs room for one more digit.</param>
public readonly record struct PointInterval(int Value, bool ChangeSizes);

/// <summary>
/// Lies over the road from the first run on: how far the level has come, how fast the vehicle is, how many metres it has
/// made without an accident, and what a near miss is worth.
/// </summary>
public sealed class PanelMainRovanta : Window
{
    const float PopupSeconds = 1, PopupHeight = 1.5f, PopupAside = 4, SecondsToCount = 0.5f, SecondsPerCount = 0.05f;

    DataLevels? levels;
    DataResource? score;
    VehicleRovanta? vehicle;
    Routine? nearMiss, countReward;
    int lastStep, digits = 1;

    public Gauge? SliderLevel { get; set; }

    public Label? CurrentLevel { get; set; }

    public Label? NextLevel { get; set; }

    public Label? Speed { get; set; }

    public Label? Points { get; set; }

    public Label? NearMissValue { get; set; }

    public Label? NearMissCaption { get; set; }

    /// <summary>Follows the vehicle within its parent.</summary>
    public RectTransform? NearMissParent { get; set; }

    public CanvasGroup? NearMissGroup { get; set; }

    /// <summary>Metres without an accident.</summary>
    public ReferenceGetter? Scores { get; set; }

    public List<LevelDisabler> Disablers { get; } = [];

    /// <summary>From the lowest to the highest.</summary>
    public IReadOnlyList<PointInterval> AnimatePointsIntervals { get; set; } = [];

    /// <summary>The plate of the metres.</summary>
    public RectTransform? BackPoints { get; set; }

    public float StartWidth { get; set; } = 86;

    /// <summary>For each digit.</summary>
    public float WidthDelta { get; set; } = 32;

    protected override void OnStart()
    {
        base.OnStart();
        Rect.Stretch();
        levels = Records.Levels.Data;
        if (levels is not null)
        {
            Listen(levels.OnChangedCollection, OnChangeLevels);
            OnChangeLevels();
        }
        DisablersCheck();
        Animator?.Fire("Open");
        score = Scores?.GetData<DataResource>();
        if (score is not null)
        {
            Listen(score.OnChangedItem, ProcessPoints);
            ProcessPoints();
        }
        FitPlate();
    }

    protected override void OnDestroy() => Leave();

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.ToHangar:
                Animator?.Fire("Open");
                break;
            case Message.Annoncement when parameters.Get<Transform>() is { } target:
                nearMiss?.Stop();
                nearMiss = Run(FollowNearMiss(target, (int)parameters.Get<double>(), parameters.Get<string>() ?? ""));
                break;
            case Message.UnitInstantiated when parameters.Get<VehicleRovanta>() is { } mine && mine != vehicle:
                Leave();
                vehicle = mine;
                vehicle.OnMove.Add(OnMove);
                vehicle.OnSpeed.Add(OnSpeed);
                break;
            case Message.SetPage:
                ShowPage(parameters.Get<Page>());
                break;
        }
    }

    void ShowPage(Page page)
    {
        if (page is Page.Base or Page.Result)
            DisablersCheck();
        if (page == Page.Base)
            OnChangeLevels();
        // Not when the player wants to begin: the next road may not be ready.
        if (page == Page.GameMode)
        {
            Animator?.Fire("Start");
            TakeUpPoints();
        }
        if (page == Page.Result)
        {
            SliderLevel?.Value = 1;
            Animator?.Fire("Finish");
        }
        if (page != Page.Fail)
            return;
        nearMiss?.Stop();
        Animator?.Fire("BreakVote");
        Animator?.Fire("Crash");
        NearMissGroup?.Alpha = 0;
        (lastStep, digits) = (0, 1);
        FitPlate();
    }

    /// <summary>It is always there: what one sees of it is up to its animator.</summary>
    protected override void ProcessClose(object?[] parameters) { }

    public override void AnimationOpen() => Get<CanvasGroup>()?.Alpha = 1;

    public override void AnimationClose()
    {
        Get<CanvasGroup>()?.Alpha = 0;
        Close(0);
    }

    public void AnimationNearMissStart() => NearMissGroup?.Alpha = 1;

    public void AnimationNearMissStop() => NearMissGroup?.Alpha = 0;

    void OnChangeLevels()
    {
        // There the road that lies behind is told of, though the next one is the present one already.
        if (UI?.CurrentPage == Page.Result)
            return;
        SliderLevel?.Value = 0;
        CurrentLevel?.Text = $"{levels!.Current + 1}";
        NextLevel?.Text = $"{levels!.Current + 2}";
    }

    void DisablersCheck()
    {
        foreach (var disabler in Disablers)
            disabler.Disable(levels?.CurrentLevel?.Reference?.Order ?? 0);
    }

    void OnMove(float part) => SliderLevel?.Value = part;

    void OnSpeed(float speed) => Speed?.Text = $"{speed}";

    void ProcessPoints()
    {
        Points?.Says(() => $"{score!.Value} {"road_metres".Translate()}");
        if (AnimatePointsIntervals.ElementAtOrDefault(lastStep) is not { Value: > 0 } next
            || score!.Value < next.Value || score.PrevValue >= next.Value)
            return;
        Animator?.Fire("PointsUp");
        digits += next.ChangeSizes ? 1 : 0;
        lastStep = Math.Min(lastStep + 1, AnimatePointsIntervals.Count - 1);
        FitPlate();
    }

    // Whoever goes on after an accident keeps his metres, and they need their room.
    void TakeUpPoints()
    {
        var passed = AnimatePointsIntervals.Where(step => step.Value <= score?.Value).ToList();
        lastStep = Math.Min(passed.Count, AnimatePointsIntervals.Count - 1);
        digits = 1 + passed.Count(static step => step.ChangeSizes);
        FitPlate();
    }

    void FitPlate() => BackPoints?.Size = BackPoints.Size with { X = StartWidth + WidthDelta * digits };

    void Leave()
    {
        vehicle?.OnMove.Remove(OnMove);
        vehicle?.OnSpeed.Remove(OnSpeed);
    }

    IEnumerator<Wait> FollowNearMiss(Transform target, int amount, string caption)
    {
        NearMissCaption?.Text = caption;
        countReward?.Stop();
        countReward = Run(CountReward(amount));
        Animator?.Reset("BreakVote");
        Animator?.Set("VoteSimple", levels?.Current == 0);
        Animator?.Fire("Vote");
        // Who crashes a moment later has no use for praise.
        for (var left = 2 * PopupSeconds; left > 0 && target.IsAlive() && vehicle is not { IsLosing: true }; left -= Time.Delta)
        {
            // Beside the vehicle, where it has happened.
            if (MainCamera is { } camera && NearMissParent?.Object.Parent?.Rect is { } area)
            {
                var place = target.Position + PopupHeight * Vector3.UnitY + PopupAside * camera.Camera.Transform.Right;
                NearMissParent.AnchoredPosition = place.From3DToUI(camera) * area.Size;
            }
            yield return Wait.Frame;
        }
        Animator?.Fire("BreakVote");
    }

    IEnumerator<Wait> CountReward(int amount)
    {
        NearMissValue?.Text = $"+{Math.Min(1, amount)}";
        yield return Wait.Seconds(SecondsToCount);
        for (var i = 2; i <= amount; i++)
        {
            NearMissValue?.Text = $"+{i}";
            yield return Wait.Seconds(SecondsPerCount);
        }
    }
}
