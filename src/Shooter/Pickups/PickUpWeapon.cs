namespace Fairground.Shooter;

/// <summary>A weapon that lies about.</summary>
public sealed class PickUpWeapon : PickUpBase, IInteractiveItem
{
    /// <summary>Its record; null for a weapon that its makers have described on the thing itself.</summary>
    public ReferenceGetter? DataWeapon { get; set; }

    public ReferenceWeaponBase? Design => DataWeapon?.GetRef<ReferenceWeaponBase>();

    public override bool Interact(Collider collider, bool force)
    {
        if (collider.GetAbove<IWeaponSwitcher>() is not { } switcher)
            return false;
        Log.Told($"[{Name.Color("green")}] Interact: [{collider.Name.Color("cyan")}], Force: [{$"{force}".Color("white")}]", this);
        return switcher.GetWeapon(Object, force);
    }

    public override bool Interact(Collider collider) => Interact(collider, force: false);
}
