namespace Fairground.Runtime.Tests;

public sealed class EventsQueueTests : IDisposable
{
    sealed class Hub(List<Page> shown) : StaticBehaviour
    {
        public override StaticType StaticType => StaticType.UI;
        public override void Reaction(Message message, params object?[] parameters) => shown.Add(parameters.Get<Page>());
    }

    readonly TestGame game = new();
    readonly List<Page> shown = [];

    public void Dispose() => game.Dispose();

    TQueue Begin<TQueue>() where TQueue : Component, new()
    {
        var queue = new TQueue();
        game.Add(new SceneObject("services") { new Hub(shown), queue });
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
        Assert.Empty(shown);
        queue.SendFromQueue(Page.Base);
        game.Frames(1);
        Assert.Empty(shown);
        game.Frames(5);
        Assert.Equal([Page.LevelUp], shown);
        for (var visit = 0; visit < 3; visit++)
        {
            queue.SendFromQueue(Page.Base);
            game.Frames(5);
        }
        Assert.Equal([Page.LevelUp, Page.DailyBonus, Page.Stat], shown);
    }

    [Fact]
    public void In_the_city_a_page_waits_until_the_one_before_has_closed()
    {
        var queue = Begin<EventsQueueRookmere>();
        Ask(queue, Page.NewTop);
        game.Frames(5);
        Ask(queue, Page.ChestOpen);
        game.Frames(5);
        Assert.Equal([Page.NewTop], shown);
        Assert.Contains(game.Lines, line => line.Text == "Current PAGE: NewTop; New PAGE: ChestOpen");

        // Windows that list no page tell it too when they hide.
        queue.CloseWindow(Page.None);
        queue.CloseWindow(Page.NewTop);
        queue.CloseWindow(Page.None);
        queue.SendFromQueue(Page.Base);
        game.Frames(5);
        Assert.Equal([Page.NewTop, Page.ChestOpen], shown);
    }
}
