namespace Fairground.Grovil;

/// <summary>A clock in a window. No game uses it yet.</summary>
public sealed class ItemClock : UIBase
{
    public void DestroySelf() => Object.Destroy();
}
