namespace Fairground.Runtime;

/// <summary>Shows one page at a time, first come, first served: the next has to wait until its window closes.</summary>
public sealed class EventsQueueRookmere : EventsQueue
{
    Page currentPage;

    /// <summary>Here every request counts as immediate, and all are of equal priority.</summary>
    public override void AddToQueue(StaticType emitter, Message message, bool immediate, int priority,
        params object?[] parameters)
    {
        var added = new EventData(emitter, message, 0, parameters);
        Queue.Add(added);
        Log.Warning($"Add event to queue: {emitter.ToString().Color("cyan")}, {message}, {immediate}, {parameters.ToStringDebug()}");
        SendFromQueue(added.Page);
    }

    public override void SendFromQueue() =>
        throw new NotImplementedException("This queue has to know which page comes next: name it.");

    public override void SendFromQueue(Page page)
    {
        if (currentPage != Page.None && currentPage != page)
        {
            Log.Error($"Current PAGE: {currentPage}; New PAGE: {page}");
            return;
        }
        if (currentPage != Page.None)
            DropShown();
        Send(Queue.FirstOrDefault());
    }

    public override void CloseWindow(Page page)
    {
        if (currentPage == Page.None || page != currentPage)
            return;
        DropShown();
        currentPage = Page.None;
    }

    // The page that is shown stays at the head until it closes.
    protected override void Deliver(EventData chosen)
    {
        currentPage = Queue[0].Page;
        Queue[0].Send();
    }

    void DropShown()
    {
        if (Queue.Count > 0)
            Queue.RemoveAt(0);
        if (Queue.Count == 0)
            currentPage = Page.None;
    }
}
