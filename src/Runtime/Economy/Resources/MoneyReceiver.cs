namespace Fairground.Runtime;

/// <summary>Credits the coins that windows pay one by one, whichever window it is.</summary>
public sealed class MoneyReceiver : StaticBehaviour
{
    /// <summary>What the coins are.</summary>
    public string ResourceId { get; set; } = CommonRecords.Gold;

    [Template("SystemInstantiator/MoneyReceiver")]
    static SceneObject Service() => [new MoneyReceiver()];

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.AddMoney)
            return;
        if (ReferenceType.Resources.GetData<DataResource>(ResourceId) is { } money)
            money.Increment(parameters.Int());
        else
            Log.Error($"There is no '{ResourceId}' to be paid in: give the game a {nameof(MoneyReceiver)} of its own.", this);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
