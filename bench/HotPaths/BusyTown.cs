using Fairground.Rookmere;
using GameComponent = Fairground.Rookmere.GameComponent;

namespace Fairground.Bench;

/// <summary>A match in the city in which nobody dies: rivals, townspeople, traffic, gangs and the police, without drawing.</summary>
static class BusyTown
{
    const int MorePeople = 500;

    static DateTime now;

    public static double Measure(int rounds) => Measure(rounds, more: 0);

    public static double MeasureCrowd(int rounds) => Measure(rounds, MorePeople);

    static double Measure(int rounds, int more)
    {
        Open(more);
        return Enumerable.Range(0, 3).Min(_ => Rounds.Time(Math.Max(1, rounds / 20), PlayFrame));
    }

    static void Open(int more)
    {
        Game.Reset();
        Log.Handler = static _ => { };
        Chance.Seed(7);
        now = new DateTime(2029, 1, 1, 8, 0, 0, DateTimeKind.Utc);
        Preferences.Set("TutorialStep", 6);
        var edition = new Rookmere.Rookmere();
        edition.Begin();
        Scenes.Load(edition.FirstScene);
        for (var i = 0; i < 180; i++)
            Advance();
        StaticType.UI.Reaction(Message.ToBattle);
        for (var i = 0; i < 180; i++)
            Advance();
        if (GameComponent.CurrentUnit is not { } mine)
            throw new InvalidOperationException("No match has begun: this measures the menu.");
        if (more > 0)
            Scenes.First<AIDispatcherSingle>()!.SpawnBots(mine.Transform.Position, more);
        for (var i = 0; i < 300; i++)
            PlayFrame();
    }

    static void PlayFrame()
    {
        foreach (var unit in UnitComponent.Items)
            unit.Lives = unit.MaxLives;
        Advance();
    }

    static void Advance()
    {
        now = now.AddSeconds(1 / 60.0);
        Game.Frame(1 / 60.0, now);
    }
}
