/*
 * Checks how TaskSystem turns events into progress on a town's tasks. Units stand in a game beside
 * the system, the tests raise damage, death, money and the end of the game by hand, and the town's
 * CurrentProgress tells what was counted. The last test leaves the system out and adds progress to
 * a config directly.
 */
namespace Fairground.Rookmere.Tests;

public sealed class TaskTests
{
    [Fact]
    public void Only_what_the_player_does_to_others_counts()
    {
        using var game = new TestGame();
        Numbers.Game.CurrentTown = 1;
        game.Add(new SceneObject("Tasks") { new TaskSystem { GameConfig = Numbers.Game } });
        var me = new UnitComponent { Lives = 100 };
        var rival = new UnitComponent { IsAi = true, Lives = 100 };
        var cop = new UnitComponent { IsAi = true, IsCop = true, Lives = 100 };
        foreach (var unit in new[] { me, rival, cop })
            game.Add(new SceneObject("Unit") { unit });
        // The dead comes first, the killer second: the first two pairs count for the player, while
        // the rival's kill and the player's own death at his own hand do not.
        foreach (var (dead, killer) in new[] { (rival, me), (cop, me), (cop, rival), (me, me) })
        {
            UnitComponent.OnDamage.Raise(dead, killer, 12.7f, null);
            UnitComponent.OnDeath.Raise(dead, killer, null);
        }
        GameComponent.OnMoneyAdd.Raise(9999);
        GameComponent.OnGameEnd.Raise();

        var town = Numbers.Game.Town!;
        // Keyed by Type, so two tasks of one Type in this town would make ToDictionary throw.
        var done = town.Tasks.Select((task, i) => (task.Type, town.CurrentProgress(i))).ToDictionary();
        Assert.Equal(1, done[TaskType.KillPlayers]);
        Assert.Equal(1, done[TaskType.KillCops]);
        // Each hit of 12.7 counts as 12, so two make 24, not the 25 of their sum.
        Assert.Equal(24, done[TaskType.DealDamage]);
        // The 9999 earned are cut to the task's goal.
        Assert.Equal(2500, done[TaskType.EarnCash]);
        Assert.Equal(1, done[TaskType.Top3]);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(2, 1)]
    public void Nobody_comes_among_the_first_three_by_waiting_for_others_to_fall(int rivalsAtHisFall, int counted)
    {
        using var game = new TestGame();
        game.Add(new SceneObject("Tasks") { new TaskSystem { GameConfig = Numbers.Game } });
        var me = new UnitComponent();
        game.Add(new SceneObject("Me") { me });
        var rivals = Enumerable.Range(0, rivalsAtHisFall).Select(static _ => new UnitComponent { IsAi = true, Lives = 100 }).ToArray();
        foreach (var rival in rivals)
            game.Add(new SceneObject("Rival") { rival });
        // With 3 rivals alive he is fourth, with 2 he is third. Another falls afterwards, which
        // must not lift him.
        UnitComponent.OnDeath.Raise(me, rivals[0], null);
        rivals[0].Lives = 0;
        GameComponent.OnGameEnd.Raise();
        Assert.Equal(counted, Numbers.Game.Town!.CurrentProgress(Array.FindIndex(Numbers.Game.Town.Tasks, IsPlace)));

        static bool IsPlace(TownTask task) => task.Type == TaskType.Top3;
    }

    [Fact]
    public void A_town_is_done_as_far_as_its_tasks_are_on_average()
    {
        using var game = new TestGame();
        var town = new TownConfig { Number = 1, TownName = "", Tasks = [new(TaskType.KillCops, 4), new(TaskType.EarnCash, 2000)] };
        town.AddProgress(0, 1);
        town.AddProgress(1, 9999);
        // 1 of 4 is 0.25, 9999 of 2000 is held at 1, and their mean is 0.625.
        Assert.Equal(0.625f, town.Progress);
    }
}
