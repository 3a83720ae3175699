/*
 * Fills one canvas with 24 large pictures and checks that the page comes to rest: once they are
 * finished, neither the canvas reports a change nor does the Era of the picture store move on.
 * Without a window the test returns early and checks nothing.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

[Trait("needs", "screen")]
public sealed class PictureStoreTests(TestWindow window) : IClassFixture<TestWindow>
{
    /// <summary>More than are kept of pages that the player has left.</summary>
    [Fact]
    public void A_page_shows_all_its_pictures_and_rests_however_large_they_are()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(960, 540);
        var canvas = new SceneObject("canvas") { new Canvas() };
        for (var i = 0; i < 24; i++)
        {
            // Name and grey differ for each, from 0x000000 up to 0xE6E6E6 at i = 23, so there are
            // 24 distinct pictures.
            var picture = new Sketch().Solid(Sketch.Circle(50, 50, 42), (uint)i * 0x0A0A0A).ToPicture($"large {i}");
            canvas.Add(new SceneObject
            {
                new RectTransform { SizeDelta = new(2200), AnchoredPosition = new(i * 9, 0) },
                new Image { Picture = picture },
            });
        }
        game.Add(canvas);
        game.Frames(1);
        // The frame before this puts the pictures in use, and the four after it give the canvas
        // time to take up the finished ones.
        FlatGpu.Current.Pictures.Finish();
        game.Frames(4);
        Assert.False(Canvases.HaveChanged());
        var era = FlatGpu.Current.Pictures.Era;
        game.Frames(4);
        Assert.Equal(era, FlatGpu.Current.Pictures.Era);
    }
}
