/*
 * Checks the levels as mazes, without running the game: none may have a dead end, and their
 * solutions must grow longer.
 */
namespace Fairground.Quiblo.Tests;

public sealed class LevelsTests
{
    [Fact]
    public void Every_level_can_be_finished_from_wherever_the_ball_has_gone()
    {
        var levels = Levels.All;
        Assert.True(levels.Count >= 60, $"only {levels.Count} levels");
        foreach (var maze in levels)
        {
            Assert.True(new MazeSolver(maze).CanAlwaysBeFinished(), $"{maze.Name} has a dead end");
        }
    }

    [Fact]
    public void Levels_grow_longer()
    {
        var moves = Solutions.All.Select(way => way.Count).ToList();
        // Each level is compared with the one ten before it, level 11 with level 1 and so on, so a
        // short one in between is allowed.
        for (var i = 10; i < moves.Count; i++)
            Assert.True(moves[i] >= moves[i - 10], $"level {i + 1} takes only {moves[i]} moves: {string.Join(' ', moves)}");
    }
}
