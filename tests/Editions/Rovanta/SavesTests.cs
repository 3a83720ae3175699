/*
 * Leaves old saves, damaged saves and the takeover of a profile to shared checks, which get this
 * edition to run.
 */
namespace Fairground.Rovanta.Tests;

public sealed class SavesTests
{
    [Fact]
    public void Old_saves_open_with_all_that_was_in_them() => OldSave.Check(static () => new Rovanta());

    [Fact]
    public void Damage_costs_nothing_but_what_was_damaged() => DamagedSave.Check(static () => new Rovanta());

    [Fact]
    public void Whoever_takes_over_a_whole_profile_neednt_tell_anybody() => Assert.Equal(1, WholeCopy.CountNewsOf(new Rovanta()));
}
