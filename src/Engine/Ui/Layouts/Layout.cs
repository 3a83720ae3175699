namespace Fairground.Engine;

/// <summary>
/// Places what layout groups arrange: once a frame, and only where something changed. A group within a group is
/// placed with it, first all widths and then all heights, because the height of a text follows from its width.
/// </summary>
public static class Layout
{
    /// <summary>Rules that keep changing each other's sizes are given up after so many turns.</summary>
    const int MostTurns = 16;

    sealed class State
    {
        public readonly List<LayoutRule> Running = [];
        public readonly List<LayoutRule> Outdated = [];
        public bool IsPlacing;
        public int SeenMoves;
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>Places what has changed so far, for code that can't wait for the end of the frame.</summary>
    public static void Run()
    {
        Canvases.Fit();
        var now = state.Value;
        for (var turn = 0; turn < MostTurns; turn++)
        {
            if (now.SeenMoves != Transform.Moves)
                FindResized(now);
            if (now.Outdated.Count == 0)
                return;
            PlaceOutdated(now);
        }
        Log.Warning("A layout never comes to rest: two of its rules want different sizes.");
    }

    /// <summary>Places everything in a tree, also in a loose or an inactive one.</summary>
    public static void Place(SceneObject tree)
    {
        if (Rule<LayoutRule>(tree) is not null)
            Place(state.Value, tree);
        foreach (var child in tree.Children)
            Place(child);
    }

    /// <summary>An object has changed its children, or itself come or gone.</summary>
    internal static void TellRearranged(SceneObject? changed)
    {
        if (changed?.Scene is null)
            return;
        Canvases.MarkChanged(changed);
        TellResized(changed.Transform);
    }

    /// <summary>A rectangle has changed its size, or what it wants to measure.</summary>
    internal static void TellResized(Transform changed)
    {
        if (!state.Value.IsPlacing && changed is RectTransform { Object.Scene: not null }
            && TopRule(changed.Object) is { IsOutdated: false } top)
        {
            top.IsOutdated = true;
            state.Value.Outdated.Add(top);
        }
    }

    internal static void Join(LayoutRule rule)
    {
        if (!rule.IsJoined)
            state.Value.Running.Add(rule);
        rule.IsJoined = true;
        state.Value.SeenMoves = Transform.Moves - 1;
    }

    // Groups within groups are one piece: a wider word at the bottom may widen all of them.
    static LayoutRule? TopRule(SceneObject changed)
    {
        var top = Rule<LayoutRule>(changed);
        while (changed.Parent is { } parent && Rule<LayoutGroup>(parent) is { } group)
        {
            top = group;
            changed = parent;
        }
        return top;
    }

    static void FindResized(State now)
    {
        now.SeenMoves = Transform.Moves;
        var rules = now.Running;
        var kept = 0;
        for (var i = 0; i < rules.Count; i++)
        {
            var rule = rules[i];
            rule.IsJoined = rule.IsRunning;
            if (!rule.IsJoined)
                continue;
            rules[kept++] = rule;
            if (rule.WasResized())
                TellResized(rule.Transform);
        }
        rules.RemoveRange(kept, rules.Count - kept);
    }

    static void PlaceOutdated(State now)
    {
        foreach (var rule in now.Outdated)
        {
            rule.IsOutdated = false;
            if (!rule.IsDestroyed)
                Place(now, rule.Object);
        }
        now.Outdated.Clear();
    }

    static void Place(State now, SceneObject top)
    {
        now.IsPlacing = true;
        try
        {
            for (var axis = 0; axis < 2; axis++)
            {
                Measure(top, axis);
                Arrange(top, axis);
            }
        }
        finally
        {
            now.IsPlacing = false;
        }
    }

    // From the leaves up: groups ask their children what they want.
    static void Measure(SceneObject thing, int axis)
    {
        if (Rule<LayoutGroup>(thing) is not { } group)
            return;
        foreach (var child in thing.Children)
        {
            if (child.Active)
                Measure(child, axis);
        }
        group.Measure(axis);
    }

    // From the top down: groups tell their children what they get.
    static void Arrange(SceneObject thing, int axis)
    {
        Rule<ContentFitter>(thing)?.Fit(axis);
        if (Rule<LayoutGroup>(thing) is not { } group)
            return;
        group.Arrange(axis);
        foreach (var child in thing.Children)
        {
            if (child.Active)
                Arrange(child, axis);
        }
    }

    static T? Rule<T>(SceneObject thing) where T : LayoutRule => thing.Get<T>() is { Enabled: true } rule ? rule : null;
}
