namespace Fairground.Shooter;

/// <summary>What a weapon is made of.</summary>
/// <param name="Weapon">The thing itself.</param>
/// <param name="Settings">Its numbers, which others change too.</param>
/// <param name="Points">The ends of its barrels.</param>
public sealed record WeaponSetup(ReferenceWeaponBase Config, SceneObject Weapon, Settings Settings, IReadOnlyList<Transform> Points)
{
    public LayerMask Mask { get; init; } = Shots.Targets;

    public HitType Hit { get; init; }

    /// <summary>The number of what it throws or fires; -1 for weapons that do neither.</summary>
    public int ShellId { get; init; } = -1;

    public int PerformerId { get; init; } = -1;

    public int Team { get; init; }

    /// <summary>Of whoever carries it.</summary>
    public IInventory? Inventory { get; init; }
}
