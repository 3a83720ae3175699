namespace Fairground.Trials;

/// <summary>
/// Somebody who plays a game by its rules alone: its records and services are real, its windows aren't there. What he does
/// takes him as long as it would take with a finger on the screen.
/// </summary>
abstract class Person : IDisposable
{
    /// <summary>Begins the name of what is only better than before: for a visit that counts, for a busy hour it doesn't.</summary>
    public const string More = "+";

    readonly TestGame game = new();
    readonly Dictionary<string, double> ready = [];
    bool isOpen;

    public abstract string Name { get; }

    /// <summary>Seconds since he first heard of the game.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds in which it was open.</summary>
    public double Played { get; private set; }

    /// <summary>All that was new to him, and when.</summary>
    public List<(double Played, double Now, string What)> News { get; } = [];

    /// <summary>How often he had something worth doing, by the minute of play.</summary>
    public Dictionary<int, int> Deeds { get; } = [];

    /// <summary>With the same one he has the same luck on all his days.</summary>
    public int Seed { get; set; }

    protected static IPayer Payer => BehaviourBase.Payer!;

    protected abstract Edition Edition { get; }

    public void Play(double seconds)
    {
        if (!isOpen)
            Open();
        for (var end = Now + seconds; Now < end;)
            Act();
    }

    /// <summary>Closes the game for that long.</summary>
    public void Leave(double seconds)
    {
        game.Restart();
        isOpen = false;
        game.Skip(TimeSpan.FromSeconds(seconds));
        Now += seconds;
    }

    /// <summary>A number of his that has left its bounds; null while all is well.</summary>
    public abstract string? Fault { get; }

    /// <summary>There is nothing left to reach.</summary>
    public abstract bool IsDone { get; }

    /// <summary>One line on how far he has come.</summary>
    public abstract string Summary { get; }

    public void Dispose() => game.Dispose();

    /// <summary>The game's first scene without its windows.</summary>
    protected abstract SceneObject Scene();

    /// <summary>He has opened the game, for the first time or again.</summary>
    protected abstract void Begin(bool isFirst);

    /// <summary>Does whatever is best now, and takes his time for it.</summary>
    protected abstract void Act();

    /// <summary>Time passes while the game is open.</summary>
    protected virtual void Wait(double seconds)
    {
        // Longer frames count as this one.
        for (var left = seconds; left > 0; left -= Time.LongestFrame)
            game.Frame(Math.Min(left, Time.LongestFrame));
        Now += seconds;
        Played += seconds;
    }

    /// <summary>Something worth doing.</summary>
    protected void Do(double seconds)
    {
        var minute = (int)(Played / 60);
        Deeds[minute] = Deeds.GetValueOrDefault(minute) + 1;
        Wait(seconds);
    }

    /// <summary>What he does now and then: true once in so many seconds.</summary>
    protected bool IsReady(string what, double pause)
    {
        if (ready.GetValueOrDefault(what) > Now)
            return false;
        ready[what] = Now + pause;
        return true;
    }

    /// <summary>He would do it again at once.</summary>
    protected void Repeat(string what) => ready.Remove(what);

    protected void Tell(string what) => News.Add((Played, Now, what));

    void Open()
    {
        Chance.Seed(Seed + (int)Now);
        Edition.Begin();
        game.Add(new SceneObject("UI") { new UIMain { PathToLoading = "", PathToBase = "", PathToCommon = "" } });
        game.Add(Scene());
        // Whoever watches ads watches all of an ad, in no time.
        Scenes.First<AdSystem>()?.Object.Destroy();
        GameComponent.OnVideoRewarded.Add(static (_, answer) => answer(true));
        while (BehaviourBase.Profile is not { IsLoaded: true })
            game.Frames(1);
        game.ForgetLines();
        isOpen = true;
        Begin(isFirst: Now == 0);
    }
}
