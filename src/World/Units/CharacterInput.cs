namespace Fairground.World;

/// <summary>
/// Listens to its sender and does nothing: a unit that is told everything, but steered by somebody else.
/// No game uses it yet.
/// </summary>
public sealed class CharacterInput : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters) { }
}
