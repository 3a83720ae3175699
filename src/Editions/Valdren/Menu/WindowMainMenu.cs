/*
 * Shows the score of the attempt, the best one, or both, depending on the page. Init() starts
 * listening to messages and stage progress; OnStart() fills in the values and then listens to both
 * scores. The handlers ignore what the event brings and read the value afresh from its source, so
 * they can also be called directly. Reaction() switches the two places when the page changes.
 * Parts that were not handed over are skipped.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>
/// The score: in play that of the attempt, else the best one. The menu itself is <see cref="WindowMainMenuHoppelValdren"/>.
/// </summary>
public sealed class WindowMainMenu : Window
{
    ItemResource? gold;

    public SceneObject? CurPointsPlace { get; set; }

    public Label? CurPoints { get; set; }

    public SceneObject? BestPointsPlace { get; set; }

    public Label? BestPoints { get; set; }

    public RectTransform? ResourceItemsPlacer { get; set; }

    public Slider? ProgressSlider { get; set; }

    public ReferenceGetter ScoreBestLong { get; init; } = Records.BestScore;

    public ReferenceGetter GoldResource { get; init; } = CommonRecords.Gold;

    protected override void Init()
    {
        base.Init();
        this.Hear(StaticType.UI);
        if (GameController is { } controller)
            Listen(controller.OnChangedStageProgress, UpdateProgress);
    }

    protected override void OnStart()
    {
        base.OnStart();
        UpdateData();
        if (GameController is { } controller)
            Listen(controller.OnChangedScore, UpdateCurrent);
        if (ScoreBestLong.Data is { } best)
            Listen(best.OnChangedItem, UpdateBest);
        // A page may be set already, and no message would tell of it again. Without a UI the best
        // score is shown.
        ShowPlaces(current: UI?.CurrentPage == Page.GameMode, best: UI?.CurrentPage != Page.GameMode);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // A start of battle counts whatever its parameters are, since && binds more tightly than
        // ||; SetPage counts here only for the game page. In the second branch Page.None leaves
        // both places as they were.
        if (message == Message.ToBattle || message == Message.SetPage && parameters.Get<Page>() == Page.GameMode)
            ShowPlaces(current: true, best: false);
        else if (message == Message.SetPage && parameters.Get<Page>() is var page and not Page.None)
            ShowPlaces(page is Page.Battle or Page.ComboInfo or Page.NewThing or Page.BattleContinue, best: true);
    }

    public static void SendLastPage() => StaticType.UI.Reaction(Message.LastPage, UI?.CurrentPage);

    public void UpdateBest()
    {
        if (BestPoints is null || ScoreBestLong.GetData<DataLong>() is not { } best)
            return;
        BestPoints.Text = $"{best.Value}";
        BestPoints.Transform.TweenScale(null, Vector3.One, new(1.3f), 0.05f, TweenMode.PingPong, 1);
    }

    public void UpdateCurrent(long _) => CurPoints?.Text = $"{GameController?.Score}";

    public void UpdateProgress(float _) => ProgressSlider?.Value = GameController?.StageProgress ?? 0;

    public void UpdateData()
    {
        // Made only once, however often the data is updated, and not at all without a place for
        // it.
        if (ResourceItemsPlacer is not null)
            gold ??= UIItemType.ItemResource.Create<ItemResource>(ResourceItemsPlacer.Object, GoldResource.Data, 3);
        UpdateBest();
        UpdateCurrent(0);
    }

    void ShowPlaces(bool current, bool best)
    {
        CurPointsPlace?.Active = current;
        BestPointsPlace?.Active = best;
    }
}
