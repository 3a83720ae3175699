/*
 * Asks for a screenshot into a folder that does not exist yet and checks that the file is written
 * by the next frame, not by the request itself.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ScreenshotTests(TestWindow window) : IClassFixture<TestWindow>
{
    [Fact]
    [Trait("needs", "screen")]
    public void What_a_frame_shows_is_kept_as_a_picture()
    {
        if (!window.IsThere)
            return;
        var folder = Directory.CreateTempSubdirectory();
        var file = Path.Combine(folder.FullName, "pictures", "first.png");
        using var game = window.Begin(640, 480);
        Display.SaveScreenshot(file);
        Assert.False(File.Exists(file));
        game.Frames(1);
        // A PNG file starts with the byte 0x89, and these letters follow it.
        Assert.Equal("PNG"u8, File.ReadAllBytes(file).AsSpan(1, 3));
        folder.Delete(recursive: true);
    }
}
