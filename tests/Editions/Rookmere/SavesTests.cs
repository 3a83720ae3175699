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
    public void Cars_and_towns_are_there_too_though_no_table_holds_them()
    {
        using var save = new OldSave(static () => new Rookmere(), "everything");
        Assert.All(Cars.Skins.Skins, static car => Assert.True(car.IsOwned));
        Assert.All(Numbers.Game.Towns, static town => Assert.Equal(1, town.Progress));
        Assert.Equal((9, 2, 65_000), (Cars.Skins.Current, Numbers.Game.CurrentTown, ExpSystem.Exp));
    }
}
