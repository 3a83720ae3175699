/*
 * Queues the id of each completed quest and plays an open and then a close animation for one of
 * them at a time. Check fills the queue, both from the quests found when the window is shown and
 * from later messages, and the Announce loop empties it. The flag proceed ties the loop to the
 * animation: it falls when a quest is put on show and rises again when the close animation
 * completes.
 */
namespace Fairground.Noxhall;

/// <summary>Tells of each task that has just been done, one after the other, wherever the player is. A touch leads to his reward.</summary>
public sealed class WindowQuestsAlertNoxhall : Window
{
    const float Interval = 0.5f;

    readonly HashSet<string> shown = [];
    readonly Queue<string> queue = [];
    bool proceed = true;

    public ItemQuestNoxhall QuestItem { get; set; } = null!;

    public QeltView ViewItem { get; set; } = null!;

    /// <summary>Once it is gone, the pointer reaches what lies behind.</summary>
    public CanvasGroup Line { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.QuestStateChanged && parameters.Get<DataQuestWithDifficulties>() is { } quest)
            Check(quest);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Button.LeadsTo(Page.Quests);
        ViewItem.OnAnimationCompleted.Add(OnAnimationCompleted);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // If an earlier showing stopped in the middle of an animation, the flag could still be
        // false and the queue would stand still.
        proceed = true;
        foreach (var quest in TaskDispatcher?.Quests ?? [])
            Check(quest);
        Run(Announce());
    }

    void Check(DataQuestWithDifficulties quest)
    {
        if (quest.State == QuestState.Completed && !shown.Contains(quest.ReferenceId) && !queue.Contains(quest.ReferenceId))
            queue.Enqueue(quest.ReferenceId);
    }

    IEnumerator<Wait> Announce()
    {
        while (true)
        {
            // While proceed is false the test ends there and nothing leaves the queue. An id whose
            // quest is no longer Completed is dropped without entering shown, so Check may queue
            // it again later.
            if (proceed && queue.TryDequeue(out var id) && TaskDispatcher?.GetQuest(id) is { State: QuestState.Completed } quest)
            {
                (proceed, _) = (false, shown.Add(id));
                QuestItem.Initialize(quest, ItemQuestNoxhall.Display);
                Line.LetsPointerThrough = false;
                ViewItem.PlayAnimation(UIAnimationEvent.Open);
            }
            yield return Wait.Seconds(Interval);
        }
    }

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (completed == UIAnimationEvent.Open)
        {
            Line.LetsPointerThrough = true;
            view.PlayAnimation(UIAnimationEvent.Close);
        }
        else if (completed == UIAnimationEvent.Close)
            proceed = true;
    }
}
