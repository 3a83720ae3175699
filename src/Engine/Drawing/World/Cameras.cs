namespace Fairground.Engine;

/// <summary>Draws what each camera sees, in their order.</summary>
static class Cameras
{
    public static void Draw() { }
}
