namespace Fairground.Runtime;

/// <summary>Covers the way from one scene to the next: it names the place, and has something to read.</summary>
public class WindowPreLoadingScreen : Window
{
    /// <summary>Time to read a tip, for each of its characters.</summary>
    protected const float SecondsPerCharacter = 0.6f;

    Routine? helperPlay;

    public Slider? LoadingProgressSlider { get; set; }

    public Image? BackImage { get; set; }

    public Label? HelperMessage { get; set; }

    /// <summary>The keys of the tips.</summary>
    public List<string> HelperMessageKeys { get; } = [];

    public Label? MapName { get; set; }

    /// <summary>What is being loaded, if the request has named it.</summary>
    protected IMapEntity? SceneData { get; private set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message is Message.LoadingProgress or Message.LevelLoading)
            LoadingProgress(parameters.Get<float>());
    }

    /// <param name="progress">From 0 to 1.</param>
    protected virtual void LoadingProgress(float progress) => LoadingProgressSlider?.Value = progress;

    protected override void OnStart()
    {
        base.OnStart();
        SetupLabel();
    }

    protected override void OnDisable() => helperPlay?.Stop();

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        LoadingProgressSlider?.Value = 0;
        SceneData = parameters.Get<IMapEntity>();
        UpdateData();
    }

    protected void UpdateData()
    {
        SetupLabel();
        if (SceneData is null)
            return;
        MapName?.Text = SceneData.Name.Translate();
        if ((SceneData.PictureSprite ?? SceneData.IconSprite) is { } picture)
            BackImage?.Picture = picture;
    }

    /// <summary>Begins with another tip, where there are any.</summary>
    protected void SetupLabel()
    {
        var hasTips = HelperMessageKeys.Count > 0 && IsRunning;
        HelperMessage?.Object.Active = hasTips;
        if (HelperMessage is null || !hasTips)
            return;
        helperPlay?.Stop();
        helperPlay = Run(ShowHelpers());
    }

    protected virtual IEnumerator<Wait> ShowHelpers()
    {
        while (true)
        {
            var tip = HelperMessageKeys.RandomElement().Translate();
            HelperMessage!.Text = tip;
            yield return Wait.Seconds(SecondsPerCharacter * tip.Length);
        }
    }
}
