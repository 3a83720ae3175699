/*
 * Fails with the list of faults that Content finds in Tarnvey.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class ContentTests
{
    [Fact]
    public void Nothing_is_missing() => Assert.Empty(Content.FaultsOf(new Tarnvey()));
}
