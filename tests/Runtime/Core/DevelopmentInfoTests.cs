/*
 * Checks the average frame rate and the overlay of DevelopmentInfo by running frames of known
 * length.
 */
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
        // A hundred frames of 1/30 second give 30; the five seconds after EndAVG must not pull
        // that up.
        for (var i = 0; i < 100; i++)
            game.Frame(1 / 30.0);
        info.EndAVG();
        game.Seconds(5);
        Assert.Equal(30, info.AvgFPS, 1f);
    }

    [Fact]
    public void Function_keys_switch_the_lines_of_the_overlay()
    {
        var info = game.Add(Resources.Load<SceneObject>("SystemInstantiator/DevelopmentInfo")!.Copy()).Get<DevelopmentInfo>()!;
        info.Overlay!.Object.Parent!.Active = true;
        // The calls run from left to right and build on each other: F8 takes a line away, F9
        // another, and F8 again brings its own back.
        Assert.Equal((5, 4, 3, 4), (Lines(Key.F1), Lines(Key.F8), Lines(Key.F9), Lines(Key.F8)));

        int Lines(Key key)
        {
            game.Press(key);
            game.Frames(20);
            return info.Overlay.Text.Split('\n').Length;
        }
    }
}
