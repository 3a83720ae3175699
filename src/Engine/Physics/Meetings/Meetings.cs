using Jitter2.Dynamics;

namespace Fairground.Engine;

/// <summary>
/// Knows which colliders touch or overlap, and tells both sides when that begins and ends: after the step, ends
/// before beginnings, those that came first before later ones. What a handler changes is told after the next step.
/// </summary>
sealed class Meetings
{
    readonly Stack<Meeting> free = [];
    readonly List<Meeting> overlaps = [];
    List<Meeting> changed = [];
    List<Meeting> telling = [];

    /// <summary>Called for each trigger and each collider that it overlaps, after each step.</summary>
    public void Overlap(Collider trigger, Collider other, int step)
    {
        var meeting = Find(trigger, other, isContact: false) ?? Begin(trigger, other, isContact: false);
        meeting.FoundIn = step;
        meeting.Touches = 1;
        if (meeting.IsNews)
            Queue(meeting);
    }

    /// <summary>After that: whoever was not found any more has left.</summary>
    public void EndOverlaps(int step)
    {
        foreach (var meeting in overlaps)
        {
            if (meeting.FoundIn == step)
                continue;
            meeting.Touches = 0;
            Queue(meeting);
        }
    }

    static Meeting? Find(Collider one, Collider other, bool isContact)
    {
        // The ground touches hundreds, most others only a few.
        var fewer = one.Meetings.Count < other.Meetings.Count ? one.Meetings : other.Meetings;
        foreach (var meeting in fewer)
        {
            if (meeting.IsContact == isContact && meeting.Has(one) && meeting.Has(other))
                return meeting;
        }
        return null;
    }

    Meeting Begin(Collider one, Collider other, bool isContact)
    {
        var meeting = free.TryPop(out var old) ? old : new Meeting();
        if (one.Number < other.Number)
            meeting.Begin(one, other, isContact);
        else
            meeting.Begin(other, one, isContact);
        one.Meetings.Add(meeting);
        other.Meetings.Add(meeting);
        if (!isContact)
            overlaps.Add(meeting);
        return meeting;
    }

    void Queue(Meeting meeting)
    {
        if (!meeting.IsQueued)
            changed.Add(meeting);
        meeting.IsQueued = true;
    }

    /// <summary>
    /// The simulation has begun to push two shapes apart. It says so to each of the two bodies, so that a touch
    /// counts twice here, and for each pair of shapes that their colliders consist of.
    /// </summary>
    public void OnTouch(Arbiter arbiter)
    {
        var (one, other) = CollidersOf(arbiter);
        var meeting = Find(one, other, isContact: true) ?? Begin(one, other, isContact: true);
        if (meeting.Touches++ % 2 == 0)
            KeepPoints(meeting, arbiter, isOtherPushed: meeting.Second == other);
        Queue(meeting);
    }

    public void OnPart(Arbiter arbiter)
    {
        var (one, other) = CollidersOf(arbiter);
        if (Find(one, other, isContact: true) is not { } meeting)
            return;
        meeting.Touches--;
        Queue(meeting);
    }

    /// <summary>Its shapes are about to be replaced. Whoever still touches it says so in the next step.</summary>
    public void Interrupt(Collider collider)
    {
        foreach (var meeting in collider.Meetings)
        {
            if (!meeting.IsContact)
                continue;
            meeting.Touches = 0;
            Queue(meeting);
        }
    }

    /// <summary>A collider is switched off.</summary>
    public void End(Collider collider)
    {
        while (collider.Meetings.Count > 0)
        {
            var meeting = collider.Meetings[^1];
            meeting.Touches = 0;
            meeting.IsOver = true;
            Part(meeting);
            Queue(meeting);
        }
    }

    /// <summary>A collider is being destroyed: the others hear of it while it can still be asked who it is.</summary>
    public void TellEnds(Collider collider)
    {
        TellEnds(collider, changed);
        TellEnds(collider, telling);
    }

    public void Tell()
    {
        (changed, telling) = (telling, changed);
        telling.Sort(InOrder);
        for (var i = 0; i < telling.Count; i++)
        {
            telling[i].IsQueued = false;
            telling[i].Tell();
        }
        foreach (var meeting in telling)
        {
            if (meeting.IsDone && !meeting.IsQueued)
                Forget(meeting);
        }
        telling.Clear();
    }

    static void TellEnds(Collider collider, List<Meeting> meetings)
    {
        for (var i = 0; i < meetings.Count; i++)
        {
            if (meetings[i].IsOver && meetings[i].Has(collider))
                meetings[i].Tell();
        }
    }

    static int InOrder(Meeting one, Meeting other)
    {
        var order = (one.Touches > 0).CompareTo(other.Touches > 0);
        if (order == 0)
            order = one.First.Number.CompareTo(other.First.Number);
        return order == 0 ? one.Second.Number.CompareTo(other.Second.Number) : order;
    }

    void Forget(Meeting meeting)
    {
        Part(meeting);
        overlaps.Remove(meeting);
        meeting.Forget();
        free.Push(meeting);
    }

    static void Part(Meeting meeting)
    {
        meeting.First.Meetings.Remove(meeting);
        meeting.Second.Meetings.Remove(meeting);
    }

    static (Collider, Collider) CollidersOf(Arbiter arbiter)
    {
        var key = arbiter.Handle.Data.Key;
        return (ColliderOf(arbiter.Body1, key.Key1), ColliderOf(arbiter.Body2, key.Key2));
    }

    static Collider ColliderOf(RigidBody rigid, ulong shape) =>
        rigid.Tag as Collider ?? ((Body)rigid.Tag!).ColliderOf(shape);

    static void KeepPoints(Meeting meeting, Arbiter arbiter, bool isOtherPushed)
    {
        ref var data = ref arbiter.Handle.Data;
        data.Friction = Surface.FrictionBetween(meeting.First.Surface, meeting.Second.Surface);
        var middle = arbiter.Body1.Position;
        if ((data.UsageMask & ContactData.MaskContact0) != 0)
            meeting.AddPoint(middle + data.Contact0.RelativePosition1);
        if ((data.UsageMask & ContactData.MaskContact1) != 0)
            meeting.AddPoint(middle + data.Contact1.RelativePosition1);
        if ((data.UsageMask & ContactData.MaskContact2) != 0)
            meeting.AddPoint(middle + data.Contact2.RelativePosition1);
        if ((data.UsageMask & ContactData.MaskContact3) != 0)
            meeting.AddPoint(middle + data.Contact3.RelativePosition1);
        meeting.Push = isOtherPushed ? data.Contact0.Normal : -data.Contact0.Normal;
    }
}
