namespace Fairground.Engine;

/// <summary>One number for all, or any between two: <c>Speed = 3</c>, <c>Speed = (2, 5)</c>.</summary>
public readonly record struct Between(float From, float To)
{
    public static implicit operator Between(float both) => new(both, both);

    public static implicit operator Between((float From, float To) ends) => new(ends.From, ends.To);

    internal float At(float part) => From + (To - From) * part;
}
