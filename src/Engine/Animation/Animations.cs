namespace Fairground.Engine;

/// <summary>Everything that moves by itself: tweens, then animators with their events, then particles.</summary>
static class Animations
{
    public static void Run()
    {
        Updates.Animations.Value.Run();
        ParticleSystems.Run();
    }
}
