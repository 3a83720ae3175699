/*
 * Adds nothing to Window but a description with the type before the name.
 */
namespace Fairground.Shooter;

/// <summary>Around <see cref="PanelWeapons"/>.</summary>
public sealed class WindowWeapon : Window
{
    [NotAuthored]
    public override string Description { get => $"[WindowWeapon] {Name}"; set => base.Description = value; }
}
