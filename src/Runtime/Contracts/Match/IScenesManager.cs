namespace Fairground.Runtime;

/// <summary>Chooses and loads levels when a message asks for one.</summary>
public interface IScenesManager
{
    bool InBattle { get; }

    IMapEntity? Current { get; }
}
