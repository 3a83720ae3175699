namespace Fairground.Engine;

/// <summary>
/// What lies over what on the screen: the orders of canvases, from the back to the front. Of equal ones, the later in the
/// tree is in front. There is room between them, and below, for what a game puts among its own things.
/// </summary>
public static class CanvasOrder
{
    /// <summary>The game's own screens. So is a canvas without an order.</summary>
    public const int Windows = 0;

    /// <summary>What the player answers or sets before he goes on with what lies behind.</summary>
    public const int Questions = 100;

    /// <summary>The choices of an open drop-down.</summary>
    public const int Lists = 200;

    /// <summary>What is said in passing, over whatever is open.</summary>
    public const int Notices = 300;

    /// <summary>Covers the game while another scene comes.</summary>
    public const int Curtain = 400;

    /// <summary>Advertising and the store, which are no part of the game.</summary>
    public const int Store = 500;

    /// <summary>Numbers for developers.</summary>
    public const int Measures = 600;

    public const int Console = 700;
}
