namespace Fairground.Grovil.Tests;

public sealed class ContentTests
{
    [Fact]
    public void Nothing_is_missing() => Assert.DoesNotContain(Content.FaultsOf(new Grovil()), IsFault);

    // Of the other face of this project it sees the names alone.
    static bool IsFault(string fault) => !fault.EndsWith("nothing was made");
}
