namespace Fairground.Runtime.Tests;

public sealed class ScreenshotTests
{
    [Fact]
    [Trait("needs", "screen")]
    public void A_key_keeps_a_picture_of_the_game()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is null or "")
            return;
        var folder = Directory.CreateTempSubdirectory();
        Environment.SetEnvironmentVariable("FAIRGROUND_DATA", folder.FullName);
        using (var game = new TestGame())
        {
            Platform.Connect("pictures");
            using var window = Engine.Window.Open("pictures", isWide: true);
            game.Add(new SceneObject("screenshots") { new ScreenshotMaker() });
            game.Frames(1);
            game.Press(Key.F3);
            var saved = game.Lines.Single(line => line.Text.StartsWith("Screenshot saved: ")).Text.Split(": ")[1];
            Assert.StartsWith(Path.Combine(folder.FullName, "pictures", "Screenshots", "Screen_18"), saved);
            Assert.Equal("PNG"u8, File.ReadAllBytes(saved).AsSpan(1, 3));
        }
        Environment.SetEnvironmentVariable("FAIRGROUND_DATA", null);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Without_a_window_there_is_no_picture()
    {
        using var game = new TestGame();
        game.Add(new SceneObject("screenshots") { new ScreenshotMaker() });
        game.Frames(1);
        game.Press(Key.F3);
        Assert.Equal(LogLevel.Error, game.Lines[^1].Level);
    }

    [Fact]
    public void On_a_phone_the_fifth_finger_takes_the_picture()
    {
        using var game = new TestGame();
        Platform.Kind = PlatformKind.Android;
        game.Add(new SceneObject("services") { new DevelopmentInfo(), new ScreenshotMaker() });
        var taken = new List<int>();
        for (var finger = 1; finger <= 5; finger++)
            Count(() => game.Touch(finger));
        Count(() => game.Frames(5));
        Count(() => game.Touch(3, isDown: false));
        game.Frames(1);
        Count(() => game.Touch(3));
        Assert.Equal([0, 0, 0, 0, 1, 1, 1, 2], taken);

        void Count(Action act)
        {
            act();
            taken.Add(game.Lines.Count(line => line.Text.StartsWith("The screenshot")));
        }
    }
}
