namespace Fairground.Engine;

/// <summary>What the player looks at. Without a window it has a size and nothing is drawn.</summary>
public static partial class Display
{
    internal static void Draw() { }
}
