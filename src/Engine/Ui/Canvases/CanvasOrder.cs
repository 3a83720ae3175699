namespace Fairground.Engine;

/// <summary>What lies over what on the screen, from the back to the front. Of equal ones, the later in the tree is in front.</summary>
public enum CanvasOrder
{
    /// <summary>The game's own screens. So is a canvas without an order.</summary>
    Windows,

    /// <summary>What the player answers or sets before he goes on with what lies behind.</summary>
    Questions,

    /// <summary>The choices of an open drop-down.</summary>
    Lists,

    /// <summary>What is said in passing, over whatever is open.</summary>
    Notices,

    /// <summary>Covers the game while another scene comes.</summary>
    Curtain,

    /// <summary>Advertising and the store, which are no part of the game.</summary>
    Store,

    /// <summary>Numbers for developers.</summary>
    Measures,

    Console,
}
