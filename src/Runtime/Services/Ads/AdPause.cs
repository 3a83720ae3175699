namespace Fairground.Runtime;

/// <summary>
/// Holds the game while an advertisement covers it. Several layers hear of the same advertisement, so it holds once
/// and lets go once.
/// </summary>
public static class AdPause
{
    /// <summary>Not quite 0: what waits for game time is still answered.</summary>
    const float Slowness = 0.05f;

    static readonly PerRun<float?> former = new(() => null);

    public static bool IsHolding => former.Value is not null;

    public static void Begin()
    {
        if (IsHolding)
            return;
        former.Value = Time.Scale;
        Time.Scale = Slowness;
        Audio.IsPaused = true;
    }

    /// <summary>Leaves a game alone that has set its own time meanwhile.</summary>
    public static void End()
    {
        if (former.Value is not { } scale)
            return;
        former.Value = null;
        Audio.IsPaused = false;
        if (Time.Scale == Slowness)
            Time.Scale = scale;
    }
}
