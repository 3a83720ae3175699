namespace Fairground.Engine;

/// <summary>Keys, mouse, touches and game pads, as they are in this frame.</summary>
public static partial class Input
{
    internal static void Read() { }
}
