/*
 * Plays the game through its pages, swipes and keys and checks progress, moves and the field. The
 * constructor leads to the base page; from there Go changes pages, Pick chooses a level and Swipe
 * makes a whole move. Ball and Field are looked up anew at each use, because another level brings
 * another field. Many tests rely on the first level being done by one slide to the right.
 */
using System.Numerics;

namespace Fairground.Quiblo.Tests;

public sealed class PlayTests : IDisposable
{
    readonly TestGame game = new();

    public PlayTests()
    {
        game.Play(new Quiblo());
        game.Seconds(1);
        Go(Page.Base);
    }

    public void Dispose() => game.Dispose();

    static DataLevels Progress => Records.Levels.Data!;

    static long Moves => Records.Moves.Data!.Value;

    static UnitQuiblo Ball => Scenes.First<UnitQuiblo>()!;

    static FieldQuiblo Field => Scenes.First<FieldQuiblo>()!;

    /// <summary>
    /// The cell on which the ball starts is marked too, so an untouched level counts 1.
    /// </summary>
    static int Painted => Field.Cells.Count(cell => cell.Marked);

    [Fact]
    public void All_levels_can_be_played_with_the_finger()
    {
        for (var number = 0; number < Levels.All.Count; number++)
        {
            Assert.Equal(number, Progress.Current);
            Go(Page.GameMode);
            foreach (var slide in Solutions.All[number])
                Swipe(slide);
            // Progress rises as soon as the last cell is painted; the result page follows about a
            // second later.
            Assert.Equal(number + 1, Progress.Current);
            game.Seconds(1.1);
            Assert.Equal(Page.Result, StaticType.UI.Instance<UIMain>()!.CurrentPage);
            Go(Page.Base);
        }
    }

    [Fact]
    public void A_swipe_over_the_menu_s_level_begins_it_and_is_its_first_move()
    {
        // Neither the button to the levels nor the list of levels takes a swipe as a move, and
        // there the arrow key does nothing either.
        game.Drag("Main/main_levels", new Vector2(200, 0));
        Go(Page.Levels);
        Swipe(Slide.Right);
        game.Press(Key.Right);
        Assert.Equal(0, Moves);
        Go(Page.Base);
        Swipe(Slide.Right);
        // That one swipe started the level and finished it too, hence progress 1 while the result
        // has not come up yet.
        Assert.Equal((Page.GameMode, 1), (BehaviourBase.UI!.CurrentPage, Progress.Current));
    }

    [Fact]
    public void Only_a_swipe_over_the_played_level_moves_the_ball()
    {
        Go(Page.GameMode);
        // A drag that starts on a button belongs to the button.
        game.Drag("GameMode/back", new Vector2(200, 0));
        Assert.Equal(0, Moves);
        // There is a wall above the start. A slide that goes nowhere is not counted as a move.
        Swipe(Slide.Up);
        Assert.Equal(0, Moves);
        game.Press(Key.Right);
        game.Seconds(1);
        Assert.Equal((1, 1), (Moves, Progress.Current));
    }

    [Fact]
    public void Developers_can_walk_through_the_levels()
    {
        Assert.False(Scenes.First<WindowMain>()!.ButtonCheat!.Object.IsActive);
        Records.Cheat.Data!.Set(true);
        // The cheat button appears when the base page is opened again after the record was set.
        Go(Page.Levels);
        Go(Page.Base);
        game.Click("Main/Finish");
        game.Seconds(1);
        game.Click("Main/Finish");
        game.Seconds(1);
        // Each press finishes a level and stays on the base page.
        Assert.Equal((2, Page.Base), (Progress.Current, BehaviourBase.UI!.CurrentPage));
    }

    [Fact]
    public void An_arrow_shows_newcomers_the_way_until_the_ball_has_moved()
    {
        Go(Page.GameMode);
        var arrow = Scenes.First<WindowGameModeQuiblo>()!.HintArrow!;
        // Two moments 0.3 seconds apart show that the arrow is not only visible but moving to the
        // right.
        game.Seconds(0.4);
        var before = arrow.LocalPosition.X;
        game.Seconds(0.3);
        Assert.True(arrow.Object.IsActive);
        Assert.True(arrow.LocalPosition.X > before);
        Swipe(Slide.Right);
        Assert.False(arrow.Object.IsActive);
    }

    [Fact]
    public void A_keyboard_is_enough()
    {
        var hub = StaticType.UI.Instance<UIMain>()!;
        // Enter starts the level, one slide finishes it, and Enter leads from the result to the
        // base page and on into the next level.
        foreach (var (key, page) in new[]
        {
            (Key.Enter, Page.GameMode), (Key.Right, Page.Result), (Key.Enter, Page.Base), (Key.Enter, Page.GameMode),
        })
        {
            game.Press(key);
            game.Seconds(2);
            Assert.Equal(page, hub.CurrentPage);
        }
        Assert.Equal(1, Progress.Current);
    }

    [Fact]
    public void The_ball_leaps_for_joy_and_comes_down_again()
    {
        Go(Page.GameMode);
        Swipe(Slide.Right);
        // Sixty frames cover the whole leap; the last height must be exactly 0, so the ball does
        // not stay hanging above the floor.
        var heights = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            game.Frames(1);
            heights.Add(Ball.ModelRoot!.LocalPosition.Y);
        }
        Assert.InRange(heights.Max(), 1.4f, 1.7f);
        Assert.Equal(0, heights[^1]);
    }

    [Fact]
    public void A_hand_that_trembles_moves_nothing()
    {
        Go(Page.GameMode);
        // 6 pixels to the side and 2 down are too little for a swipe.
        game.Drag(new Vector2(540, 960), new Vector2(546, 958));
        Assert.Equal(0, Moves);
        // Up a little first, then to the right.
        game.Point(new Vector2(540, 960));
        game.Hold(Key.MouseLeft);
        // 3 pixels up must not settle the direction yet. At the next point the finger is 40 to the
        // right and only 5 up, so the slide goes right.
        game.Point(new Vector2(540, 963));
        game.Point(new Vector2(580, 965));
        game.Release(Key.MouseLeft);
        game.Seconds(1);
        Assert.Equal((1, 1), (Moves, Progress.Current));
    }

    [Fact]
    public void A_slide_goes_on_to_its_wall_when_the_player_leaves()
    {
        Pick(1);
        game.Press(Key.Right);
        // Escape comes while the ball is still on its way. All four cells up to the wall have to
        // be painted nevertheless.
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.Equal(4, Painted);
        Assert.DoesNotContain(Scenes.All<Particles>(), burst => burst.Name == "Victory");
    }

    [Fact]
    public void Another_level_takes_the_ball_from_its_way()
    {
        Go(Page.GameMode);
        game.Press(Key.Right);
        game.Press(Key.Escape);
        // The level changes in the middle of a slide. The old slide must not carry the ball on or
        // paint cells in the new field, so only the start is marked.
        Progress.Current = 2;
        game.Frames(5);
        Go(Page.Base);
        game.Seconds(1);
        Assert.Equal(Field.GetStart(), Field.GetNear(Ball.Transform.Position));
        Assert.Equal(1, Painted);
    }

    [Fact]
    public void A_level_ends_once_however_late_the_ad_comes_back_that_skips_it()
    {
        Go(Page.GameMode);
        Swipe(Slide.Right);
        // The level is already done, and ending it a second time must not raise the progress to 2.
        Field.EndGame();
        Assert.Equal(1, Progress.Current);
    }

    [Fact]
    public void Who_leaves_a_finished_level_at_once_is_not_called_back_to_its_result()
    {
        Go(Page.GameMode);
        Swipe(Slide.Right);
        Go(Page.Base);
        // Longer than the result page takes to come up, so a late call would be noticed.
        game.Seconds(2);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void Who_goes_on_at_once_plays_the_next_level_and_no_result_comes_between()
    {
        Go(Page.GameMode);
        Swipe(Slide.Right);
        // The new level begins before the old one's result is due; that result must be dropped and
        // not shown over the new game.
        Go(Page.Base);
        Go(Page.GameMode);
        game.Seconds(2);
        Assert.Equal((Page.GameMode, 1), (BehaviourBase.UI!.CurrentPage, Progress.Current));
    }

    [Fact]
    public void The_old_level_stays_when_the_next_one_is_missing()
    {
        var field = Field;
        Progress.Current = 1;
        Progress.CurrentLevel!.Reference!.TemplatePath = "Templates/Stages/none";
        // The error has to be announced before the base page tries to build the level.
        game.Expect("Prefab of levels.1 is NULL: Templates/Stages/none");
        Go(Page.Base);
        // The field is replaced only once the new one could be loaded, so the player never faces
        // an empty scene.
        Assert.Same(field, Field);
        Progress.CurrentLevel.Reference.TemplatePath = "Templates/Stages/stages.01";
        Go(Page.Base);
        Assert.NotSame(field, Field);
    }

    [Fact]
    public void Frames_in_which_the_ball_reaches_no_cell_allocate_nothing()
    {
        // Two levels fill the pools; the third is measured.
        foreach (var way in Solutions.All.Take(2))
        {
            Go(Page.GameMode);
            way.ForEach(Swipe);
            game.Seconds(1.5);
            Go(Page.Base);
        }
        Go(Page.GameMode);
        Swipe(Slide.Right);
        Swipe(Slide.Down);
        // Until the last note has given its source back.
        game.Seconds(2.5);
        // The slide is started by hand, since Swipe would wait until the ball lies still and leave
        // nothing to measure.
        game.Drag(new Vector2(540, 960), new Vector2(440, 960), frames: 1);
        var quiet = 0;
        while (Ball.IsSliding)
        {
            var cells = Painted;
            var allocated = Garbage.Of(() => game.Frames(1));
            // Painting a cell may allocate, so frames in which the count changed are left out.
            if (cells != Painted)
                continue;
            Assert.Equal(0, allocated);
            quiet++;
        }
        // Makes sure that enough frames were really measured; otherwise the loop could pass
        // without checking anything.
        Assert.True(quiet > 6);
        // A key that is held down must not cost memory either.
        game.Hold(Key.Left);
        Assert.Equal(0, Garbage.Of(() => game.Frames(5)));
    }

    [Fact]
    public void A_slide_over_cells_that_lead_in_a_circle_ends()
    {
        var cells = new[] { new CellQuiblo(), new CellQuiblo(), new CellQuiblo() };
        // Each cell has the next one above it and the last leads back to the first. The path takes
        // 1 and 2 and stops before it would reach its start again.
        for (var i = 0; i < cells.Length; i++)
            cells[i].NeightBours.Add(new CellNeightBour { Direction = "up", Cell = cells[(i + 1) % cells.Length] });
        Assert.Equal([cells[1], cells[2]], new FieldQuiblo().GetPath(cells[0], "up"));
    }

    /// <summary>
    /// Requests the page by message, as a button would, and gives it 0.2 seconds to open.
    /// </summary>
    void Go(Page page)
    {
        StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(0.2);
    }

    /// <summary>
    /// The level has to be set before the base page opens, because that is when its field is built.
    /// </summary>
    void Pick(int level)
    {
        Progress.Current = level;
        Go(Page.Base);
        Go(Page.GameMode);
    }

    /// <summary>
    /// Drags 80 pixels from the middle within one frame and then waits until the ball lies still,
    /// so that the next move is not made during a slide. If the ball is blocked, it returns at
    /// once.
    /// </summary>
    void Swipe(Slide slide)
    {
        var way = slide switch
        {
            Slide.Up => Vector2.UnitY,
            Slide.Down => -Vector2.UnitY,
            Slide.Right => Vector2.UnitX,
            _ => -Vector2.UnitX,
        };
        game.Drag(new Vector2(540, 960), new Vector2(540, 960) + way * 80, frames: 1);
        while (Ball.IsSliding)
            game.Frames(1);
    }
}
