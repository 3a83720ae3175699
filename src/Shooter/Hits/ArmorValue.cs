namespace Fairground.Shooter;

/// <summary>How much armour something gives.</summary>
public sealed class ArmorValue : Component
{
    public float Value { get; set; }
}
