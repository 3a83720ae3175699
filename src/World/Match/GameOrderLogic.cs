namespace Fairground.World;

/// <summary>
/// Has a map loaded when the player wants to fight and hasn't said where. When the scenes' service says it, the map is named.
/// </summary>
public sealed class GameOrderLogic : StaticBehaviour
{
    public override StaticType StaticType => StaticType.GameOrderLogic;

    [NotAuthored]
    public override string Description { get => $"[GameOrderLogic] {Name}"; set => Object.Name = value; }

    /// <summary>Nobody looks for it: it works by messages alone.</summary>
    public override void SaveInstance() { }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ToBattle && string.IsNullOrEmpty(parameters.Str()))
            Event(Message.LoadLevelRequest, MapType.Battle);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        AddSubscriber(StaticType.ScenesManager.Instance<ISubscriber>());
    }
}
