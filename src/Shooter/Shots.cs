namespace Fairground.Shooter;

/// <summary>What weapons can hit: the world, and the colliders of units.</summary>
public static class Shots
{
    public static readonly LayerMask Targets = Layers.Ground | Layers.Unit;
}
