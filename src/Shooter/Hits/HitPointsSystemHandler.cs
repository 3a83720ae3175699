namespace Fairground.Shooter;

/// <inheritdoc cref="IHitPointsSystemHandler"/>
public sealed class HitPointsSystemHandler : Component, IHitPointsSystemHandler, ISubscriber
{
    public bool IsMine => Player?.IsMine == true;

    public int Team => Player?.TeamID ?? 0;

    public int OwnerID => Player?.PlayerID ?? -1;

    [NotAuthored]
    public string Description { get => $"[HitPointsSystemHandler] {Name}"; set => Object.Name = value; }

    INetPlayer? Player => field ??= Get<INetPlayer>();

    public void Reaction(Message message, params object?[] parameters) { }
}
