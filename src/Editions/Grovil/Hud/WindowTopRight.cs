/*
 * Runs the buttons that lead from the garden to its other pages. Init settles the first state from
 * what Grovil holds: marks, box count, which buttons show and what a press requests. From then on
 * Reaction takes the messages and hands them to Call for a mark, ShowBoxes for the count, Slide
 * for the garden's mode and Reveal for the tutorial. Call sets a button's IsCalling and
 * HideNotification clears it. Crops stands apart: its mark follows the number of boxes.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>A button of the garden, how it comes and goes, and the mark of what is new behind it.</summary>
public sealed class DockButton
{
    public Button Button { get; set; } = null!;

    public QeltView View { get; set; } = null!;

    public QeltView Notification { get; set; } = null!;

    /// <summary>The mark was called and nobody has looked since.</summary>
    [NotAuthored]
    public bool IsCalling { get; set; }
}

/// <summary>
/// Leads to everything that is not the garden itself. A button appears when the tutorial has come to it, and steps aside
/// while plants are added.
/// </summary>
public sealed class WindowTopRight : WindowGrovil
{
    const int MostQuests = 3;

    /// <summary>The window that brings the news shall have closed.</summary>
    const float NewsDelay = 0.5f;

    public DockButton Shop { get; set; } = new();

    public DockButton Chain { get; set; } = new();

    public DockButton Daily { get; set; } = new();

    public DockButton Crops { get; set; } = new();

    public DockButton Quests { get; set; } = new();

    public DockButton Settings { get; set; } = new();

    /// <summary>How many boxes wait.</summary>
    public Label CropsCount { get; set; } = null!;

    public int SoundNotification { get; set; } = -1;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.DailyNotification:
                Call(Daily, NewsDelay);
                break;
            case Message.ShopNotification:
                Call(Shop, NewsDelay);
                break;
            case Message.ChainRewardReady:
                Call(Chain, NewsDelay);
                break;
            case Message.RemakeChain:
                // A press leaves the chain's mark standing, so this message is what takes it off.
                Chain.View.PlayAnimation(Custom1);
                HideNotification(Chain);
                break;
            // Other steps leave the animation running. Init keeps to the same bound: it starts
            // Custom1 while the counter is at most 5.
            case Message.ChainAdsStep when parameters.Get<int>() == 6:
                Chain.View.StopCyclicAnimations();
                break;
            // The condition belongs to this label alone; QuestsNotification calls whatever it
            // carries. Without a quest, null is compared with Completed and nothing calls.
            case Message.QuestStateChanged when parameters.Get<DataQuest>()?.State == QuestState.Completed:
            case Message.QuestsNotification:
                Call(Quests, 0);
                break;
            case Message.BoxReceived:
                ShowBoxes();
                break;
            case Message.GardenModeChanged:
                Slide(isIn: parameters.Get<GardenMode>() == GardenMode.Income);
                break;
            case Message.TutorialStepComplete:
                Reveal(parameters.Get<long>());
                break;
        }
    }

    protected override void Init()
    {
        base.Init();
        if (Grovil.ChainAdsRewardReady)
            Chain.Notification.PlayAnimation(Enable);
        ShowBoxes();
        ShowByStep(Grovil.Tutorial.Step);
        if (!Grovil.ChainAdsRewardReady && Grovil.Chain.Counter <= 5)
            Chain.View.PlayAnimation(Custom1);
        Leads(Shop, Page.Shop);
        Leads(Chain, Page.Chain);
        Leads(Daily, Page.DailyBonus);
        Leads(Crops, Page.Crops);
        Leads(Quests, Page.Quests);
        Leads(Settings, Page.Settings);
        for (var place = 0; place < MostQuests; place++)
        {
            // An empty place gives null, which is not Completed, and is passed over.
            if (Grovil.Quests.At(place)?.State == QuestState.Completed)
                DelayedAction(NewsDelay, () => PopNotification(Quests));
        }
    }

    void Leads(DockButton button, Page page) => button.Button.OnPress(() =>
    {
        StaticType.UI.Reaction(Message.RequestPage, page);
        // The chain calls until it is begun anew, and boxes are counted until they are opened.
        if (button != Chain && button != Crops)
            HideNotification(button);
    });

    /// <summary>
    /// Shares its bounds with Reveal, and both must change together. At step 11 Shop and Crops
    /// show, while the other three wait for step 13.
    /// </summary>
    void ShowByStep(long step)
    {
        Crops.View.Object.Active = step > 10;
        Daily.View.Object.Active = Quests.View.Object.Active = Chain.View.Object.Active = step > 12;
        Shop.View.Object.Active = step > 7;
    }

    /// <summary>
    /// Adds buttons at the moment a step ends, where ShowByStep works from the step reached.
    /// Nothing is hidden here, and other numbers change nothing.
    /// </summary>
    void Reveal(long completed)
    {
        if (completed == 12)
            Chain.View.Object.Active = Quests.View.Object.Active = Daily.View.Object.Active = true;
        else if (completed == 10)
            Crops.View.Object.Active = true;
        else if (completed == 7)
            DelayedAction(1.8f, () => Shop.View.Object.Active = true);
    }

    void ShowBoxes()
    {
        CropsCount.Text = $"{Grovil.LootBoxes.Owned}";
        // Set outright from the count, without animation or sound, so it may be called as often as
        // one likes.
        Crops.Notification.Get<CanvasGroup>()!.Alpha = Grovil.LootBoxes.Owned > 0 ? 1 : 0;
    }

    void Slide(bool isIn)
    {
        foreach (var button in (DockButton[])[Quests, Crops, Daily, Shop, Settings])
            Slide(button.View, isIn);
        // Asked before CompleteAnimations, since afterwards the answer could no longer tell
        // whether Custom1 has to start again behind the slide.
        var isCalling = Chain.View.GetSet(Custom1)!.IsPlaying;
        if (!isIn)
            Chain.View.CompleteAnimations();
        Slide(Chain.View, isIn);
        if (!isIn && isCalling)
            Chain.View.PlayAnimation(Custom1);
    }

    // A mark that calls already is heard once.
    void Call(DockButton button, float delay)
    {
        if (button.IsCalling)
            return;
        // Set before the delay, not after it: a second message 0.2 seconds later finds the mark
        // taken and adds no second sound.
        button.IsCalling = true;
        if (delay > 0)
            DelayedAction(delay, () => PopNotification(button));
        else
            PopNotification(button);
    }

    void PopNotification(DockButton button)
    {
        button.Notification.PlayAnimation(Enable);
        Sounds?.Play(SoundNotification);
    }

    /// <summary>
    /// Clearing IsCalling lets the next Call through. Cyclic animations stop first, so that they
    /// don't play on against Disable.
    /// </summary>
    static void HideNotification(DockButton button)
    {
        button.IsCalling = false;
        button.Notification.StopCyclicAnimations();
        button.Notification.PlayAnimation(Disable);
    }
}
