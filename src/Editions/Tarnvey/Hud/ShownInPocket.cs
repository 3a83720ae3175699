namespace Fairground.Tarnvey;

/// <summary>Counts what the player doesn't have in his hand just now: of that, the magazine tells more.</summary>
public sealed class ShownInPocket : Component, ISubscriber
{
    public string Ware { get; set; } = "";

    [NotAuthored]
    public string Description { get => $"[ShownInPocket] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponChase && parameters.Get<IWeaponBehaviour>() is { } held)
            Object.Active = (held.WeaponData as ReferenceWeaponBase)?.Id != Ware;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
