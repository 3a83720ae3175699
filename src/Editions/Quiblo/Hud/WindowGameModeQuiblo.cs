namespace Fairground.Quiblo;

/// <summary>Over the level that is played. Who is stuck for a while is offered to skip it for an ad.</summary>
public sealed class WindowGameModeQuiblo : Window
{
    const float SlideSeconds = 0.5f;
    const float ArrowWay = 150;
    const float ArrowSeconds = 0.8f;
    const float ArrowRest = 0.4f;

    UnitQuiblo? unit;
    Routine? timer;
    DataLong? moves;

    public Button? ButtonSkip { get; set; }

    /// <summary>Tells newcomers how the ball is moved, until they have moved it.</summary>
    public SceneObject? Hint { get; set; }

    /// <summary>Glides the way that the first level asks for, as not everybody reads.</summary>
    public Transform? HintArrow { get; set; }

    /// <summary>Where the button waits out of sight, and where it then stands.</summary>
    public RectTransform? StartPosition { get; set; }

    /// <inheritdoc cref="StartPosition"/>
    public RectTransform? TargetPosition { get; set; }

    /// <summary>Seconds until the offer.</summary>
    public float TimeToSkip { get; set; } = 15;

    public ReferencePriceAds PriceSkipAds { get; set; } = new() { Id = "prices.skip", PlacementId = "skip" };

    protected override void OnStart()
    {
        base.OnStart();
        ButtonSkip?.OnPress(OnSkipClick);
        moves = Records.Moves.Data;
        if (moves is not null)
            Listen(moves.OnChangedItem, ShowHint);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ShowHint();
        if (ButtonSkip is not { } button || StartPosition is null)
            return;
        button.Transform.StopAllTweens();
        button.Transform.LocalPosition = StartPosition.LocalPosition;
        button.Interactable = button.Object.Active = false;
        timer?.Stop();
        timer = Run(Offer(button));
    }

    void ShowHint()
    {
        var isNew = moves?.Value == 0 && Records.Levels.Data?.Current == 0;
        Hint?.Active = isNew;
        if (HintArrow is not { } arrow)
            return;
        arrow.StopAllTweens();
        var height = arrow.LocalPosition.Y;
        if (isNew)
            arrow.TweenPosition(null, new(-ArrowWay, height, 0), new(ArrowWay, height, 0), ArrowSeconds, TweenMode.OneWay, -1, ArrowRest);
    }

    // In the moment of his victory the player is still on this page.
    static FieldQuiblo? Unfinished => Scenes.First<FieldQuiblo>() is { HasEnded: false } played ? played : null;

    void OnSkipClick()
    {
        if (Unfinished is not null && Payer is { } payer)
            PriceSkipAds.Pay(payer, OnSkipPaid);
    }

    // By now the player may have painted the last cell himself.
    void OnSkipPaid(bool watched)
    {
        if (!watched || Unfinished is not { } field)
            return;
        field.EndGame();
        // Nobody likes to leave a tile white.
        foreach (var cell in field.Cells)
            cell.SetReady(field.KeyMaterial);
        unit = unit.Alive() ?? Scenes.First<UnitQuiblo>();
        unit?.PlayEffectsCompete();
    }

    IEnumerator<Wait> Offer(Button button)
    {
        yield return Wait.Seconds(TimeToSkip);
        if (Unfinished is not { } field)
            yield break;
        button.Object.Active = true;
        if (TargetPosition is not null)
            button.Transform.TweenPosition(() => button.Interactable = true, TargetPosition.LocalPosition, SlideSeconds, TweenMode.OneWay);
        yield return Wait.Until(() => field.Alive() is not { HasEnded: false });
        button.Object.Active = false;
    }
}
