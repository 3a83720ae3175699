/*
 * Opens a match in the city, lets it run for 300 frames and then times further frames through
 * WholeGame. Both entry points share Open and differ only in how many bots it adds. PlayFrame
 * refills the lives of the units before each frame, so that damage doesn't add up from one frame
 * to the next.
 */
using Fairground.Rookmere;
using GameComponent = Fairground.Rookmere.GameComponent;

namespace Fairground.Bench;

/// <summary>A match in the city in which nobody dies: rivals, townspeople, traffic, gangs and the police, without drawing.</summary>
static class BusyTown
{
    const int MorePeople = 500;

    public static double Measure(int rounds) => Measure(rounds, more: 0);

    public static double MeasureCrowd(int rounds) => Measure(rounds, MorePeople);

    static double Measure(int rounds, int more)
    {
        Open(more);
        // A round is a whole game frame, so 5000 rounds become 250, which WholeGame.Time plays in
        // three runs.
        return WholeGame.Time(rounds / 20, PlayFrame);
    }

    static void Open(int more)
    {
        Game.Reset();
        Chance.Seed(7);
        Preferences.Set("TutorialStep", 6);
        WholeGame.Open(new Rookmere.Rookmere(), frames: 180);
        StaticType.UI.Reaction(Message.ToBattle);
        WholeGame.Play(180);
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
        WholeGame.PlayFrame();
    }
}
