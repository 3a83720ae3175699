namespace Fairground.Noxhall;

/// <summary>Covers the way between lobby and farm. Its bar climbs steadily, and its tip is told in two steps.</summary>
public sealed class WindowPreLoadingScreenNoxhall : WindowPreLoadingScreen
{
    /// <summary>So far the bar climbs in a sixtieth of a second.</summary>
    const float Step = 0.015f;

    float currentPercent;
    Routine? progress;

    /// <summary>The keys of the tips begin with it, and end with their numbers from 0 on.</summary>
    public string MessageMainPart { get; set; } = "";

    public int MessagesCount { get; set; }

    /// <summary>From here on the bar lets the whole tip be read.</summary>
    public float ChangePercent { get; set; } = 0.5f;

    protected override void OnStart()
    {
        base.OnStart();
        HelperMessageKeys.AddRange(Tips.Keys(MessageMainPart, MessagesCount));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        progress?.Stop();
        progress = Run(Climb());
    }

    /// <summary>The bar follows in its own time.</summary>
    protected override void LoadingProgress(float progress) => currentPercent = progress;

    protected override IEnumerator<Wait> ShowHelpers()
    {
        var tip = HelperMessageKeys.RandomElement().Translate();
        HelperMessage!.Text = Tips.BeginningOf(tip);
        while (LoadingProgressSlider?.Value < ChangePercent)
            yield return Wait.Frame;
        HelperMessage.Text = tip;
    }

    IEnumerator<Wait> Climb()
    {
        for (var value = 0f; ;)
        {
            yield return Wait.Frame;
            if (value >= currentPercent)
                continue;
            value += Time.Sixtieths * Step;
            LoadingProgressSlider?.Value = value;
        }
    }
}
