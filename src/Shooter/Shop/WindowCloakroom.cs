namespace Fairground.Shooter;

/// <summary>Where the player chooses what to wear. Its selectors do all the work.</summary>
public sealed class WindowCloakroom : Window
{
    [NotAuthored]
    public override string Description { get => $"[WindowCloakroom] {Name}"; set { } }

    public void CloseWindow() => Show(false);
}
