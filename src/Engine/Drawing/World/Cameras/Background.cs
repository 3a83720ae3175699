namespace Fairground.Engine;

/// <summary>What a camera shows where nothing stands. Far things fade into it.</summary>
public readonly record struct Background(Color Top, Color Bottom)
{
    public Background(Color color) : this(color, color) { }

    public static Background Lerp(Background from, Background to, float part) =>
        new(Color.Lerp(from.Top, to.Top, part), Color.Lerp(from.Bottom, to.Bottom, part));
}
