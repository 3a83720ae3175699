/*
 * Runs the shared checks of old and of damaged saves on this edition.
 */
namespace Fairground.Quiblo.Tests;

public sealed class SavesTests
{
    [Fact]
    public void Old_saves_open_with_all_that_was_in_them() => OldSave.Check(static () => new Quiblo());

    [Fact]
    public void Damage_costs_nothing_but_what_was_damaged() => DamagedSave.Check(static () => new Quiblo());
}
