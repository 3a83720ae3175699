using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Two banks of clouds that part before whatever comes: one doesn't see how the world is put together anew.</summary>
public sealed class WindowZShadowLeapwick : Window
{
    const float Tick = 0.01f, Scatter = 400;

    readonly List<float> speeds = [];
    Routine? drifting;

    /// <summary>In canvas units each hundredth of a second.</summary>
    public float MinCloudSpeed { get; set; } = 0.1f;

    /// <inheritdoc cref="MinCloudSpeed"/>
    public float MaxCloudSpeed { get; set; } = 100;

    public List<RectTransform> CloudsToLeft { get; init; } = [];

    public List<RectTransform> CloudsToRight { get; init; } = [];

    /// <summary>In seconds: by then they are out of sight.</summary>
    public float ShowTime { get; set; } = 1.5f;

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

    IEnumerator<Wait> Drift()
    {
        if (MinCloudSpeed > MaxCloudSpeed)
            (MinCloudSpeed, MaxCloudSpeed) = (MaxCloudSpeed, MinCloudSpeed);
        speeds.Clear();
        foreach (var cloud in CloudsToLeft.Concat(CloudsToRight))
        {
            cloud.LocalPosition = cloud.LocalPosition with { X = Chance.Range(-Scatter, Scatter) };
            speeds.Add(Chance.Range(MinCloudSpeed, MaxCloudSpeed));
        }
        while (true)
        {
            yield return Wait.Seconds(Tick);
            for (var i = 0; i < speeds.Count; i++)
            {
                var isLeft = i < CloudsToLeft.Count;
                var cloud = isLeft ? CloudsToLeft[i] : CloudsToRight[i - CloudsToLeft.Count];
                cloud.LocalPosition += new Vector3(isLeft ? -speeds[i] : speeds[i], 0, 0);
            }
        }
    }
}
