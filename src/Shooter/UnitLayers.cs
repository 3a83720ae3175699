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
}
