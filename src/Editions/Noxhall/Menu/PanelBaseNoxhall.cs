/*
 * Keeps the lobby's upper edge up to date: name, rank, resources, the quest warning and which
 * buttons are there. OnStart connects the buttons and the data once, then hides and shows the
 * panel so that AfterShow runs and the opening plays. After that, page changes refresh home and
 * rank, while changes in the tasks or the login refresh their own parts. Play runs an event on the
 * player's view and on the resource views gathered by DrawResources.
 */
namespace Fairground.Noxhall;

/// <summary>The upper edge of the lobby: who the player is, what he has, and the ways to all other pages.</summary>
public sealed class PanelBaseNoxhall : Window
{
    const int LongestName = 12, ShortName = 10, Digits = 5;

    /// <summary>
    /// Filled once by DrawResources, in OnStart, so that Play can reach the resources together with
    /// the player's view.
    /// </summary>
    readonly List<QeltView> viewResources = [];

    public Label UsernameText { get; set; } = null!;

    public Gauge RankPercent { get; set; } = null!;

    public Label LevelText { get; set; } = null!;

    public SceneObject ResourceDrawerPlace { get; set; } = null!;

    public ReferenceGetter[] ResourcesToDraw { get; set; } = [];

    public Button StatesButton { get; set; } = null!;

    public Button HomeButton { get; set; } = null!;

    public Button QuestsButton { get; set; } = null!;

    public Button ShopButton { get; set; } = null!;

    public Button SocialButton { get; set; } = null!;

    public Button SettingsButton { get; set; } = null!;

    /// <summary>A reward waits there.</summary>
    public SceneObject QuestsWarning { get; set; } = null!;

    public QeltView ViewQuestWarning { get; set; } = null!;

    public QeltView ViewUser { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.SetPage)
            return;
        UpdateHome();
        UpdateRank();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ShopButton.Opens(Page.Shop);
        HomeButton.LeadsTo(Page.Base);
        StatesButton.Opens(Page.Stat, backTo: Page.Base);
        SettingsButton.Opens(Page.Settings, backTo: Page.Base);
        QuestsButton.Opens(Page.Quests, backTo: Page.Base);
        SocialButton.Opens(Page.Instagram, backTo: Page.Base);
        // This has to come before the panel is shown below: AfterShow animates only the views that
        // are already in the list.
        DrawResources();
        if (Records.Tasks.Data is { } tasks)
        {
            tasks.OnQuestsChanged += UpdateQuestButton;
            Listen(tasks.OnChangedCollection, UpdateQuestButton);
            // The handler is taken off with the panel; otherwise the tasks would go on calling a
            // destroyed one.
            WhenDestroyed(() => tasks.OnQuestsChanged -= UpdateQuestButton);
        }
        ViewUser.OnAnimationCompleted.Add(Rest);
        if (CommonRecords.Login.Data is { } name)
            Listen(name.OnChangedItem, UpdateName);
        UpdateName();
        // It is there from the beginning, and opens as if it had just come.
        Show(false);
        Show(true);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateHome();
        UpdateRank();
        UpdateQuestButton();
        Play(UIAnimationEvent.Open);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Play(UIAnimationEvent.Close);
    }

    void Play(UIAnimationEvent e)
    {
        ViewUser.PlayAnimation(e);
        viewResources.ForEach(view => view.PlayAnimation(e));
    }

    /// <summary>
    /// Follows each opening with Custom1. OnStart and DrawResources attach it, so the player's view
    /// and the resources behave alike.
    /// </summary>
    static void Rest(QeltView view, UIAnimationEvent completed)
    {
        if (completed == UIAnimationEvent.Open)
            view.PlayAnimation(UIAnimationEvent.Custom1);
    }

    void DrawResources()
    {
        foreach (var getter in ResourcesToDraw)
        {
            // A resource without data, or an item without a view, is skipped, and the others are
            // still drawn.
            if (getter.GetData<DataResource>() is not { } resource
                || UIItemType.ItemResource.Create<IUIItemView>(ResourceDrawerPlace, resource, 1, Digits) is not { View: { } view })
                continue;
            viewResources.Add(view);
            view.OnAnimationCompleted.Add(Rest);
        }
    }

    // There is no way home from home, and none to news that nobody writes.
    void UpdateHome()
    {
        // Pages[0] is home, so the order in which the pages were added matters. Without a UI the
        // comparison is unequal and the button is there.
        HomeButton.Object.Active = UI?.CurrentPage != Pages[0];
        SocialButton.Object.Active = WindowSocialNetworks.Shown.Count > 0;
    }

    void UpdateRank()
    {
        // Without a current rank the label and the bar keep what they showed before.
        if (RankSystem?.Current is not { } rank)
            return;
        LevelText.Text = $"{rank.Level}";
        // A rank without experience shows an empty bar.
        RankPercent.Value = rank.Expa is { } experience ? experience.Percent : 0;
    }

    void UpdateName()
    {
        // Up to 12 characters are shown whole. A name of 13 is cut to its first 10 and three dots,
        // so a shortened name takes 13 places.
        if (CommonRecords.Login.Data is { } name)
            UsernameText.Text = name.Value.Length > LongestName ? $"{name.Value[..ShortName]}..." : name.Value;
    }

    void UpdateQuestButton()
    {
        // A hidden panel or missing tasks count as nothing ready. AfterShow asks again, so a quest
        // completed in the meantime is still noticed.
        var isReady = Object.IsActive && Records.Tasks.Data?.Quests.Any(static task => task.State == QuestState.Completed) == true;
        QuestsWarning.Beat(ViewQuestWarning, isReady);
    }
}
