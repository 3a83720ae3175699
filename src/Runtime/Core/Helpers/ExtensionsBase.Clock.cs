namespace Fairground.Runtime;

public static partial class ExtensionsBase
{
    /// <summary>
    /// Seconds since 1970 in world time, the same for all who ask within a frame. Every timer compares with it,
    /// so timers go on while the game is paused or closed.
    /// </summary>
    public static double CurrentTime => GetTimestamp(Time.Utc);

    public static double GetTimestamp(DateTime date) => (date - DateTime.UnixEpoch).TotalSeconds;
}
