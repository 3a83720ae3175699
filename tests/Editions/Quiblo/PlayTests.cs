/*
 * Plays every level in order by dragging on the screen along the moves in Solutions, which also
 * proves each of those solutions. The constructor starts the edition, opens its scene and goes to
 * the base page. Each round then opens the game page, swipes, and goes back to the base page for
 * the next level.
 */
using System.Numerics;

namespace Fairground.Quiblo.Tests;

public sealed class PlayTests : IDisposable
{
    readonly TestGame game = new();

    public PlayTests()
    {
        new Quiblo().Begin();
        game.Open("Scenes/Quiblo");
        game.Seconds(1);
        Go(Page.Base);
    }

    public void Dispose() => game.Dispose();

    static DataLevels Progress => ReferenceType.Scenes.GetDatas<DataLevels>()!;

    static UnitQuiblo Ball => Scenes.First<UnitQuiblo>()!;

    [Fact]
    public void All_levels_can_be_played_with_the_finger()
    {
        for (var number = 0; number < Levels.All.Count; number++)
        {
            Assert.Equal(number, Progress.Current);
            Go(Page.GameMode);
            foreach (var slide in Solutions.All[number])
                Swipe(slide);
            // The level counts as done once the ball rests after the last slide; the result page
            // is looked for 1.1 seconds later.
            Assert.Equal(number + 1, Progress.Current);
            game.Seconds(1.1);
            Assert.Equal(Page.Result, StaticType.UI.Instance<UIMain>()!.CurrentPage);
            Go(Page.Base);
        }
    }

    void Go(Page page)
    {
        StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(0.2);
    }

    void Swipe(Slide slide)
    {
        var way = slide switch
        {
            Slide.Up => Vector2.UnitY,
            Slide.Down => -Vector2.UnitY,
            Slide.Right => Vector2.UnitX,
            _ => -Vector2.UnitX,
        };
        // Slide.Up drags from (540, 960) to (540, 1040), as y grows upwards.
        game.Drag(new Vector2(540, 960), new Vector2(540, 960) + way * 80, frames: 1);
        while (Ball.IsSliding)
            game.Frames(1);
    }
}
