namespace Fairground.Engine;

/// <summary>Places what layout groups arrange, once a frame and only where something changed.</summary>
static class Layout
{
    public static void Run() { }

    /// <summary>A rectangle has changed its size, or the children of an object their number or order.</summary>
    public static void Touch(Transform changed) { }
}
