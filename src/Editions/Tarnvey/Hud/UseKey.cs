/*
 * Listens to input from its start on and, when the use key goes down, lets the current interactive
 * thing be used in the name of the player's ID.
 */
namespace Fairground.Tarnvey;

/// <summary>Takes or uses what lies at hand.</summary>
public sealed class UseKey : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[UseKey] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // A unit with no hit point system passes; one whose HitPoints report Minimum doesn't.
        if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.Use && parameters.Get<ButtonMode>() == ButtonMode.Down
            && GameManager?.CurrentTransform is { } unit && unit.Get<IHitPointsSystem>() is not { HitPoints.Minimum: true }
            && unit.Get<INetPlayer>() is { } player)
        {
            StaticType.InteractiveContainer.Instance<InteractiveContainer>()?.Current?.Use(player.PlayerID);
        }
    }

    protected override void OnStart() => this.Hear(StaticType.Input);
}
