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
            var solver = new MazeSolver(maze);
            Assert.True(solver.CanAlwaysBeFinished(), $"{maze.Name} has a dead end");
            Assert.True(solver.Solve() is not null, $"{maze.Name} has no way found");
        }
    }

    [Fact]
    public void Levels_grow_longer()
    {
        var moves = Levels.All.Select(maze => new MazeSolver(maze).Solve()!.Count).ToList();
        for (var i = 10; i < moves.Count; i++)
            Assert.True(moves[i] >= moves[i - 10], $"level {i + 1} takes only {moves[i]} moves: {string.Join(' ', moves)}");
    }
}
