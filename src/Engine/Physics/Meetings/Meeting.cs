using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Two colliders that touch or overlap, from the first step in which they do until both sides know that it is over.
/// </summary>
sealed class Meeting
{
    /// <summary>What was told of a beginning is told of the end, wherever its collider hangs by then.</summary>
    sealed class Side
    {
        public Collider Collider = null!;
        public SceneObject? Body;
        public bool Knows;

        /// <summary>Who has not heard of the beginning doesn't hear of the end either.</summary>
        public readonly List<Component> Unaware = [];

        public void Set(Collider collider)
        {
            (Collider, Body, Knows) = (collider, collider.Carrier?.Object, false);
            Unaware.Clear();
        }

        /// <summary>It waits for its next use, which may never come.</summary>
        public void Forget()
        {
            (Collider, Body) = (null!, null);
            Unaware.Clear();
        }

        public void ListListeners()
        {
            Unaware.AddRange(Collider.Object.Components);
            if (Body is not null && Body != Collider.Object)
                Unaware.AddRange(Body.Components);
        }
    }

    readonly Side first = new();
    readonly Side second = new();
    ContactPoints points;

    /// <summary>The way in which the second one is pushed by the first.</summary>
    public Vector3 Push { get; set; }

    /// <summary>They are solid to each other; else one is a trigger.</summary>
    public bool IsContact { get; private set; }

    /// <summary>0 when they have parted.</summary>
    public int Touches { get; set; }

    /// <summary>The last step in which a trigger found the other one.</summary>
    public int FoundIn { get; set; }

    /// <summary>One side was switched off. When it comes back, that is another meeting.</summary>
    public bool IsOver { get; set; }

    /// <summary>Waits to be looked at after the next step.</summary>
    public bool IsQueued { get; set; }

    /// <summary>Everybody knows everything.</summary>
    public bool IsDone { get; private set; }

    public bool IsNews => !first.Knows && !second.Knows;

    public Collider First => first.Collider;

    public Collider Second => second.Collider;

    public void Begin(Collider one, Collider other, bool isContact)
    {
        first.Set(one);
        second.Set(other);
        (IsContact, Touches, FoundIn, IsOver, IsDone, points.Count) = (isContact, 0, 0, false, false, 0);
    }

    /// <summary>Holds on to nobody.</summary>
    public void Forget()
    {
        first.Forget();
        second.Forget();
    }

    public bool Has(Collider collider) => First == collider || Second == collider;

    /// <summary>Keeps where they ran into each other.</summary>
    public void AddPoint(Vector3 point) => points.Add(point);

    public void Tell()
    {
        if (IsDone)
            return;
        if (IsNews)
        {
            TellBegin(first, second);
            TellBegin(second, first);
        }
        // A handler may have ended it, and whoever was destroyed has told so already.
        if (Touches > 0 || IsDone)
            return;
        IsDone = true;
        TellEnd(first, second);
        TellEnd(second, first);
    }

    // What an earlier handler has switched off or destroyed is no news any more.
    bool AreBothHere => !IsOver && First.CanMeet && Second.CanMeet;

    void TellBegin(Side own, Side other)
    {
        if (!AreBothHere)
            return;
        own.Knows = true;
        own.ListListeners();
        if (!IsContact)
            own.Collider.Entered.Raise(own.Collider, other.Collider);
        while (own.Unaware.Count > 0 && AreBothHere)
        {
            var listener = own.Unaware[0];
            own.Unaware.RemoveAt(0);
            TellBegin(listener, own, other);
        }
    }

    void TellBegin(Component listener, Side own, Side other)
    {
        try
        {
            if (!IsContact)
                (listener as ITriggerEnter)?.OnTriggerEnter(other.Collider);
            else if (listener is IContactEnter taker)
                taker.OnContactEnter(new Contact(own.Collider, other.Collider, own == second ? Push : -Push, points));
        }
        catch (Exception e)
        {
            Log.Exception(e, listener);
        }
    }

    void TellEnd(Side own, Side other)
    {
        if (!own.Knows)
            return;
        if (!IsContact)
            own.Collider.Left.Raise(own.Collider, other.Collider);
        TellEnd(own.Collider.Object, own, other);
        if (own.Body is not null && own.Body != own.Collider.Object)
            TellEnd(own.Body, own, other);
    }

    void TellEnd(SceneObject thing, Side own, Side other)
    {
        for (var i = 0; i < thing.Components.Length; i++)
        {
            var listener = thing.Components[i];
            if (!listener.HasSaidGoodbye && !own.Unaware.Contains(listener))
                TellEnd(listener, other);
        }
    }

    void TellEnd(Component listener, Side other)
    {
        try
        {
            if (IsContact)
                (listener as IContactExit)?.OnContactExit(other.Collider);
            else
                (listener as ITriggerExit)?.OnTriggerExit(other.Collider);
        }
        catch (Exception e)
        {
            Log.Exception(e, listener);
        }
    }
}
