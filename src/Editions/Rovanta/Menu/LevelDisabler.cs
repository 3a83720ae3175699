namespace Fairground.Rovanta;

/// <summary>Things that newcomers don't see yet: hidden at one level, and there from the next one on.</summary>
public sealed class LevelDisabler
{
    public long Level { get; set; } = 1;

    public List<SceneObject> Objects { get; init; } = [];

    /// <param name="level">The present one, from 0. Below its own it leaves everything as it is.</param>
    public void Disable(long level)
    {
        if (level < Level)
            return;
        foreach (var thing in Objects)
            thing.Active = level > Level;
    }
}
