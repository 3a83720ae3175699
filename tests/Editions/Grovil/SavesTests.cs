/*
 * Runs the shared checks for old saves and for damaged ones on Grovil and Dovrane alike, and
 * expects exactly one piece of news when a whole Grovil profile is taken over.
 */
namespace Fairground.Grovil.Tests;

public sealed class SavesTests
{
    [Fact]
    public void Old_saves_open_with_all_that_was_in_them() => OldSave.Check(static () => new Grovil());

    [Fact]
    public void Damage_costs_nothing_but_what_was_damaged() => DamagedSave.Check(static () => new Grovil());

    [Fact]
    public void Nor_does_it_in_the_second_face() => DamagedSave.Check(static () => new Dovrane.Dovrane());

    [Fact]
    public void So_do_those_of_the_second_face() => OldSave.Check(static () => new Dovrane.Dovrane());

    [Fact]
    public void Whoever_takes_over_a_whole_profile_neednt_tell_anybody() => Assert.Equal(1, WholeCopy.CountNewsOf(new Grovil()));
}
