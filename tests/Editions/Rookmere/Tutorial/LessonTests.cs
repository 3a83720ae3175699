/*
 * Plays the first lesson and checks that its steps follow what the player has really done. Each
 * test starts the game, lets it run, sends ToBattle as the button would and waits again before it
 * reads anything. Pickups and deaths are raised as static events instead of being played out, and
 * time then has to pass for the lesson to answer. A door's height tells its state: 0 is shut, -10
 * is open.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class LessonTests
{
    [Fact]
    public void Doors_open_one_by_one_and_a_win_ends_the_lesson()
    {
        using var game = new TestGame(1280, 720);
        game.Play(new Rookmere());
        game.Seconds(3);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        // The transforms are fetched once while both doors are shut, so the later checks follow
        // the same two doors as they sink.
        var doors = new[] { 0, 1 }.Select(number => TutorialDoorComponent.GetByNumber(number)!.Transform).ToArray();
        Assert.Equal("Run to the pistol: W A S D", game.Find("Lesson").GetBelow<Label>()!.Text);
        game.Press(Key.Escape);
        game.Seconds(0.5);
        Assert.Equal("Your first match begins again until you win it", Scenes.First<WindowExit>()!.Warning!.Text);
        game.Click("Exit/Stay");
        game.Seconds(0.5);

        // The event replaces the walk to the pistol; the 1.5 seconds after it leave the first door
        // time to go from 0 to -10.
        WeaponComponent.OnPick.Raise(GameComponent.CurrentUnit!, Weapons.Pistol, 12);
        game.Seconds(1.5);
        Assert.Equal([-10, 0], doors.Select(door => door.Position.Y));

        KillOne();
        game.Seconds(1.5);
        Assert.Equal([-10, -10], doors.Select(door => door.Position.Y));
        Assert.False(TutorialSystem.IsComplete());

        KillOne();
        game.Seconds(3);
        Assert.True(TutorialSystem.IsComplete());

        // The target is looked up anew at each call, and 1000 is far more than a unit's lives, so
        // one blow is enough.
        static void KillOne() =>
            UnitComponent.OnDamage.Raise(UnitComponent.Items.First(unit => unit.IsAi), GameComponent.CurrentUnit, 1000, null);
    }

    [Fact]
    public void His_own_death_is_no_step_ahead()
    {
        using var game = new TestGame(1280, 720);
        game.Play(new Rookmere());
        game.Seconds(3);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        WeaponComponent.OnPick.Raise(GameComponent.CurrentUnit!, Weapons.Pistol, 12);
        // Read after the pickup, so that the comparison below covers only what the player's own
        // death does.
        var step = TutorialSystem.CurrentStep();
        UnitComponent.OnDamage.Raise(GameComponent.CurrentUnit!, UnitComponent.Items.First(static unit => unit.IsAi), 1000, null);
        game.Seconds(1.5);
        Assert.Equal((step, 0), (TutorialSystem.CurrentStep(), TutorialDoorComponent.GetByNumber(1)!.Transform.Position.Y));
    }

    [Fact]
    public void Townspeople_stay_out_of_the_line_of_fire()
    {
        using var game = new TestGame(1280, 720);
        game.Play(new Rookmere());
        game.Seconds(3);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(12);
        var rivals = UnitComponent.Items.Where(static unit => unit.IsAi).ToList();
        Assert.Equal(2, rivals.Count);
        // Assert.All passes on an empty list, so without this check a town with nobody in it would
        // seem right.
        Assert.NotEmpty(NPCComponent.Items);
        Assert.All(NPCComponent.Items, person => Assert.All(rivals, rival =>
            Assert.True(Vector3.Distance(person.Transform.Position, rival.Transform.Position) > 10)));
        // Nobody who only waits for his turn is seen there either.
        var figures = Scenes.All<AnimatorSystemBase>();
        // Exactly one figure may be within 3 units: the rival's own. None at all would fail as
        // well as a second one.
        Assert.All(rivals, rival => Assert.Single(figures, figure =>
            Vector3.Distance(figure.Transform.Position, rival.Transform.Position) < 3));
    }
}
