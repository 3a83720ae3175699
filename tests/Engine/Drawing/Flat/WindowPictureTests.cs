/*
 * Checks that a canvas repainted piece by piece ends up looking like one painted afresh. The first
 * test moves, recolours, reorders and hides things over eleven steps, looks at the window, makes
 * the painter forget what it holds and looks again. The second sends blank and empty words through
 * the same painting and asserts nothing: it fails only if a frame throws.
 */
using System.Numerics;
using Fairground.Harness;
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

[Trait("needs", "screen")]
public sealed class WindowPictureTests(TestWindow window) : IClassFixture<TestWindow>
{
    [Fact]
    public void What_is_painted_in_parts_looks_as_if_painted_at_once()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(480, 360);
        var (moving, button) = (Card(300, 200, Text("moves")).At(Spot.Left), Button("Play").At(Spot.Right));
        var (number, gone) = (Text("1").At(Spot.Top), Picture(Icons.Gem, 200).At(Spot.BottomRight));
        var changing = Picture(Icons.Coin, 200).At(Spot.BottomLeft);
        var ground = new SceneObject { new Plain { Top = Color.Hex(0x80C0FF), Bottom = Color.White } }.Filling();
        game.Add(new SceneObject("canvas") { new Canvas(), ground, moving, button, number, changing, gone });
        game.Frames(1);
        FlatGpu.Current.Pictures.Finish();
        for (var i = 1; i < 12; i++)
        {
            moving.Transform.LocalPosition += new Vector3(31, 7, 0);
            // The cubes run from 1 to 1331, so the label grows from one digit to four and the area
            // it covers changes too.
            number.Get<Label>()!.Text = $"{i * i * i}";
            changing.Get<Image>()!.Picture = i % 3 == 0 ? Icons.Coin : Icons.Gem;
            button.Get<Box>()!.Tint = new Color(1, 1 - i / 12f, 1);
            // Shown up to step 7 and hidden from step 8, after which the things behind it must
            // appear in its place.
            gone.Active = i < 8;
            // Alternates between 2 and 1 while the ground stays at 0, so the button lies now over
            // the moving card and now under it.
            button.SiblingIndex = i % 2 + 1;
            game.Frames(1);
            FlatGpu.Current.Pictures.Finish();
        }
        // Time for all that is still under way to settle, so that both looks show the same moment.
        game.Frames(60);
        using var inParts = TestWindow.Look(game);
        // Must stand between the two looks. Without it the second would show the same patched
        // picture, and the comparison would prove nothing.
        FlatGpu.Current.Picture.Forget();
        using var atOnce = TestWindow.Look(game);
        Assert.Equal(0, inParts.Pixels.Zip(atOnce.Pixels).Count(pair => pair.First != pair.Second));
    }

    [Fact]
    public void Words_without_a_letter_in_sight_come_and_go_like_others()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(480, 360);
        // The blank words come last in the canvas and so lie over the card, which lies over the
        // words below.
        var (below, blank) = (Text("Below the card").At(Spot.Middle), Text(" ").At(Spot.Middle));
        game.Add(new SceneObject("canvas") { new Canvas(), below, Card(300, 200).At(Spot.Middle), blank });
        game.Frames(2);
        blank.Get<Label>()!.Text = "";
        game.Frames(2);
    }
}
