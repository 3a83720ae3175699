namespace Fairground.Shooter;

/// <summary>Tells whose a unit is by the player who is on it. No game uses it yet.</summary>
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
