/*
 * Shows three quests and a row of stars, and lets the player trade nine collected quests for the
 * rainbow. OnStart hooks the window to the saved count and to the rainbow's timer, and AfterShow
 * fills the rows. From then on a collected quest raises the count, and its change repaints stars
 * and button. A tick each second has the garden check its quests and refreshes the time left.
 */
namespace Fairground.Grovil;

/// <summary>Three quests, and the rainbow that nine of them bring.</summary>
public sealed class WindowQuestsGrovil : WindowGrovil
{
    const int Places = 3;
    const int QuestsForRainbow = 9;

    readonly Rows<ItemQuest> items = new();

    public SceneObject? ItemsParent { get; set; }

    /// <summary>One for each collected quest.</summary>
    public List<Image> Checkers { get; } = [];

    public Label? RainbowTitle { get; set; }

    public Label? RainbowText { get; set; }

    public Button? RainbowButton { get; set; }

    /// <summary>Pulses when the rainbow can come.</summary>
    public QeltView RainbowButtonView { get; set; } = new()
    {
        Sets = { new QeltAnimation(UIAnimationEvent.Open) { Cyclic = true }.Scale(1.06f, 0.6f, ease: Ease.InOutQuad, loops: 2) },
    };

    public QeltView Cat { get; set; } = Nodding(2.3f);

    public QeltView Dog { get; set; } = Nodding(1.7f);

    static DataLong Count => Records.RainbowQuests.Data!;

    static DataTimeBonus Rainbow => Records.Rainbow.Data!;

    protected override void OnStart()
    {
        base.OnStart();
        Repeat(Update1s, 1);
        Listen(Count.OnChangedItem, UpdateRainbowItems);
        Listen(Rainbow.OnChangedItem, UpdateTimer);
        // The listeners hear only of changes, so the count that is already saved has to be painted
        // once by hand.
        UpdateRainbowItems();
        Cat.PlayAnimation(UIAnimationEvent.Open);
        Dog.PlayAnimation(UIAnimationEvent.Open);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Read before Fill adds the rows; asked afterwards it would be false even the first time.
        // Hooking the rows on every showing instead would count one quest several times.
        var isFirstTime = items.Count == 0;
        items.Fill(UIItemType.ItemQuest, ItemsParent, Enumerable.Range(0, Places));
        if (isFirstTime)
            items.ForEach(static item => item.OnQuestCollected.Add(OnQuestCollected));
        UpdateTimer();
    }

    /// <summary>The quests are used up only when the rainbow comes.</summary>
    public void ClaimRainbow()
    {
        // The order matters: below nine Buy isn't even tried, and the count is set to 0 only after
        // Buy has succeeded.
        if (Count.Value >= QuestsForRainbow && Rainbow.Buy(Payer!, ads: false, null))
            Count.Set(0L);
    }

    static void OnQuestCollected()
    {
        // Stops at nine, so quests collected while a rainbow is ready don't count towards the next
        // one.
        if (Count.Value < QuestsForRainbow)
            Count.Set(Count.Value + 1);
    }

    void UpdateRainbowItems()
    {
        // Places count from 0: with 4 quests collected, places 0 to 3 are full and the other five
        // faint.
        foreach (var (place, checker) in Checkers.Index())
            checker.Tint = Color.White.WithAlpha(place < Count.Value ? 1 : 0.15f);
        var isReady = Count.Value >= QuestsForRainbow;
        RainbowButton?.Interactable = isReady;
        if (!isReady)
            RainbowButtonView.StopCyclicAnimations();
        else if (!RainbowButtonView.GetSet(UIAnimationEvent.Open)!.IsPlaying)
            RainbowButtonView.PlayAnimation(UIAnimationEvent.Open);
    }

    static QeltView Nodding(float seconds) => new()
    {
        Sets = { new QeltAnimation(UIAnimationEvent.Open) { Cyclic = true }.Turn(6, seconds, ease: Ease.InOutQuad, loops: 2) },
    };

    void UpdateTimer()
    {
        // Cut to whole seconds: 0.7 becomes 0, so the last moment already shows the title and not
        // an empty time.
        var left = Math.Truncate(Rainbow.Left.Current);
        RainbowText?.Key = left > 0 ? "quests_rainbow_active" : "quests_rainbow_text";
        RainbowTitle?.Text = left > 0 ? left.GetTimeString(4, shortening: true) : "quests_rainbow_title".Translate();
    }

    void Update1s()
    {
        Grovil.QuestsCheck(Payer!);
        UpdateTimer();
    }
}
