/*
 * Keeps a bar in step with the messages of one sender. Init accepts a damage handler and passes it
 * on to Follow if it can send; Follow subscribes, after which Hit moves the bar and Respawn fills
 * it.
 */
namespace Fairground.Shooter;

/// <summary>How many hit points somebody has left.</summary>
public sealed class HitPointsContext : Component, ISubscriber
{
    /// <summary>The bar.</summary>
    public BarGauge? Hp { get; set; }

    [NotAuthored]
    public string Description { get => $"[HitPointsContext] {Name}"; set => Object.Name = value; }

    public void Init(IDamageHandler? handler)
    {
        if (handler is null)
            return;
        Object.Name = $"Info_Item({handler.Description})";
        if (handler is ISender sender)
            Follow(sender);
    }

    /// <summary>Hears from now on what befalls him.</summary>
    public void Follow(ISender sender)
    {
        Hp?.Value = 1;
        sender.AddSubscriber(this);
        // Ends the subscription together with this component, so that the sender doesn't keep
        // telling a destroyed bar.
        WhenDestroyed(() => sender.RemoveSubscriber(this));
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        // A Hit that carries no Clamper leaves the bar as it is.
        if (message == Message.Respawn)
            Hp?.Value = 1;
        else if (message == Message.Hit && parameters.Get<Clamper>() is { } left)
            Hp?.Value = left.Percent;
    }
}
