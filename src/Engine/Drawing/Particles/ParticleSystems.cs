namespace Fairground.Engine;

/// <summary>All particles in motion.</summary>
static class ParticleSystems
{
    public static void Run() { }
}
