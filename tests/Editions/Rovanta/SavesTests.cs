namespace Fairground.Rovanta.Tests;

public sealed class SavesTests
{
    [Fact]
    public void Old_saves_open_with_all_that_was_in_them() => OldSave.Check(static () => new Rovanta());
}
