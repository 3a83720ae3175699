/*
 * Decides whether the leaderboard is hidden, announced or open, and shows the scene object that
 * goes with it. OnWake takes the state from what was already shown, OnStart then compares it with
 * the present rank, and later rank-ups come in through Reaction. Apart from that, changes in the
 * earnings table refresh the caption with the player's place.
 */
namespace Fairground.Fusemark;

/// <summary>How much of the leaderboard the player sees.</summary>
public enum TopState
{
    /// <summary>
    /// Held only until OnWake chooses one of the others.
    /// </summary>
    None = 0,
    Hide = 1,

    /// <summary>That there will be one.</summary>
    Preview = 2,

    Open = 3,
}

/// <summary>Leads to the leaderboard once the player's rank is high enough, and tells his place there.</summary>
public sealed class TopChecker : FeatureChecker, ISubscriber
{
    DataFeatureMerge? opening;
    DataFeatureMerge? preview;
    TopState state;

    /// <summary>
    /// The preview hangs on this other feature: its rank requirement brings the preview, and its
    /// Show flag brings it back at the next waking.
    /// </summary>
    public string DataPreviewId { get; set; } = "features.randomBonuses";

    public Label? CaptionText { get; set; }

    /// <summary>From which rank on there is one.</summary>
    public Label? LevelText { get; set; }

    public SceneObject? PreviewTransf { get; set; }

    public SceneObject? FinalTransf { get; set; }

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Once the opening has been shown, further ranks have nothing to change.
        if (message == Message.RankUp && opening is { Show: false })
            UpdateInfo();
    }

    /// <summary>It goes by ranks, not by ships.</summary>
    public override void OnChanged() { }

    protected override void OnWake()
    {
        base.OnWake();
        (opening, preview) = (Find(DataId), Find(DataPreviewId));
        // Open is asked first, because a player who has it may have been shown the preview too.
        state = opening is { Show: true } ? TopState.Open : preview is { Show: true } ? TopState.Preview : TopState.Hide;
        if (Records.Earnings.Data is { } top)
            Listen(top.OnChangedItem, OnChangedTop);
        LevelText?.Text = $"{RankOf(opening)}";
        OnChangedTop();
        UpdateView();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.RankSystem);
        // A rank reached before this object began to listen sends no message any more, so it is
        // checked here once.
        if (state != TopState.Open)
            UpdateInfo();
    }

    static DataFeatureMerge? Find(string id) => ReferenceType.Features.GetData<DataFeatureMerge>(id);

    void UpdateInfo()
    {
        var rank = RankSystem?.Current?.Level ?? 0;
        // The higher goal comes first: a rank that meets both requirements goes straight to Open
        // and skips the preview.
        if (rank >= RankOf(opening))
        {
            if (SetState(TopState.Open, opening))
            {
                // Opening and its Reference can't be null here, since RankOf would have given
                // long.MaxValue. SetState returns true only on a change, so the congratulation is
                // not queued again.
                EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, priority: 0,
                    Page.CongratulationFeature, opening, opening!.Reference!.Icon, opening.Reference.Name);
            }
        }
        else if (rank >= RankOf(preview))
        {
            SetState(TopState.Preview, preview);
        }
    }

    static long RankOf(DataFeatureMerge? feature) => feature?.Reference?.Requirement.UnitLevel ?? long.MaxValue;

    bool SetState(TopState next, DataFeatureMerge? feature)
    {
        if (state == next)
            return false;
        state = next;
        feature?.SetShow();
        UpdateView();
        return true;
    }

    void UpdateView()
    {
        FinalTransf?.Active = state == TopState.Open;
        PreviewTransf?.Active = state == TopState.Preview;
    }

    void OnChangedTop()
    {
        // Places count from zero, so place 0 reads as 1. Without an entry, or with a negative
        // place, the caption stays as it is.
        if (Records.Earnings.Data is { Entered: true, Place: >= 0 and var place })
            CaptionText?.Text = (place + 1).ToFormatNumber();
    }
}
