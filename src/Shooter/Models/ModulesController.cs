/*
 * Finds the module that fills a weapon's slot and fastens a module's part to its place. The
 * controller only looks modules up; moving the part is left to the module.
 */
namespace Fairground.Shooter;

public enum ModuleSlot
{
    None = 0,
    Cage = 1,
    Muzzle = 2,
    Butt = 3,
    Zevier = 4,
    Bolt = 5,
}

/// <inheritdoc cref="IModulesController"/>
public sealed class ModulesController : IModulesController
{
    /// <summary>Of several for one slot the last counts.</summary>
    public List<Module> Modules { get; set; } = [];

    public IModule? GetModule(ModuleSlot slot) => Modules.FindLast(module => module.Slot == slot);
}

/// <inheritdoc cref="IModule"/>
public sealed class Module : IModule
{
    public ModuleSlot Slot { get; set; }

    /// <summary>Its own place on the weapon.</summary>
    public Transform? Point { get; set; }

    public Transform? CurrentTransform { get; set; }

    public bool MovePointToModule { get; set; } = true;

    public Transform? HandPointPattern { get; set; }

    public void PutIntoPoint(Transform? point)
    {
        // A given point goes before the module's own, and without a part or a place nothing moves.
        if (CurrentTransform is not { } part || (point ?? Point) is not { } place)
            return;
        part.Get<Body>()?.DestroyNow();
        // From here the part is measured from its new parent, so the zeros below set it exactly on
        // that place.
        part.Object.SetParent(place.Object, keepWorldPlace: false);
        (part.LocalPosition, part.LocalEulerAngles) = (default, default);
    }
}
