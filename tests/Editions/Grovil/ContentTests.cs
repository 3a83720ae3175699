/*
 * Asks Content for the faults of both faces, and each list must be empty.
 */
namespace Fairground.Grovil.Tests;

public sealed class ContentTests
{
    [Fact]
    public void Nothing_is_missing() => Assert.Empty(Content.FaultsOf(new Grovil()));

    [Fact]
    public void Nor_is_anything_of_the_second_face() => Assert.Empty(Content.FaultsOf(new Dovrane.Dovrane()));
}
