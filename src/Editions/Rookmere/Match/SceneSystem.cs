namespace Fairground.Rookmere;

/// <summary>
/// One of the rules that a world runs by. It hears what happens while it is enabled, says what follows from that, and
/// calls no other system.
/// </summary>
public abstract class SceneSystem : BehaviourBase
{
    readonly List<Action> ties = [];

    /// <summary>The place to name all that it wants to hear.</summary>
    protected abstract void Join();

    protected void Hear<THandler>(IListenable<THandler> source, THandler handler) where THandler : Delegate
    {
        source.Add(handler);
        ties.Add(() => source.Remove(handler));
    }

    protected override void OnEnable() => Join();

    protected override void OnDisable()
    {
        foreach (var leave in ties)
            leave();
        ties.Clear();
    }
}
