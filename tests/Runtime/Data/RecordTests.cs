/*
 * Checks that a name kept in a static field leads to the data of whichever game is running. The
 * fields outlive the games, so each test asks the same field at different moments: before the
 * profile has loaded, after it, and in a later run.
 */
namespace Fairground.Runtime.Tests;

public sealed class RecordTests : IDisposable
{
    static readonly Record<DataResource> gold = new(ReferenceType.Resources, "resources.gold");
    /// <summary>
    /// Misspelt on purpose; no design table has this name.
    /// </summary>
    static readonly Record<DataResource> glod = new(ReferenceType.Resources, "resources.glod");

    readonly SavedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_name_leads_to_what_the_player_has_in_this_run()
    {
        game.Begin();
        Assert.Null(gold.Data);
        game.Test.Seconds(1);
        gold.Data!.Increment(1);
        ReferenceGetter getter = gold;
        Assert.Same(gold.Data, getter.Data);
        game.Restart();
        Assert.Equal(101, gold.Data!.Value);
    }

    [Fact]
    public void A_wrong_name_says_so_once()
    {
        game.Begin();
        // Before the profile is there, even a wrong name gives null without a complaint.
        Assert.Null(glod.Data);
        game.Test.Seconds(1);
        game.Test.Expect("'resources.glod'");
        Assert.Null(glod.Data);
        // A requirement on a name that leads nowhere counts as met, and this further lookup adds
        // no second error.
        Assert.True(new RequirementTimeResource(glod, seconds: 600).Check(game.Profile));
        Assert.Single(game.Test.Lines, line => line.Level == LogLevel.Error);
    }

    static readonly ReferenceGetter kept = new(ReferenceType.Resources, "resources.gold");

    [Fact]
    public void A_name_in_a_static_field_answers_from_the_present_game()
    {
        // The second round would read 1 if the field had held on to the first game's record.
        for (var run = 1; run <= 2; run++)
        {
            using var other = new SavedGame();
            other.Start();
            SavedGame.Balance("resources.gold").Set(run);
            Assert.Equal(run, kept.GetData<DataResource>()!.Value);
        }
    }
}
