namespace Fairground.Engine;

/// <summary>All particles in motion.</summary>
static class ParticleSystems
{
    static readonly PerRun<List<Particles>> running = new(() => []);
    static readonly PerRun<uint> dice = new(() => 0);

    public static void Run()
    {
        foreach (var particles in running.Value)
            particles.Advance(Time.Delta);
    }

    public static void Join(Particles particles) => running.Value.Add(particles);

    public static void Leave(Particles particles) => running.Value.Remove(particles);

    /// <summary>The same in each run, and another for each.</summary>
    public static uint NextDice() => ++dice.Value * 2654435769u | 1;
}
