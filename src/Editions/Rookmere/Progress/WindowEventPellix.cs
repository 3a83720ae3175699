/*
 * Shows the event that came with the request, or else the current one, and closes itself if that
 * is not under way. AfterShow fills the leaderboards, the rewards and the texts, then starts
 * Count, which rewrites the time every second until none is left. AfterHide stops it.
 */
namespace Fairground.Rookmere;

/// <summary>The present event: its rules, the time that is left, and what the best places earn.</summary>
public sealed class WindowEventPellix : Window
{
    readonly Rows<ItemRewardPlace> items = new();
    DataGameEvent? eventData;
    Routine? timeUpdate;

    public Label EventCaption { get; set; } = null!;

    public Label EventDescription { get; set; } = null!;

    public Label EventTimeLeft { get; set; } = null!;

    public Image EventIcon { get; set; } = null!;

    /// <summary>Its leaderboards.</summary>
    public List<TransformMapper> Placers { get; } = [];

    public SceneObject RootRewards { get; set; } = null!;

    public string DataRewardsId { get; set; } = "";

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Who has just chosen a name comes back without it.
        eventData = parameters.Get<DataGameEvent>() ?? Records.Events.Data?.Current;
        if (eventData is not { IsActual: true, Reference: { } design } present)
        {
            Close(-1);
            return;
        }
        foreach (var placer in Placers)
            placer.Init();
        ItemRewardPlace.Fill(items, RootRewards, DataRewardsId);
        EventCaption.ShowKey(design.Name);
        EventDescription.ShowKey(design.DescriptionKey);
        EventIcon.Show(design.Icon);
        // If the page is shown twice without being hidden, the earlier countdown would run on
        // beside the new one.
        timeUpdate?.Stop();
        timeUpdate = Run(Count());
        // Comes last, so an event that was refused above is not marked.
        present.SetInformed(true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        timeUpdate?.Stop();
    }

    IEnumerator<Wait> Count()
    {
        // TimeLeft is read anew on each pass, so a late tick does not add up to a wrong time.
        while (eventData is { TimeLeft: > 0 and var left })
        {
            EventTimeLeft.Text = left.ToTimeFull();
            yield return Wait.RealSeconds(1);
        }
        Close(-1);
    }
}
