namespace Fairground.Runtime;

/// <summary>Credits the coins that windows pay one by one.</summary>
public sealed class MoneyReceiver : BehaviourBase, ISubscriber
{
    /// <summary>What the coins are.</summary>
    public string ResourceId { get; set; } = "resources.gold";

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.AddMoney)
            ReferenceType.Resources.GetData<DataResource>(ResourceId)?.Increment(parameters.Int());
    }

    // Before it starts, so that it hears also while the window that it belongs to is hidden.
    protected override void OnWake() => StaticType.UI.AddSubscriber(this);

    protected override void OnDestroy() => StaticType.UI.RemoveSubscriber(this);
}
