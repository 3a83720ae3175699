namespace Fairground.Rookmere;

public enum GangState
{
    /// <summary>They stand and watch the player.</summary>
    Watch = 0,

    Attack = 1,

    /// <summary>They go back to their posts.</summary>
    Release = 2,
}
