/*
 * Fills a list with the quests held in Records and writes once a second how long they still last.
 * Showing the window starts both, while later quest messages only fill the list again.
 */
namespace Fairground.Noxhall;

/// <summary>The tasks of the day, and how long it lasts.</summary>
public sealed class WindowQuestsNoxhall : Window
{
    readonly Rows<ItemQuestNoxhall> items = new();

    public SceneObject ItemsParent { get; set; } = null!;

    public Label Timer { get; set; } = null!;

    public Button ButtonRefresh { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message is Message.QuestStateChanged or Message.QuestsRefreshed)
            UpdateUI();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ButtonRefresh.Clicked.Add(static () => TaskDispatcher?.ResetDay());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateUI();
        Run(Countdown());
    }

    void UpdateUI()
    {
        // Messages can come while the window is inactive; the list is then left alone, and
        // AfterShow fills it at the next showing.
        if (Object.IsActive && Records.Tasks.Data?.Quests is { } quests)
            items.Fill(UIItemType.ItemQuest, ItemsParent, quests);
    }

    // It ends with the window, or a hidden one would write for ever.
    IEnumerator<Wait> Countdown()
    {
        while (Records.Tasks.Data?.Reference is { } design)
        {
            // Truncate drops the part of a second, so 59.9 becomes 59, and Max holds a moment
            // already past at 0.
            Timer.Text = string.Format("tasks_left".Translate(), Math.Max(0, Math.Truncate(design.TimeQuestsRefresh.Left)).ToTimeFull());
            yield return Wait.Seconds(1);
        }
    }
}
