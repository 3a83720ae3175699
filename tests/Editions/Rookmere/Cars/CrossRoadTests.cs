/*
 * Checks that a crossroad never sends a car back where it came from, even if that leaves no way
 * on.
 */
namespace Fairground.Rookmere.Tests;

public sealed class CrossRoadTests
{
    [Fact]
    public void Leads_on_but_never_back()
    {
        using var game = new TestGame();
        var (here, before, far, near) = (new CrossRoad(), new CrossRoad { Far = 0 }, new CrossRoad { Far = 3 }, new CrossRoad { Far = 1 });
        here.Connections.AddRange([before, far, near]);
        for (var i = 0; i < 20; i++)
            Assert.NotSame(before, here.GetNext(before));
        // The one before has the lowest Far, 0, but is ruled out, so 1 wins over 3.
        Assert.Same(near, here.GetFastNext(before));
        here.Connections.RemoveRange(1, 2);
        Assert.Null(here.GetNext(before));
        Assert.Null(here.GetFastNext(before));
    }
}
