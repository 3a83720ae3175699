namespace Fairground.Shooter;

/// <summary>How much armour something gives. No game uses it yet.</summary>
public sealed class ArmorValue : Component
{
    public float Value { get; set; }
}
