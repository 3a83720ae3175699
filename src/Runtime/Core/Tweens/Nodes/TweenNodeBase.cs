namespace Fairground.Runtime;

/// <summary>
/// A part of an animation that hands out values. Where they go is authored: the graph itself moves nothing.
/// No game uses it yet.
/// </summary>
public abstract class TweenNodeBase : NodeBase
{
    readonly List<Action<TweenNodeBase>> onComleteNode = [];

    public SceneEvent EndCallback { get; } = new();

    /// <summary>Begins, and answers all nodes that have begun with it.</summary>
    public abstract List<TweenNodeBase> Play(params object?[] parameters);

    public void End()
    {
        EndCallback.Raise(this);
        foreach (var listener in onComleteNode.ToArray())
            listener(this);
    }

    /// <summary>Hands out no more values, and doesn't end.</summary>
    public virtual void Stop() => Coroutines?.StopStaticCoroutine(this);

    public void AddListener(Action action) => EndCallback.Add(action);

    public void RemoveListener(Action action) => EndCallback.Remove(action);

    /// <summary>Who listens already isn't told twice, however often the node is played.</summary>
    internal void WhenComplete(Action<TweenNodeBase> listener)
    {
        if (!onComleteNode.Contains(listener))
            onComleteNode.Add(listener);
    }

    private protected void HandListenersTo(TweenNodeBase other)
    {
        foreach (var listener in onComleteNode)
            other.WhenComplete(listener);
    }
}

/// <summary>Begins together with the next one. No game uses it yet.</summary>
public class TweenNodeSimple : TweenNodeBase
{
    public TweenNodeBase? Output { get; set; }

    public override List<TweenNodeBase> Play(params object?[] parameters) => [.. Output?.Play(parameters) ?? [], this];
}
