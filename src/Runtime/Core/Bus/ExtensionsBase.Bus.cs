namespace Fairground.Runtime;

// How everybody reaches services. What is meant for an absent one is dropped.
public static partial class ExtensionsBase
{
    public static IStatic? Instance(this StaticType type) => StaticContainer.Get(type);

    /// <inheritdoc cref="StaticContainer.Get{T}"/>
    public static T? Instance<T>(this StaticType type) where T : class => StaticContainer.Get<T>(type);

    public static bool Exists(this StaticType type) => StaticContainer.Get(type) is { IsEmpty: false };

    /// <summary>
    /// Hands a message to a service. <c>StaticType.UI.Reaction(...)</c> publishes it: the hub passes on everything.
    /// </summary>
    public static void Reaction(this StaticType type, Message message, params object?[] parameters) =>
        Find<ISubscriber>(type)?.Reaction(message, parameters);

    /// <summary>Reaches a service's subscribers past the service itself.</summary>
    public static void Event(this StaticType type, Message message, params object?[] parameters) =>
        (type.Instance() as ISender)?.Event(message, parameters);

    /// <summary>Joins a component to a service until it is destroyed: <c>this.Hear(StaticType.UI)</c>.</summary>
    public static void Hear<T>(this T component, StaticType type) where T : Component, ISubscriber
    {
        if (Find<ISender>(type) is not { } sender)
            return;
        sender.AddSubscriber(component);
        component.WhenDestroyed(() => sender.RemoveSubscriber(component));
    }

    /// <summary>For those who come and go, or are no components. All others <see cref="Hear"/>.</summary>
    public static void AddSubscriber(this StaticType type, ISubscriber? subscriber) =>
        Find<ISender>(type)?.AddSubscriber(subscriber);

    public static void RemoveSubscriber(this StaticType type, ISubscriber? subscriber) =>
        Find<ISender>(type)?.RemoveSubscriber(subscriber);

    static T? Find<T>(StaticType type) where T : class =>
        type.Instance() is { IsEmpty: false } service ? service as T : null;
}
