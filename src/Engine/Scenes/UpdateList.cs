namespace Fairground.Engine;

/// <summary>
/// Calls one hook on everybody who wants it. Who stops running is dropped while the list is walked, so that
/// coming and going costs nothing, and who joins during a walk is still reached by it.
/// </summary>
/// <param name="mark">One bit, by which each component remembers that it is on this list.</param>
sealed class UpdateList(byte mark, Action<Component> hook)
{
    readonly SortedList<int, Row> rows = [];

    public void Join(Component component, int order)
    {
        if ((component.UpdateLists & mark) != 0)
            return;
        component.UpdateLists |= mark;
        if (!rows.TryGetValue(order, out var row))
            rows.Add(order, row = new Row(mark));
        row.Members.Add(component);
    }

    public void Run()
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var order = rows.Keys[i];
            rows.Values[i].Run(hook);
            // Somebody may have joined with an earlier order meanwhile.
            i = rows.IndexOfKey(order);
        }
    }

    sealed class Row(byte mark)
    {
        public readonly List<Component> Members = [];

        public void Run(Action<Component> hook)
        {
            var kept = 0;
            for (var i = 0; i < Members.Count;)
                Walk(hook, ref i, ref kept);
            Members.RemoveRange(kept, Members.Count - kept);
        }

        // Entering a guarded block for each member would cost more than most hooks: the walk goes on after a failure.
        void Walk(Action<Component> hook, ref int i, ref int kept)
        {
            try
            {
                while (i < Members.Count)
                {
                    var member = Members[i++];
                    if (!member.IsRunning)
                    {
                        member.UpdateLists &= (byte)~mark;
                        continue;
                    }
                    Members[kept++] = member;
                    hook(member);
                }
            }
            catch (Exception e)
            {
                Log.Exception(e, Members[kept - 1]);
            }
        }
    }
}
