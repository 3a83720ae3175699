namespace Fairground.Runtime;

/// <summary>A part of a graph that is built out of components, as tweens and sounds are.</summary>
public abstract class NodeBase : BehaviourBase
{
    /// <summary>The node that feeds this one.</summary>
    public NodeBase? Input { get; set; }
}
