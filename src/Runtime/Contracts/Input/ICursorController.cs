namespace Fairground.Runtime;

public interface ICursorController
{
    /// <summary>Shows and frees the pointer, or hides it and keeps it in the window.</summary>
    void EnableCursor(bool enable);
}
