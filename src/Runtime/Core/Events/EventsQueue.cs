namespace Fairground.Runtime;

/// <summary>Delivers one message each time the interface is ready: the most important first, then the oldest.</summary>
public class EventsQueue : StaticBehaviour, IEventsQueue
{
    protected readonly List<EventData> Queue = [];
    Routine? sendRoutine;

    public override StaticType StaticType => StaticType.EventsQueue;

    /// <summary>Something covers the whole screen: pages would open behind it. What has come meanwhile goes out afterwards.</summary>
    [NotAuthored]
    public bool IsHeld
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (!value)
                Send(Next);
        }
    }

    /// <summary>Something waits to be told.</summary>
    public bool HasWaiting => Queue.Count > 0;

    public void AddToQueue(StaticType emitter, Message message, bool immediate, params object?[] parameters) =>
        AddToQueue(emitter, message, immediate, 0, parameters);

    public virtual void AddToQueue(StaticType emitter, Message message, bool immediate, int priority,
        params object?[] parameters)
    {
        Queue.Add(new EventData(emitter, message, priority, parameters));
        Log.Told($"Add event to queue: {emitter}, {message}, {immediate}, {parameters.ToStringDebug()}");
        if (immediate)
            SendFromQueue();
    }

    public void AddForHome(int priority, params object?[] page)
    {
        var added = new EventData(StaticType.UI, Message.RequestPage, priority, page) { IsForHome = true };
        Queue.Add(added);
        SendFromQueue(added.Page);
    }

    public void RemoveFromQueue(Page page)
    {
        var index = Queue.FindIndex(queued => queued.Page == page);
        if (index >= 0)
            Queue.RemoveAt(index);
    }

    public void Clear() => Queue.Clear();

    public bool Awaits(Page page) => Queue.Exists(queued => queued.Page == page);

    public virtual void SendFromQueue() => Send(Next);

    public virtual void SendFromQueue(Page page) => SendFromQueue();

    public virtual void CloseWindow(Page page) { }

    /// <summary>Whose turn it is; null while nobody's.</summary>
    protected virtual EventData? Next => Queue.Where(IsWelcome).MaxBy(static queued => queued.Priority);

    /// <summary>Two frames later, so that the page that is just opening has settled.</summary>
    protected void Send(EventData? chosen)
    {
        if (chosen is null || IsHeld || sendRoutine is { IsRunning: true })
            return;
        Log.Info(string.Format("SendFromQueue: {0}".FormatString("color:magenta"), chosen.Parameters.ToStringDebug()));
        sendRoutine = Run(DeliverLater(chosen));
    }

    protected virtual void Deliver(EventData chosen)
    {
        Queue.Remove(chosen);
        chosen.Send();
    }

    IEnumerator<Wait> DeliverLater(EventData chosen)
    {
        do
        {
            yield return Wait.FrameEnd;
            yield return Wait.FrameEnd;
        }
        // Nobody would see it behind an advertisement, and an offer that follows would take its place.
        while (AdSdk.IsShowing);
        if (Queue.Contains(chosen) && IsWelcome(chosen) && !IsHeld)
            Deliver(chosen);
        sendRoutine = null;
        // A page that had nothing to show has closed itself by now: the next one can come.
        if (UI is { IsAtHome: true })
            Send(Next);
    }

    static bool IsWelcome(EventData queued) => !queued.IsForHome || UI is null or { IsAtHome: true };
}
