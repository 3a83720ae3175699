/*
 * Shows Row only while the player's current unit has something heavy by Loadout.HasHeavy. It
 * judges at the start and again at each WeaponChase message, and without a unit Row is hidden.
 */
namespace Fairground.Tarnvey;

/// <summary>What the player has laid down is no longer on his back.</summary>
public sealed class ShownCarried : BehaviourBase, ISubscriber
{
    public SceneObject? Row { get; set; }

    [NotAuthored]
    public string Description { get => $"[ShownCarried] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponChase)
            Judge();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Judge();
    }

    void Judge() => Row?.Active = GameManager?.CurrentTransform is { } unit && Loadout.HasHeavy(unit.Object);
}
