namespace Fairground.Valdren.Tests;

public sealed class StoryTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_newcomer_wins_his_first_stage_and_sees_the_tower_begin()
    {
        game.Play(new Valdren());
        game.Seconds(2);
        Assert.Equal(Page.GameMode, CurrentPage);
        for (var attempt = 0; attempt < 5 && !Play(attempt); attempt++)
            Again();
        game.Seconds(4);
        Assert.Equal(Page.Result, CurrentPage);
        var gold = CommonRecords.Gold.Data!.Value;
        Assert.InRange(gold, 30, 90);
        Click("Result/result_continue");
        game.Seconds(6);
        Assert.Equal((Page.Base, 1), (CurrentPage, Records.Stages.Data!.CurrentStage));
        Assert.Equal((1, 0), (Records.Tower.Data!.Level, Records.Stars.Data!.Value));

        game.Restart();
        game.Play(new Valdren());
        game.Seconds(3);
        Assert.Equal((Page.Base, 1), (CurrentPage, Records.Stages.Data!.CurrentStage));
        Assert.Equal((1, gold), (Records.Tower.Data!.Level, CommonRecords.Gold.Data!.Value));
    }

    static Page CurrentPage => StaticType.UI.Instance<UIMain>()!.CurrentPage;

    bool Play(int seed)
    {
        var bot = new Bot(seed);
        var level = Scenes.First<LevelValdren>()!;
        while (!level.Battle.IsOver && level.Battle.Time < 200)
        {
            if (bot.Taps(level.Battle))
                game.Press(Key.Space);
            else
                game.Frames(1);
        }
        return level.Battle.IsWon;
    }

    // Once he may go on, then he has to begin anew.
    void Again()
    {
        game.Seconds(12);
        Click("Fail/fail_again");
        game.Seconds(1);
    }

    void Click(string path)
    {
        game.Click(path);
        game.Seconds(1);
    }
}
