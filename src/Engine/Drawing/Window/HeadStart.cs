namespace Fairground.Engine;

/// <summary>
/// To open a window takes longer than all else at the start. Meanwhile the game plays already, unseen and without a
/// pause, until it has something to show.
/// </summary>
sealed class HeadStart
{
    readonly Task playing;
    volatile bool isOver;

    public HeadStart(Action begin) => playing = Task.Run(() => Play(begin));

    /// <summary>From here on the window shows the game.</summary>
    public void End()
    {
        isOver = true;
        playing.GetAwaiter().GetResult();
    }

    void Play(Action begin)
    {
        begin();
        var pace = new FramePace();
        while (!isOver && !Display.HasPicture)
            Game.Frame(pace.Next(0), GameLoop.Utc);
    }
}
