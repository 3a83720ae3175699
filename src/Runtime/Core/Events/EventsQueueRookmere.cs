namespace Fairground.Runtime;

/// <summary>
/// Shows one page at a time, first come, first served: the next has to wait until its window closes.
/// A scene holds one queue, this one or <see cref="EventsQueue"/>, and all games have chosen the other so far.
/// No game uses it yet.
/// </summary>
public sealed class EventsQueueRookmere : EventsQueue
{
    // It stays at the head of the queue until its window closes.
    EventData? shown;

    Page CurrentPage => shown?.Page ?? Page.None;

    /// <summary>Here every request counts as immediate, and all are of equal priority.</summary>
    public override void AddToQueue(StaticType emitter, Message message, bool immediate, int priority,
        params object?[] parameters)
    {
        var added = new EventData(emitter, message, 0, parameters);
        Queue.Add(added);
        Log.Told($"Add event to queue: {emitter.ToString().Color("cyan")}, {message}, {immediate}, {parameters.ToStringDebug()}");
        SendFromQueue(added.Page);
    }

    public override void SendFromQueue() =>
        throw new NotImplementedException("This queue has to know which page comes next: name it.");

    public override void SendFromQueue(Page page)
    {
        if (CurrentPage != Page.None && CurrentPage != page)
        {
            Log.Told($"Current PAGE: {CurrentPage}; New PAGE: {page}");
            return;
        }
        DropShown();
        Send(Next);
    }

    public override void CloseWindow(Page page)
    {
        if (CurrentPage == page)
            DropShown();
    }

    protected override EventData? Next => shown is null ? Queue.FirstOrDefault() : null;

    protected override void Deliver(EventData chosen)
    {
        shown = Queue[0];
        shown.Send();
    }

    // That one alone: the next may be on its way already.
    void DropShown()
    {
        if (shown is not null)
            Queue.Remove(shown);
        shown = null;
    }
}
