/*
 * Checks how the items of one QeltAnimation are timed and which values they reach. A test adds a
 * set to the view, plays its event, moves the game's clock and reads the state of the Title part
 * or of the panel. The clock steps lie inside, between or just after the items, so the sums of
 * delay and duration matter when a number is changed.
 */
using System.Numerics;
using static Fairground.Runtime.QeltAnimation;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Runtime.Tests;

public sealed class QeltAnimationTests : QeltTest
{
    QeltAnimation Add(QeltAnimation set)
    {
        View.Sets.Add(set);
        return set;
    }

    float Alpha => Title.Get<Label>()!.Tint.A;

    [Fact]
    public void One_kind_on_one_part_follows_itself_and_all_else_happens_meanwhile()
    {
        // The two scales run in a row, 1 + 0.5 + 1 = 2.5 seconds, while the fade runs beside them
        // for 2. After 1 second the scale is 2 and the alpha 0.5; at 1.4 the delay still holds the
        // scale; at 2.0 the second scale is half way, at 3.
        var set = Add(new QeltAnimation(Open)
            .Scale(2, 1, part: "Title").Scale(4, 1, part: "Title", delay: 0.5f).Fade(0, 2, part: "Title"));
        Assert.Equal(2.5f, set.TotalTime);
        Play(Open);
        Game.Seconds(1);
        Assert.Equal((2, 0.5f), (MathF.Round(Title.LocalScale.X, 1), MathF.Round(Alpha, 1)));
        Game.Seconds(0.4);
        Assert.Equal(2, Title.LocalScale.X);
        Game.Seconds(0.6);
        Assert.Equal((3, 0), (MathF.Round(Title.LocalScale.X, 1), MathF.Round(Alpha, 1)));
        Assert.True(set.IsPlaying);
    }

    [Fact]
    public void Loops_go_there_and_back_within_the_time()
    {
        // Two loops share the one second: out to 100 by 0.5 and back to 0 by 1.0. The second move
        // starts from there.
        Add(new QeltAnimation(Open).Move(new(100, 0), 1, part: "Title", loops: 2).Move(new(0, 50), 1, part: "Title"));
        Play(Open);
        Game.Seconds(0.5);
        Assert.InRange(Title.AnchoredPosition.X, 90, 100);
        Game.Seconds(0.5);
        Assert.InRange(Title.AnchoredPosition.X, 0, 10);
        Game.Seconds(1.1);
        Assert.Equal(new Vector2(0, 50), Title.AnchoredPosition);
    }

    [Fact]
    public void Views_in_a_row_begin_one_after_the_other_and_out_of_sight()
    {
        // The waiting times add up: 0.5 for the set, 0.2 for the item and 3 × 0.1 for the index
        // make 1.0 second. The start value of 0 must show at once, not after the wait.
        Add(new QeltAnimation(Open) { Delay = 0.5f }.Fade(1, 0.1f, from: 0, delay: 0.2f).SetIBDDelay(0.1f));
        View.Index = 3;
        Play(Open);
        var group = Panel.Get<CanvasGroup>()!;
        Assert.Equal(0, group.Alpha);
        Game.Seconds(0.99);
        Assert.Equal(0, group.Alpha);
        Game.Seconds(0.15);
        Assert.Equal(1, group.Alpha);
    }

    [Fact]
    public void Relative_items_go_on_from_where_they_are()
    {
        Title.AnchoredPosition = new(10, 20);
        // Three loops go there, back and there again, so they end one step on, at (15, 15). The
        // single step after it leads to (20, 10).
        var step = new Item(QeltAnimation.Type.Move, new(5, -5, 0, 0), 0) { Target = "Title", Relative = true, Loops = 3 };
        Add(new QeltAnimation(Open).Add(step).Add(step with { Loops = 1 }));
        Play(Open);
        Game.Seconds(0.2);
        Assert.Equal(new Vector2(20, 10), Title.AnchoredPosition);
    }

    [Fact]
    public void Drawn_values_lie_on_the_way_and_may_be_negative()
    {
        // With Break, a new Play of Open does not wait behind the previous one, so each round
        // draws afresh.
        View.Superposition = Superposition.Break;
        Add(new QeltAnimation(Open)
            .Add(new(QeltAnimation.Type.Spin, new(0, 0, 90, 0), 0) { Target = "Title", Random = true, RNegative = true })
            .Add(new(QeltAnimation.Type.Move, new(30, 10, 0, 0), 0) { Target = "Title", Random = true, From = new(20, 10, 0, 0) }));
        var angles = new List<float>();
        for (var i = 0; i < 40; i++)
        {
            Play(Open);
            Game.Frames(3);
            angles.Add(Title.LocalEulerAngles.Z);
            Assert.InRange(Title.AnchoredPosition.X, 20, 30);
            Assert.Equal(10, Title.AnchoredPosition.Y);
        }
        // Angles read back between 0 and 360, so a draw from -90 to 0 appears as 270 or more.
        Assert.All(angles, angle => Assert.True(angle is <= 90 or >= 270));
        // About half of the 40 draws should be negative; the wide range keeps chance from failing
        // the test.
        Assert.InRange(angles.Count(angle => angle > 180), 10, 30);
        Assert.Equal(40, angles.Distinct().Count());
    }

    [Fact]
    public void A_part_that_is_missing_is_named_and_the_others_play()
    {
        Add(new QeltAnimation(Open).Fade(0, 0.1f, part: "Icon").Tint(Color.Black, 0.1f, "Title").Resize(new(5, 7), 0.1f, "Title"));
        // Earlier log lines are dropped, because the whole log is compared below.
        Game.ForgetLines();
        Play(Open);
        Game.Seconds(0.2);
        Assert.Equal((Color.Black, new Vector2(5, 7)), (Title.Get<Label>()!.Tint, Title.SizeDelta));
        Assert.Equal(
            [
                "[QeltDebug instance is NULL] Can't find widget with name Icon",
                "[QeltDebug instance is NULL] Animation item error at Panel; Open; Line №0",
            ],
            Game.Lines.Select(line => line.Text));
    }
}
