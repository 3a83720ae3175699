/*
 * Sends ten messages in each frame to 1,000 subscribers, which makes 10,000 calls of Reaction.
 * Each Pinged signs up in its OnStart and adds the number it is sent to its own sum. Make puts the
 * hub, the sender and the subscribers into one tree.
 */
namespace Fairground.Bench;

/// <summary>10 messages a frame to 1,000 subscribers.</summary>
sealed class Pings : Component
{
    public static SceneObject Make()
    {
        var all = new SceneObject { new UIMain(), new Pings() };
        for (var i = 0; i < 1000; i++)
            all.Add(new SceneObject { new Pinged() });
        return all;
    }

    protected internal override void OnUpdate()
    {
        for (var i = 0; i < 10; i++)
            StaticType.UI.Reaction(Message.Connected, "text", 1);
    }
}

/// <summary>Adds up what it hears.</summary>
sealed class Pinged : StaticBehaviour
{
    int heard;

    protected override void OnStart() => StaticType.UI.AddSubscriber(this);

    public override void Reaction(Message message, params object?[] parameters) => heard += parameters.Int();
}
