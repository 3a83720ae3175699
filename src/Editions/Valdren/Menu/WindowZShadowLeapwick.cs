namespace Fairground.Valdren;

/// <summary>
/// Two banks of clouds that close over everything and then part before whatever comes: one doesn't see how the world is put
/// together anew.
/// </summary>
public sealed class WindowZShadowLeapwick : Window
{
    /// <summary>After so long nothing is to be seen but clouds.</summary>
    public const float ClosingSeconds = 0.4f;

    const float Tick = 1 / 60f, Scatter = 400;

    /// <summary>How far out of sight they come from, and how long they stay closed.</summary>
    const float Away = 2600, ClosedSeconds = 0.2f;

    readonly List<float> speeds = [];
    Routine? drifting;

    /// <summary>In canvas units each sixtieth of a second.</summary>
    public float MinCloudSpeed { get; set; } = 0.1f;

    /// <inheritdoc cref="MinCloudSpeed"/>
    public float MaxCloudSpeed { get; set; } = 100;

    public List<RectTransform> CloudsToLeft { get; init; } = [];

    public List<RectTransform> CloudsToRight { get; init; } = [];

    /// <summary>In seconds: by then they are out of sight.</summary>
    public float ShowTime { get; set; } = 1.8f;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.InformerShow || !Pages.Contains(parameters.Get<Page>()))
            return;
        Hide();
        Show(true, parameters);
        Close(ShowTime);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Object.MoveToFront();
        if (Object.IsActive)
            drifting = Run(Drift());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        drifting?.Stop();
        drifting = Run(Drift());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        drifting?.Stop();
    }

    IEnumerator<Wait> Close(List<float> places)
    {
        for (var time = 0f; time < ClosingSeconds; time += Time.Delta)
        {
            var away = Away * (1 - Easing.At(Ease.OutCubic, time / ClosingSeconds));
            for (var i = 0; i < places.Count; i++)
                Put(i, places[i] + (i < CloudsToLeft.Count ? -away : away));
            yield return Wait.Frame;
        }
        for (var i = 0; i < places.Count; i++)
            Put(i, places[i]);
        yield return Wait.Seconds(ClosedSeconds);
    }

    RectTransform CloudAt(int number) => number < CloudsToLeft.Count ? CloudsToLeft[number] : CloudsToRight[number - CloudsToLeft.Count];

    void Put(int number, float x) => CloudAt(number).LocalPosition = CloudAt(number).LocalPosition with { X = x };

    IEnumerator<Wait> Drift()
    {
        if (MinCloudSpeed > MaxCloudSpeed)
            (MinCloudSpeed, MaxCloudSpeed) = (MaxCloudSpeed, MinCloudSpeed);
        speeds.Clear();
        var places = new List<float>();
        foreach (var _ in CloudsToLeft.Concat(CloudsToRight))
        {
            places.Add(Chance.Range(-Scatter, Scatter));
            speeds.Add(Chance.Range(MinCloudSpeed, MaxCloudSpeed));
        }
        yield return Run(Close(places));
        while (true)
        {
            yield return Wait.Frame;
            var ticks = Time.Delta / Tick;
            for (var i = 0; i < speeds.Count; i++)
                Put(i, CloudAt(i).LocalPosition.X + (i < CloudsToLeft.Count ? -speeds[i] : speeds[i]) * ticks);
        }
    }
}
