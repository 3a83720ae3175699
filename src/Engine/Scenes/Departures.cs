namespace Fairground.Engine;

/// <summary>Destroyed things stay until the frame's updates are done, so that nobody loses what he works with.</summary>
static class Departures
{
    static readonly PerRun<List<(SceneThing Thing, double Due)>> waiting = new(() => []);

    public static void Add(SceneThing thing, float afterSeconds)
    {
        if (thing.IsDestroyed || thing is Transform)
            return;
        if (afterSeconds <= 0)
            MarkLeaving(thing);
        waiting.Value.Add((thing, afterSeconds <= 0 ? 0 : Time.Now + afterSeconds));
    }

    public static void Now(SceneThing thing)
    {
        if (thing is SceneObject tree)
            tree.Leave();
        else if (thing is Component component and not Transform)
            component.Leave();
    }

    /// <summary>Things destroyed by the goodbyes of others leave in the same pass.</summary>
    public static void Run()
    {
        var list = waiting.Value;
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].Due > Time.Now)
                list[kept++] = list[i];
            else
                Now(list[i].Thing);
        }
        list.RemoveRange(kept, list.Count - kept);
    }

    static void MarkLeaving(SceneThing thing)
    {
        thing.IsLeaving = true;
        Physics.Touch(thing as SceneObject ?? ((Component)thing).Object);
        if (thing is not SceneObject tree)
            return;
        foreach (var child in tree.Children)
            MarkLeaving(child);
    }
}
