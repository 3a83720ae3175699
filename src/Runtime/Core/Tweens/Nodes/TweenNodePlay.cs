namespace Fairground.Runtime;

/// <summary>Starts a chain of nodes and tells when all of them have ended. No game uses it yet.</summary>
public sealed class TweenNodePlay : TweenNodeSimple
{
    readonly List<TweenNodeBase> nodes = [];

    public SceneEvent EndCompleteCallback { get; } = new();

    /// <summary>This node and all that begin with it.</summary>
    internal IEnumerable<TweenNodeBase> Chain
    {
        get
        {
            for (TweenNodeBase? node = this; node is not null; node = (node as TweenNodeSimple)?.Output)
                yield return node;
        }
    }

    // Everybody listens before the first one begins: a node without time ends at once. A cycle itself never does.
    public override List<TweenNodeBase> Play(params object?[] parameters)
    {
        nodes.Clear();
        nodes.AddRange(Chain.Skip(1).Where(static node => node is not TweenNodeCycle));
        foreach (var node in nodes)
            HandListenersTo(node);
        return base.Play(parameters);
    }

    /// <summary>To be called by each node's end.</summary>
    public void OnCompleteNode(TweenNodeBase node)
    {
        nodes.Remove(node);
        if (nodes.Count == 0)
            EndCompleteCallback.Raise(this);
    }
}
