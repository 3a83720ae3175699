using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>Somebody puts a whole profile in place of the player's own.</summary>
public sealed class WholeCopy : ISubscriber
{
    string ISubscriber.Description { get; set; } = nameof(WholeCopy);

    int timesTold;

    /// <summary>How often all others hear of it. Whoever does it needn't know that there are any.</summary>
    public static int CountNewsOf(Edition edition)
    {
        using var game = new TestGame();
        PlayedFolder.Start(game, edition);
        var listener = new WholeCopy();
        StaticType.UI.AddSubscriber(listener);
        BehaviourBase.Profile!.Deserealize(BehaviourBase.Profile.Serialize());
        return listener.timesTold;
    }

    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            timesTold++;
    }
}
