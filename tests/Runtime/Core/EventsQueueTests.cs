/*
 * Checks when and in what order queued requests reach the UI, whose place Hub takes to record
 * them. Tests ask with AddToQueue, report a visit with SendFromQueue and a closed window with
 * CloseWindow, and run frames in between because delivery takes some. EventsQueue is asked to send
 * one page for each visit, EventsQueueRookmere to wait until the page before has closed.
 */
namespace Fairground.Runtime.Tests;

public sealed class EventsQueueTests : IDisposable
{
    public sealed class Hub : StaticBehaviour
    {
        public readonly List<Page> Shown = [];
        public readonly List<int> Levels = [];
        public override StaticType StaticType => StaticType.UI;

        public override void Reaction(Message message, params object?[] parameters)
        {
            // Both lists grow with each message, whichever it is, so the same index means the same
            // request.
            Shown.Add(parameters.Get<Page>());
            Levels.Add(parameters.Int());
        }
    }

    readonly TestGame game = new();
    readonly Hub hub = new();

    List<Page> Shown => hub.Shown;

    public void Dispose() => game.Dispose();

    TQueue Begin<TQueue>() where TQueue : Component, new()
    {
        var queue = new TQueue();
        game.Add(new SceneObject("services") { hub, queue });
        game.Frames(1);
        return queue;
    }

    static void Ask(IEventsQueue queue, Page page, int priority = 0, bool immediate = false) =>
        queue.AddToQueue(StaticType.UI, Message.RequestPage, immediate, priority, page);

    [Fact]
    public void The_most_important_comes_first_and_each_waits_for_its_own_visit()
    {
        var queue = Begin<EventsQueue>();
        Ask(queue, Page.Stat, 5);
        Ask(queue, Page.LevelUp, 10);
        Ask(queue, Page.DailyBonus, 10);
        game.Frames(5);
        Assert.Empty(Shown);
        queue.SendFromQueue(Page.Base);
        // One frame after the visit is too early; the page comes within the five that follow.
        game.Frames(1);
        Assert.Empty(Shown);
        game.Frames(5);
        Assert.Equal([Page.LevelUp], Shown);
        // Two requests are left for three visits, so the last one must show nothing. The two with
        // priority 10 come in the order they were asked for, before the one with 5.
        for (var visit = 0; visit < 3; visit++)
        {
            queue.SendFromQueue(Page.Base);
            game.Frames(5);
        }
        Assert.Equal([Page.LevelUp, Page.DailyBonus, Page.Stat], Shown);
    }

    [Fact]
    public void Nothing_opens_behind_an_advertisement()
    {
        var queue = Begin<EventsQueue>();
        AdSdk.IsShowing = true;
        // An immediate request needs no visit, so only the advertisement can hold it back for
        // these 30 seconds.
        Ask(queue, Page.DailyBonus, immediate: true);
        game.Seconds(30);
        Assert.Empty(Shown);
        AdSdk.IsShowing = false;
        game.Frames(5);
        Assert.Equal([Page.DailyBonus], Shown);
    }

    [Fact]
    public void In_the_city_a_page_waits_until_the_one_before_has_closed()
    {
        var queue = Begin<EventsQueueRookmere>();
        Ask(queue, Page.NewTop);
        game.Frames(5);
        Ask(queue, Page.ChestOpen);
        game.Frames(5);
        Assert.Equal([Page.NewTop], Shown);
        Assert.Contains(game.Lines, line => line.Text == "Current PAGE: NewTop; New PAGE: ChestOpen");
        // Holding the queue and letting it go must not bring the waiting page out while NewTop is
        // still open.
        queue.IsHeld = true;
        queue.IsHeld = false;
        game.Frames(5);
        Assert.Equal([Page.NewTop], Shown);

        // Windows that list no page tell it too when they hide.
        queue.CloseWindow(Page.None);
        queue.CloseWindow(Page.NewTop);
        queue.CloseWindow(Page.None);
        queue.SendFromQueue(Page.Base);
        game.Frames(5);
        Assert.Equal([Page.NewTop, Page.ChestOpen], Shown);
    }

    [Fact]
    public void Nothing_is_lost_when_more_comes_for_the_page_that_is_shown()
    {
        var queue = Begin<EventsQueueRookmere>();
        for (var level = 1; level <= 4; level++)
            queue.AddToQueue(StaticType.UI, Message.RequestPage, true, Page.LevelUp, level);
        game.Frames(5);
        // This visit comes before level 1 has closed and must not use up level 2, which the visit
        // after the closing brings. Levels 3 and 4 go on waiting.
        queue.SendFromQueue(Page.LevelUp);
        // The first window has been slow to close.
        queue.CloseWindow(Page.LevelUp);
        queue.SendFromQueue(Page.LevelUp);
        game.Frames(5);
        Assert.Equal([1, 2], hub.Levels);
    }
}
