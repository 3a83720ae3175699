/*
 * Checks when ScreenshotMaker takes a picture: on F3, or on a phone when a fifth finger goes down.
 * The test game has no window, so saving fails and the logged message serves as proof of an
 * attempt.
 */
namespace Fairground.Runtime.Tests;

public sealed class ScreenshotTests
{
    [Fact]
    public void Without_a_window_there_is_no_picture()
    {
        using var game = new TestGame();
        game.Add(new SceneObject("screenshots") { new ScreenshotMaker() });
        game.Frames(1);
        game.Expect("could not be saved");
        game.Press(Key.F3);
    }

    [Fact]
    public void On_a_phone_the_fifth_finger_takes_the_picture()
    {
        using var game = new TestGame();
        Platform.Kind = PlatformKind.Android;
        game.Add(new SceneObject("services") { new DevelopmentInfo(), new ScreenshotMaker() });
        game.Expect("could not be saved");
        var taken = new List<int>();
        for (var finger = 1; finger <= 5; finger++)
            Count(() => game.Touch(finger));
        Count(() => game.Frames(5));
        // Holding five fingers or lifting one takes nothing more. Only going from four to five
        // again, after a frame with the finger up, triggers the second picture.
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
