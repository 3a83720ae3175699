namespace Fairground.Runtime;

/// <summary>
/// All that plays, by id, and what begins with the next frame: by then everything has been set and put into its
/// sequence.
/// </summary>
sealed class TweenQueue
{
    readonly Dictionary<string, TweenPlay> plays = [];
    readonly List<TweenPlay> starting = [];

    /// <summary>How far this frame takes all that plays.</summary>
    public float FrameSeconds { get; private set; }

    public TweenPlay? Find(string? id) => id is null ? null : plays.GetValueOrDefault(id);

    public void Add(TweenPlay play)
    {
        plays.Add(play.Id, play);
        StartNextFrame(play);
    }

    public void Forget(TweenPlay play) => plays.Remove(play.Id);

    /// <summary>Some of its time may have passed already: what the one before it took too long.</summary>
    public void StartNextFrame(TweenPlay play, float passedSeconds = 0)
    {
        play.State = TweenState.Starting;
        play.StartsAfter = Time.Frame;
        play.PassedSeconds = passedSeconds;
        starting.Add(play);
    }

    public void StartWaiting(float frameSeconds)
    {
        FrameSeconds = frameSeconds;
        var kept = 0;
        for (var i = 0; i < starting.Count; i++)
        {
            var play = starting[i];
            if (play.State != TweenState.Starting)
                continue;
            if (play.StartsAfter == Time.Frame)
                starting[kept++] = play;
            else
                play.Start(play.PassedSeconds);
        }
        starting.RemoveRange(kept, starting.Count - kept);
    }
}
