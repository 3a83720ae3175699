/*
 * Checks what a player's profile keeps from one run to the next, and when it is written. Most of
 * the work is in pairs of runs: a SavedGame is started, balances are changed, and Restart closes
 * or kills it before the new run is asked for its gold. Closing writes what is pending, while a
 * kill leaves only what was on disk, which shows whether an earlier write took place. Where a test
 * alters a stored file, it does so after Test.Restart has ended the run and before game.Restart
 * loads the next.
 */
namespace Fairground.Runtime.Tests;

public sealed class ProfileTests : IDisposable
{
    readonly SavedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_gets_everything_while_the_bar_runs()
    {
        game.Start();
        // The bar's values in the order they were sent, with both ends told twice; "loaded" has to
        // come after all of them.
        Assert.Equal(["0", "0", "0.1", "0.2", "0.3", "0.4", "0.5", "0.6", "0.7", "0.8", "0.9", "1", "1", "loaded"], game.Heard);
        Assert.Equal(100, game.Gold);
        // Ids are dealt out in the order of the design table: gold 0, gems 1, registrationDate 2.
        Assert.Equal(["0", "1", "2"], game.Profile.Resources.Items.Select(record => record.Id));
        Assert.StartsWith("Player_", ReferenceType.Strings.GetData<DataString>("strings.login")!.Value);
        Assert.InRange(game.Profile.LifeTime, 0.5, 1);
        Assert.True(BehaviourBase.Files!.Exists(ReferenceType.Longs));
    }

    /// <summary>
    /// Closing keeps the 7 earned, 100 + 7 = 107. A kill right away loses them, and a kill after
    /// 10.1 seconds doesn't, because the regular write has passed.
    /// </summary>
    [Theory]
    [InlineData(false, 0.0, 107)]
    [InlineData(true, 0.0, 100)]
    [InlineData(true, 10.1, 107)]
    public void Play_lasts_when_the_game_is_closed_and_is_written_every_ten_seconds(bool kill, double seconds, double gold)
    {
        game.Start();
        SavedGame.Balance("resources.gold").Increment(7);
        game.Test.Seconds(seconds);
        game.Restart(kill);
        Assert.Equal(gold, game.Gold);
    }

    [Fact]
    public void A_match_that_forbids_saving_holds_back_everything_but_purchases_until_the_end()
    {
        game.Start();
        SavedGame.Balance("resources.gold").Increment(-10);
        // What was spent before this line still has to reach the disk, 100 - 10 = 90, while the 7
        // earned after it must not.
        game.Profile.AllowSave = false;
        SavedGame.Balance("resources.gold").Increment(7);
        game.Test.Seconds(20);
        // Twenty seconds and a loss of focus would both be occasions to write, and the match has
        // to hold back at each.
        game.Test.Focus(false);
        game.Restart(kill: true);
        Assert.Equal(90, game.Gold);

        game.Profile.AllowSave = false;
        SavedGame.Balance("resources.gold").Increment(7);
        game.Profile.Purchases.Items[0].Send();
        // Whatever a purchase still changes after it was told belongs to it.
        SavedGame.Balance("resources.gold").Increment(1);
        // One frame is enough for the purchase to be written, together with the 7 held back and
        // the 1 that followed: 90 + 7 + 1 = 98.
        game.Test.Frames(1);
        game.Restart(kill: true);
        Assert.Equal(98, game.Gold);

        game.Profile.AllowSave = false;
        SavedGame.Balance("resources.gold").Increment(7);
        // An orderly end writes even though saving is still forbidden: 98 + 7 = 105.
        game.Restart();
        Assert.Equal(105, game.Gold);
    }

    [Fact]
    public void What_is_paid_when_the_game_goes_to_rest_is_written_before_it_rests_also_in_a_match()
    {
        game.Start();
        game.Profile.AllowSave = false;
        // The gold is paid inside the pause event itself, so the write has to come after this
        // handler. The kill rules out that closing the game has written it.
        Game.PauseChanged.Add(static _ => SavedGame.Balance("resources.gold").Increment(7));
        game.Test.Pause(true);
        game.Restart(kill: true);
        Assert.Equal(107, game.Gold);
    }

    [Fact]
    public void Things_come_and_go_between_versions_and_no_balance_moves()
    {
        game.Start();
        SavedGame.Balance("resources.gems").Set(5);
        SavedGame.Balance("resources.gold").Set(7);
        // Gold is gone from this design and seeds are new. The player's 7 gold must outlast the
        // runs that don't know it.
        game.Design(new ReferenceResources { ["resources.gems"] = new(), ["resources.seeds"] = new() { DefaultValue = 1 } });
        game.Restart();
        game.Design(new ReferenceResources
        {
            ["resources.keys"] = new() { DefaultValue = 2 },
            ["resources.gems"] = new(),
            ["resources.seeds"] = new(),
        });
        game.Restart();
        // The second restart reads what the first has written under the new design.
        game.Restart();
        // The records keep the order in which the player got them, although keys now lead the
        // table. Seeds stay at 1 although their default was dropped.
        Assert.Equal([("resources.gems", 5.0), ("resources.seeds", 1), ("resources.keys", 2)],
            game.Profile.Resources.Items.Select(record => (record.ReferenceId, record.AmountValue)));
        Assert.Equal(3, game.Profile.Resources.DictionaryId.Count);
        game.Design(new ReferenceResources { ["resources.gold"] = new() { DefaultValue = 100 }, ["resources.gems"] = new() });
        game.Restart();
        // Gold is back with the old 7 and not with its default of 100.
        Assert.Equal((7, 5), (game.Gold, SavedGame.Balance("resources.gems").Value));
    }

    [Fact]
    public void What_a_newer_version_has_written_beside_is_carried_along()
    {
        game.Start();
        game.Test.Restart();
        const string Path = "resources.json";
        var text = PlayerFiles.Read(Path)!;
        // Puts an unknown list of two into each record, ahead of its refId, and an unknown number
        // directly behind the file's opening brace.
        PlayerFiles.Write(Path, text.Replace("\"refId\"", "\"wings\": [1, {}],\n\"refId\"").Insert(1, "\"sky\": 3.0,"));
        for (var i = 0; i < 3; i++)
        {
            game.Restart();
            // A change in each run makes sure that the file is really written again: 100 + 3 =
            // 103.
            SavedGame.Balance("resources.gold").Increment(1);
        }
        game.Restart();
        Assert.Equal(103, game.Gold);
        var table = PlayerFiles.Read(Path, JsonHelper.FromJSON)!;
        Assert.Equal(3.0, table["sky"]);
        Assert.All(
            (List<object?>)table["items"]!,
            record => Assert.Equal(2, ((Dictionary<string, object?>)record!).Extract<List<object?>>("wings")?.Count));
    }

    [Fact]
    public void A_start_without_design_tables_destroys_nothing()
    {
        game.Start();
        SavedGame.Balance("resources.gold").Increment(7);
        game.Test.Restart();
        game.Test.Expect("Reference collection 'Resources' was not found!");
        game.Test.Expect("Reference collection 'Longs' was not found!");
        var all = new ReferencesContainerBase();
        // Built by hand, because SavedGame would bring its design tables along; this container
        // stays empty.
        game.Test.Add(new SceneObject("data") { new Files(), all, new ProfileBase() });
        // Long enough for the ten-second write, which must not replace the stored records with
        // nothing.
        game.Test.Seconds(20);
        Assert.Empty(BehaviourBase.Profile!.GetJSONValues());
        game.Restart();
        Assert.Equal(107, game.Gold);
    }

    [Fact]
    public void A_copy_that_was_made_in_another_order_finds_its_records()
    {
        game.Start();
        SavedGame.Balance("resources.gold").Set(7);
        var gold = SavedGame.Balance("resources.gold");
        // Ids are swapped against the running profile, where gold is 0 and gems are 1. Records
        // have to be matched by refId; by id, gold would become 3.
        var copy = JsonHelper.FromJSON("""
            {"resources": {"items": [
                {"id": "0", "refId": "resources.gems", "type": 1, "value": 3.0, "prevValue": 0.0},
                {"id": "1", "refId": "resources.gold", "type": 1, "value": 50.0, "prevValue": 0.0}]}}
            """);
        game.Profile.Deserealize(copy);
        Assert.Equal((50, 3), (game.Gold, SavedGame.Balance("resources.gems").Value));
        // The record is changed in place, so whoever holds it sees the new value. It also keeps
        // its own id, and the registration date, which the copy lacks, stays.
        Assert.Same(gold, SavedGame.Balance("resources.gold"));
        Assert.Equal("0", gold.Id);
        Assert.Equal(3, game.Profile.Resources.Items.Count);
    }

    [Fact]
    public void The_player_has_each_thing_once()
    {
        game.Start();
        SavedGame.Balance("resources.gems").Set(25);
        var copy = JsonHelper.FromJSON("""
            {"resources": {"items": [{"id": "0", "refId": "resources.gems", "type": 1, "value": 10.0, "prevValue": 0.0}]}}
            """);

        // A copy is taken over by a version of the game that has no gems.
        game.Design(new ReferenceResources { ["resources.gold"] = new(), ["resources.registrationDate"] = new() });
        game.Restart();
        // The stored 25 gems have no table in this run, yet the copy's 10 must replace them and
        // not come to stand beside them.
        game.Profile.Deserealize(copy);
        game.Design(new ReferenceResources { ["resources.gold"] = new(), ["resources.gems"] = new() });
        game.Restart();
        Assert.Equal(10, Assert.Single(game.Profile.Resources.Items, record => record.ReferenceId == "resources.gems").AmountValue);

        // Former versions have written two then.
        game.Test.Restart();
        var stored = PlayerFiles.Read("resources.json", JsonHelper.FromJSON)!;
        ((List<object?>)stored["items"]!).Add(JsonHelper.FromJSON("""
            {"id": "7", "refId": "resources.gems", "type": 1, "value": 15.0, "prevValue": 10.0}
            """));
        // The file now has gems twice, 10 and then 15. Loading makes one record of them, with the
        // later value.
        PlayerFiles.Write("resources.json", JsonHelper.ToJSON(stored));
        game.Restart();
        Assert.Equal(15, Assert.Single(game.Profile.Resources.Items, record => record.ReferenceId == "resources.gems").AmountValue);
        game.Profile.Deserealize(copy);
        Assert.Equal(10, SavedGame.Balance("resources.gems").Value);
    }

    [Fact]
    public void A_cleared_profile_begins_anew_and_no_copy_of_it_comes_back()
    {
        game.Start();
        SavedGame.Balance("resources.gold").Set(7);
        // Past the ten-second write, so a file with 7 gold exists that could come back.
        game.Test.Seconds(11);
        game.Files.Clear();
        // The kill keeps closing from writing the profile that is still in memory.
        game.Restart(kill: true);
        Assert.Equal(100, game.Gold);
    }

    [Fact]
    public void The_older_single_file_is_taken_over_once()
    {
        // Begin and not Start, because the old file has to be in place before the profile loads
        // during the next second.
        game.Begin();
        BehaviourBase.Files!.PutIntoFile(FileType.Profile, JsonHelper.FromJSON("""
            {"resources": {"items": [{"id": "0", "refId": "resources.gold", "type": 1, "value": 50.0, "prevValue": 0.0}]}}
            """));
        game.Test.Seconds(1);
        Assert.Equal(["0", "loaded"], game.Heard);
        Assert.Equal(50, game.Gold);
        Assert.InRange(game.Profile.LifeTime, 0.5, 1);
        SavedGame.Balance("resources.gold").Increment(7);
        game.Restart();
        // 50 + 7 = 57. Had the old file been taken over again, the gold would be 50.
        Assert.Equal(57, game.Gold);
    }
}
