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
        {
            thing.MarkLeaving();
            Physics.MarkAllChanged(thing as SceneObject ?? ((Component)thing).Object);
        }
        waiting.Value.Add((thing, afterSeconds <= 0 ? 0 : Time.Now + afterSeconds));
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
                list[i].Thing.Leave();
        }
        list.RemoveRange(kept, list.Count - kept);
    }
}
