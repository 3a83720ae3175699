namespace Fairground.Engine;

/// <summary>Tells elements and colliders what the pointer does to them.</summary>
static class Pointer
{
    public static void Tell() { }
}
