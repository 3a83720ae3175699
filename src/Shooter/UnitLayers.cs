namespace Fairground.Shooter;

/// <summary>Whose a unit is, for shots and cameras.</summary>
public static class UnitLayers
{
    /// <summary>The player's own.</summary>
    public static readonly Layer LocalPlayer = new(11, nameof(LocalPlayer));

    public static readonly Layer RemotePlayer = new(12, nameof(RemotePlayer));

    /// <summary>A bot that nobody has assigned to a player yet.</summary>
    public static readonly Layer UnitEnemy = new(13, "Unit_Enemy");

    public static readonly LayerMask All = LocalPlayer | RemotePlayer | UnitEnemy;

    /// <summary>
    /// For the physics, beside those of <see cref="Layers"/>. The parts of a body are there to be hit and stop nobody: units
    /// are in each other's way with what carries them, which is on <see cref="Layers.Unit"/>.
    /// </summary>
    public static (Layer Layer, LayerMask Met)[] Meetings =>
        [(LocalPlayer, Layers.Ground), (RemotePlayer, Layers.Ground), (UnitEnemy, Layers.Ground)];
}
