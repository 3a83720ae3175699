namespace Fairground.Runtime;

/// <summary>A design record: what a thing is. It is authored and stays as it is while the game runs.</summary>
[Shared]
public interface IReference
{
    /// <summary>The table's word, a dot and a name: "resources.gold".</summary>
    string Id { get; }

    /// <summary>A new one sends every player's counter back to its default.</summary>
    string ClearVersion { get; }

    long Order { get; }

    ReferenceType Type { get; }

    /// <summary>What the player has of it; null while the profile knows nothing of it.</summary>
    Data? Data { get; }

    /// <summary>Whether lists show it.</summary>
    bool Draw { get; }

    Dictionary<string, object?> Serialize();

    void Deserealize(Dictionary<string, object?>? data);
}
