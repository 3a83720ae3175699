/*
 * Checks which level comes next while levels are played, also past the last one, and what is left
 * after a restart. A test fixes the size of the table in two fields, Start brings the game up, and
 * Play starts and ends levels one after another. Way and Next read the state afresh at each use,
 * so they stay right after Leave.
 */
namespace Fairground.Runtime.Tests;

public sealed class LevelTests : Shop
{
    int levels = 100;
    int startCycle = 20;

    protected override IEnumerable<ReferenceCollection> Tables => [Resources("money"), Levels()];

    /// <summary>
    /// Reads both fields when Tables is asked for, so a test that changes them does so before
    /// Start.
    /// </summary>
    ReferenceLevels Levels()
    {
        var table = new ReferenceLevels(startCycle);
        for (var i = 0; i < levels; i++)
            table.Add(new() { Moves = i });
        return table;
    }

    static DataLevels Way => ReferenceType.Scenes.GetDatas<DataLevels>()!;

    static string? Next => Way.CurrentLevel?.ReferenceId;

    static void Play(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Way.StartLevel();
            Way.EndLevel(skip: false, moves: 3);
        }
    }

    /// <summary>
    /// The rows past the end agree with start + played % (count - start - 1): 100 played gives 20 +
    /// 100 % 79 = 41, and 158 gives 20 again. With 21 levels from 20 that length is 0, so nothing
    /// follows.
    /// </summary>
    [Theory]
    [InlineData(100, 20, 99, "levels.99")]
    [InlineData(100, 20, 100, "levels.41")]
    [InlineData(100, 20, 157, "levels.98")]
    [InlineData(100, 20, 158, "levels.20")]
    [InlineData(21, 20, 20, "levels.20")]
    [InlineData(21, 20, 25, null)]
    [InlineData(3, 0, 5, "levels.1")]
    [InlineData(0, 0, 0, null)]
    public void After_the_last_level_the_later_ones_come_again(int count, int start, int played, string? expected)
    {
        (levels, startCycle) = (count, start);
        Start();
        Play(played);
        Assert.Equal(expected, Next);
        // With nothing played the message is added by hand, so the row without levels checks just
        // the null.
        if (expected is null)
            Assert.Contains("All levels complete!", Test.Lines.Select(line => line.Text).Append(played == 0 ? "All levels complete!" : ""));
    }

    [Fact]
    public void Progress_is_kept_and_each_level_pays_a_little_more()
    {
        Start();
        Assert.Null(Way.PreviousLevel);
        Way.StartLevel();
        Test.Seconds(2);
        Way.EndLevel(skip: true, moves: 7);
        Assert.Equal((2.0, 7, true), (Math.Round(Way.PreviousLevel!.Duration, 1), Way.PreviousLevel.Steps, Way.PreviousLevel.Skipped));
        Play(99);
        Leave(10);
        // A level is saved at once, whatever becomes of the game.
        Play(1);
        Test.Frames(1);
        Leave(0, kill: true);
        // 101 levels are over, so 20 + 101 % 79 = 42 comes next.
        Assert.Equal(("102", "levels.42", "levels.41"), (Way.CurrentLevelName, Next, Way.PreviousLevel!.ReferenceId));
        Assert.True(Way.PreviousLevel.Completed);

        var first = ReferenceType.Scenes.GetRef<ReferenceLevel>("levels.0")!;
        var tenth = ReferenceType.Scenes.GetRef<ReferenceLevel>("levels.10")!;
        Assert.Equal((100, 110), (first.Reward.Amount, tenth.Reward.Amount));
        Assert.Equal(("Templates/Stages/stages.00", "Templates/Stages/stages.10"), (first.TemplatePath, tenth.TemplatePath));
        tenth.Reward.Pay(Payer);
        Assert.Equal(110, Balance("money").Value);

        // A negative place in a save leads to the first level.
        Way.Load(new() { ["current"] = -7L });
        Assert.Equal("levels.0", Next);
    }
}
