/*
 * Asks Content for the faults of the whole edition and passes only when the list is empty.
 */
namespace Fairground.Noxhall.Tests;

public sealed class ContentTests
{
    [Fact]
    public void Nothing_is_missing() => Assert.Empty(Content.FaultsOf(new Noxhall()));
}
