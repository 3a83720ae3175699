/*
 * Checks that progress survives in old saves, damaged ones, copies from the server and the
 * edition's second name. OldSave, DamagedSave and WholeCopy run the common checks on the game they
 * are given, while the longer tests start from the save "everything" or a new game and read level,
 * cars and towns themselves.
 */
namespace Fairground.Rookmere.Tests;

public sealed class SavesTests
{
    [Fact]
    public void Old_saves_open_with_all_that_was_in_them() => OldSave.Check(static () => new Rookmere());

    [Fact]
    public void Damage_costs_nothing_but_what_was_damaged() => DamagedSave.Check(static () => new Rookmere());

    [Fact]
    public void So_they_do_under_the_second_name() => OldSave.Check(static () => new Pellix());

    [Fact]
    public void Another_device_has_level_cars_and_towns_as_well_and_an_older_copy_takes_none_of_them()
    {
        using var save = new OldSave(static () => new Rookmere(), "everything");
        var copy = BehaviourBase.Profile!.GetJSONValues()
            .ToDictionary(static table => table.Key, static object? (table) => JsonHelper.FromJSON(table.Value));
        // A restart with an empty store plays the new device. The check for no experience and an
        // unowned car shows that nothing is left over which could pass for the copy's work.
        save.Game.Restart();
        Preferences.DeleteAll();
        save.Game.Play(new Rookmere());
        save.Game.Seconds(4);
        Assert.Equal((0, false), (ExpSystem.Exp, Cars.Skins.Skins[0].IsOwned));
        BehaviourBase.Profile!.Deserealize(copy);
        // Without "progress" the copy is like an older one, and loading it over the full one must
        // leave level, cars and towns as they are.
        copy.Remove("progress");
        BehaviourBase.Profile!.Deserealize(copy);
        Assert.Equal((9, 2, 65_000, 1f), (Cars.Skins.Current, Numbers.Game.CurrentTown, ExpSystem.Exp, Numbers.Game.Towns[2].Progress));
        Assert.All(Cars.Skins.Skins, static car => Assert.True(car.IsOwned));
    }

    [Fact]
    public void The_server_hears_of_a_new_level()
    {
        using var game = new TestGame();
        game.Play(new Rookmere());
        game.Seconds(3);
        Kept.Experience.Value = 5500;
        game.Seconds(12);
        // Stays empty if no answer comes, so the last check fails then too; an error fails by
        // Assert.Fail.
        var copy = "";
        BackendSdk.GetUserData(["progress"], data => copy = data["progress"], Assert.Fail);
        game.Seconds(1);
        Assert.Contains("5500", copy);
    }

    [Fact]
    public void Cars_and_towns_are_there_too_though_no_table_holds_them()
    {
        using var save = new OldSave(static () => new Rookmere(), "everything");
        Assert.All(Cars.Skins.Skins, static car => Assert.True(car.IsOwned));
        Assert.All(Numbers.Game.Towns, static town => Assert.Equal(1, town.Progress));
        Assert.Equal((9, 2, 65_000), (Cars.Skins.Current, Numbers.Game.CurrentTown, ExpSystem.Exp));
    }

    [Fact]
    public void Whoever_takes_over_a_whole_profile_neednt_tell_anybody() => Assert.Equal(1, WholeCopy.CountNewsOf(new Rookmere()));
}
