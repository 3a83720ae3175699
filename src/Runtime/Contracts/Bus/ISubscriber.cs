namespace Fairground.Runtime;

/// <summary>The hearing half of the bus.</summary>
public interface ISubscriber
{
    /// <summary>Names the receiver in log lines.</summary>
    string Description { get; set; }

    /// <summary>
    /// Hears every message of the senders that it joined and ignores what it doesn't handle. Parameters are read
    /// by type and place: see <see cref="ExtensionMethods.Get"/>.
    /// </summary>
    void Reaction(Message message, params object?[] parameters);
}
