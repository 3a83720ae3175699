namespace Fairground.Shooter;

/// <summary>Says where the player is going, how far it is, and what is good to know there.</summary>
public sealed class WindowLoading : Window
{
    /// <summary>Who is nearly there reads no further tip.</summary>
    const float NearlyThere = 0.95f;

    /// <summary>There is a way to go, and time for tips.</summary>
    bool isOnScreen;
    Routine? reading;

    public Label? Title { get; set; }

    public Label? Tip { get; set; }

    public Label? PercentText { get; set; }

    public Slider? PercentImage { get; set; }

    public Image? MapImage { get; set; }

    [NotAuthored]
    public override string Description { get => $"[WindowLoading] {Name}"; set => Object.Name = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.ToBattle: Begin(parameters.Get<IMapEntity>()); break;
            case Message.LevelLoading: ShowProgress(parameters.Get<float>()); break;
            case Message.SendTip when parameters.Get<ITipEntity>() is { } tip: ShowTip(tip); break;
        }
    }

    // Those that came while it was hidden had no follower.
    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (isOnScreen)
            Event(Message.GetTip, true);
    }

    void Begin(IMapEntity? map)
    {
        // The answer comes at once, and is to be followed by others.
        isOnScreen = true;
        Event(Message.GetTip, true);
        if (map is null)
            return;
        if ((map.PictureSprite ?? map.IconSprite) is { } picture)
            MapImage?.Picture = picture;
        Title?.Says(() => string.IsNullOrEmpty(map.Name) ? "iConnection".Translate() : map.Name.Translate().ToUpperInvariant());
        PercentImage?.Value = 0;
        PercentText?.Text = "0%";
    }

    void ShowProgress(float progress)
    {
        PercentImage?.Value = progress;
        PercentText?.Text = $"{(progress.Round(2) * 100).Round(0)}%";
        if (progress > NearlyThere)
            isOnScreen = false;
    }

    void ShowTip(ITipEntity tip)
    {
        Tip?.ShowKey(tip.Title);
        reading?.Stop();
        if (isOnScreen && Object.IsActive)
            reading = Run(AskLater(tip.TimeToReading));
    }

    IEnumerator<Wait> AskLater(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Event(Message.GetTip, true);
    }
}
