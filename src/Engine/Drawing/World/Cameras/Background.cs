namespace Fairground.Engine;

/// <summary>What a camera shows where nothing stands. Far things fade into it.</summary>
public readonly record struct Background(Color Top, Color Bottom)
{
    public Background(Color color) : this(color, color) { }
}
