namespace Fairground.Runtime.Tests;

public sealed class DevelopmentInfoTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_average_is_that_of_the_match()
    {
        var info = new DevelopmentInfo();
        game.Add(new SceneObject("info") { info });
        Assert.Equal(0, info.AvgFPS);
        game.Seconds(3.5);
        Assert.Equal(60, info.AvgFPS, 1f);
        info.StartAVG();
        for (var i = 0; i < 100; i++)
            game.Frame(1 / 30.0);
        info.EndAVG();
        game.Seconds(5);
        Assert.Equal(30, info.AvgFPS, 1f);
    }
}
