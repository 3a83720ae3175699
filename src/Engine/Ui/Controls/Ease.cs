namespace Fairground.Engine;

/// <summary>Movements of the interface. They go on while the game is paused.</summary>
static class Ease
{
    /// <summary>One frame of the way to a goal: fast at first, and equally long at every frame rate.</summary>
    public static float Towards(float from, float to, float haste) =>
        float.Lerp(to, from, MathF.Exp(-haste * Time.UnscaledDelta));
}
