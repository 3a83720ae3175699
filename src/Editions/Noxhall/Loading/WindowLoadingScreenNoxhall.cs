namespace Fairground.Noxhall;

/// <summary>Covers the game while it starts, with something to read.</summary>
public sealed class WindowLoadingScreenNoxhall : WindowLoadingScreen
{
    /// <summary>Time to read a tip, for each of its characters.</summary>
    const float SecondsPerCharacter = 0.6f;

    Routine? helperPlay;

    public Label? HelperMessage { get; set; }

    /// <summary>The keys of the tips.</summary>
    public List<string> HelperMessageKeys { get; } = [];

    public Label? MapName { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        SetupLabel();
    }

    protected override void OnDisable() => helperPlay?.Stop();

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        SetupLabel();
        if (parameters.Get<IMapEntity>() is { } scene)
            MapName?.Text = scene.Name.Translate();
    }

    void SetupLabel()
    {
        var hasTips = HelperMessageKeys.Count > 0 && IsRunning;
        HelperMessage?.Object.Active = hasTips;
        if (HelperMessage is not { } label || !hasTips)
            return;
        helperPlay?.Stop();
        helperPlay = Run(ShowHelpers(label));
    }

    IEnumerator<Wait> ShowHelpers(Label label)
    {
        // The player's language is known when everything that was saved is there.
        while (Profile is not { IsLoaded: true })
            yield return Wait.Frame;
        for (var isFirst = true; ; isFirst = false)
        {
            var tip = HelperMessageKeys.RandomElement().Translate();
            label.Text = isFirst ? Tips.BeginningOf(tip) : tip;
            yield return Wait.Seconds(SecondsPerCharacter * label.Text.Length);
        }
    }
}
