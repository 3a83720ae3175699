/*
 * Checks what the result card says and where the player goes on after a result. The constructor
 * starts the game for each test. Finish ends any level without a single slide, by setting the
 * current level and calling EndGame on the field, and Card finds the result window that the game
 * then fills.
 */
namespace Fairground.Quiblo.Tests;

public sealed class ResultTests : IDisposable
{
    readonly TestGame game = new();

    public ResultTests()
    {
        game.Play(new Quiblo());
        game.Seconds(2);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Time_is_what_was_spent_playing()
    {
        // Neither the minute before the first Enter nor the one after Escape counts. The 5 and 3
        // seconds of play make 00:08, and the slide to the right ends the level, so the last 3
        // seconds add nothing.
        game.Seconds(60);
        game.Press(Key.Enter);
        game.Seconds(5);
        game.Press(Key.Escape);
        game.Seconds(60);
        game.Press(Key.Enter);
        game.Seconds(3);
        game.Press(Key.Right);
        game.Seconds(3);
        Assert.Equal("00:08", Card.ValueTime!.Text);
    }

    [Fact]
    public void The_last_level_ends_with_thanks()
    {
        Finish(Levels.All.Count - 2);
        Assert.Equal("Everything is painted!", Card.Word!.Text);
        Finish(Levels.All.Count - 1);
        Assert.StartsWith("That was the last picture", Card.Word.Text);
        // Past the last level the card goes back to its usual words, so the thanks come once only.
        Finish(Levels.All.Count);
        Assert.Equal("Everything is painted!", Card.Word.Text);
    }

    [Fact]
    public void Who_plays_an_old_level_again_finds_his_place_in_the_list()
    {
        for (var level = 0; level < 30; level++)
            Finish(level);
        Finish(0);
        StaticType.UI.Reaction(Message.RequestPage, Page.Levels);
        game.Seconds(1);
        // Indices 0 to 29 are done, so the first open level has index 30 and the name 31, though
        // level 0 was the last one played.
        Assert.Equal("31", Assert.Single(Scenes.All<ItemLevelQuiblo>(), item => item.Here!.IsActive).Name);
        game.Click("Levels/31");
        game.Seconds(1);
        Assert.Equal("31", Records.Levels.Data!.CurrentLevelName);
    }

    [Fact]
    public void Who_has_done_all_keeps_counting_also_when_he_picks_his_next_level_from_the_list()
    {
        // Marks each level as completed by loading it from data, which spares playing them all.
        for (var level = 0; level < Levels.All.Count; level++)
            Records.Levels.Data!.Items[level].Deserealize(new() { ["referenceId"] = $"levels.{level}", ["completed"] = true });
        Records.Levels.Data!.Current = Levels.All.Count;
        StaticType.UI.Reaction(Message.RequestPage, Page.Levels);
        game.Seconds(1);
        game.Click($"Levels/{Assert.Single(Scenes.All<ItemLevelQuiblo>(), item => item.Here!.IsActive).Name}");
        game.Seconds(1);
        // The name is the index plus one, so the count must stay at Levels.All.Count and not fall
        // back to the number of the picked item.
        Assert.Equal($"{Levels.All.Count + 1}", Records.Levels.Data!.CurrentLevelName);
    }

    static WindowResultQuiblo Card => Scenes.First<WindowResultQuiblo>()!;

    /// <summary>
    /// Current is set before StartGame, so that the game starts with this level. The last wait
    /// gives the result card time to fill.
    /// </summary>
    void Finish(int level)
    {
        Records.Levels.Data!.Current = level;
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Scenes.First<GameControllerQuiblo>()!.StartGame();
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
        game.Seconds(0.5);
        Scenes.First<FieldQuiblo>()!.EndGame();
        game.Seconds(1.5);
    }
}
