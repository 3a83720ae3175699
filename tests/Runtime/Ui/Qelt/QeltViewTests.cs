/*
 * Checks how a QeltView arranges several animations: in a queue, side by side, in cycles, and
 * after being killed or completed. The tests fill View.Sets, play events and compare Ended with
 * the order in which animations should finish. Ended forgets what it has returned, so each reading
 * covers the time since the last one. The last tests look at memory, copies and child views.
 */
using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Runtime.Tests;

public sealed class QeltViewTests : QeltTest
{
    /// <summary>
    /// Doubles the scale within one second, so a scale of 1.5 means half way and the second counts
    /// below can be added up.
    /// </summary>
    static QeltAnimation Second(UIAnimationEvent e) => new QeltAnimation(e).Scale(2, 1);

    [Fact]
    public void A_stack_does_one_thing_after_the_other_and_nothing_twice()
    {
        View.Sets.AddRange([Second(Open), Second(Select)]);
        // Click and Close have no set, so they end as soon as their turn comes, yet Click still
        // waits for Open. The second Click is dropped, as one is already waiting.
        Play(Open, Click, Select, Click, Close);
        Game.Seconds(0.9);
        Assert.Equal("", Ended);
        Game.Seconds(0.2);
        Assert.Equal("Open, Click", Ended);
        Assert.True(View.GetSet(Select)!.IsPlaying);
        Game.Seconds(1.1);
        Assert.Equal("Select, Close", Ended);
        Assert.False(View.IsAnimating);
    }

    [Fact]
    public void What_a_listener_plays_waits_behind_what_was_asked_for_earlier()
    {
        View.Sets.AddRange([Second(Open), Second(Select), Second(Custom1)]);
        View.OnAnimationCompleted.Add((view, e) =>
        {
            // Custom1 is asked for when Open ends, but Select was queued before that and goes
            // first.
            if (e == Open)
                view.PlayAnimation(Custom1);
        });
        Play(Open, Select);
        Game.Seconds(1.1);
        Assert.Equal((true, false), (View.GetSet(Select)!.IsPlaying, View.GetSet(Custom1)!.IsPlaying));
        Game.Seconds(2.2);
        Assert.Equal("Open, Select, Custom1", Ended);
    }

    [Theory]
    [InlineData(Superposition.Merge, "Open, Select")]
    [InlineData(Superposition.Break, "Select")]
    public void Other_views_begin_at_once(Superposition superposition, string ended)
    {
        View.Superposition = superposition;
        View.Sets.AddRange([Second(Open), new QeltAnimation(Select).Fade(0, 1, part: "Title")]);
        Play(Open);
        Game.Seconds(0.5);
        // Open is half way, at scale 1.5. Merge lets it run on to 2 and report its end; Break
        // leaves the scale where it is and Open is not reported.
        Play(Select);
        Game.Seconds(0.7);
        Assert.Equal(superposition == Superposition.Merge ? 2 : 1.5f, View.Rect.LocalScale.X, 0.05f);
        Game.Seconds(0.5);
        Assert.Equal(ended, Ended);
        Assert.False(View.IsAnimating);
    }

    [Fact]
    public void What_is_played_again_begins_anew_and_ends_once()
    {
        View.Superposition = Superposition.Merge;
        View.Sets.Add(Second(Open));
        Play(Open);
        Game.Seconds(0.7);
        // The run starts over, so it ends at 0.7 + 1 = 1.7 seconds. At 1.4 the first run would be
        // long over, yet nothing may have been reported.
        Play(Open);
        Game.Seconds(0.7);
        Assert.Equal("", Ended);
        Game.Seconds(1);
        Assert.Equal("Open", Ended);
        Assert.False(View.IsAnimating);
    }

    [Fact]
    public void A_cycle_goes_on_beside_the_others_until_it_is_stopped()
    {
        View.Sets.AddRange([new QeltAnimation(Open) { Cyclic = true }.Turn(10, 0.4f, part: "Title", loops: 2), Second(Click)]);
        // A round takes 0.4 seconds. Click begins after the first one and ends at 1.4, which puts
        // it between the rounds that end at 1.2 and 1.6.
        Play(Open, Click);
        Game.Seconds(1.8);
        Assert.Equal("Open, Open, Open, Click, Open", Ended);
        // The round in progress is played to its end at 2.0 and reported. Its two loops bring the
        // part back to an angle of 0.
        View.StopCyclicAnimations();
        Game.Seconds(1);
        Assert.Equal("Open", Ended);
        Assert.Equal(0, Title.LocalEulerAngles.Z, 0.01f);
    }

    /// <summary>
    /// A cycle with nothing to animate takes no time and would repeat without end, so it must
    /// finish once, within Play itself, and let Close follow.
    /// </summary>
    [Theory]
    [InlineData(false, "Title")]
    [InlineData(true, "Nowhere")]
    public void A_cycle_without_anything_to_show_ends(bool enabled, string part)
    {
        View.Sets.Add(new QeltAnimation(Open) { Cyclic = true, Enabled = enabled }.Fade(0, 1, part: part));
        Play(Open, Close);
        Assert.Equal("Open, Close", Ended);
    }

    [Fact]
    public void After_a_kill_the_next_one_plays()
    {
        View.Sets.AddRange([Second(Open), new QeltAnimation(Custom1) { Cyclic = true }.Scale(1, 0.1f), Second(Close)]);
        Play(Open, Custom1);
        Game.Seconds(0.5);
        // Stops Open at scale 1.5 without reporting it. Custom1 keeps its place in the queue but
        // does not start by itself.
        View.KillAnimations();
        Game.Seconds(1);
        Assert.Equal((1.5f, "", false), (MathF.Round(View.Rect.LocalScale.X, 1), Ended, View.IsAnimating));
        // This sets the queue going again: Custom1 comes first and finishes its 0.1 second round,
        // and Close begins behind it. The second kill cuts that Close short, so just the last one
        // is reported.
        Play(Close);
        Game.Seconds(0.15);
        View.KillAnimations();
        Play(Close);
        Game.Seconds(1.2);
        Assert.Equal("Custom1, Close", Ended);
    }

    [Fact]
    public void Completing_shows_the_end_and_tells_of_it()
    {
        View.Sets.AddRange([Second(Open).Fade(0.5f, 3, part: "Title"), new QeltAnimation(Click) { Cyclic = true }.Scale(3, 1)]);
        Play(Open, Click);
        // Jumps to the end values, even of the fade that would take 3 seconds, and reports Open.
        // The waiting Click then starts and finishes one round in the next 1.5 seconds.
        View.CompleteAnimations();
        Assert.Equal((new Vector3(2, 2, 1), 0.5f), (View.Rect.LocalScale, Title.Get<Label>()!.Tint.A));
        Assert.Equal("Open", Ended);
        Game.Seconds(1.5);
        Assert.Equal("Click", Ended);
    }

    [Fact]
    public void A_view_whose_part_is_gone_still_comes_to_its_end()
    {
        View.Sets.Add(new QeltAnimation(Open).Fade(0, 1, part: "Title").Fade(1, 1, part: "Title"));
        Play(Open);
        Game.Seconds(0.5);
        // The part goes in the middle of the first fade, and the second fade has no target at all.
        // The set must still report its end, or the queue would stay blocked.
        Title.Object.Destroy();
        Game.Seconds(2);
        Assert.Equal("Open", Ended);
    }

    [Fact]
    public void Playing_costs_no_memory()
    {
        View.Sets.Add(Second(Open).Fade(0, 5, part: "Title").Turn(90, 5).Move(Vector2.One, 5));
        Play(Open);
        // Lets the start of the animation pass first, so that the measurement covers frames in
        // which it merely runs.
        Game.Frames(10);
        Assert.Equal(0, Garbage.Of(() => Game.Frames(20)));
    }

    [Fact]
    public void Copies_play_for_themselves()
    {
        View.Sets.Add(Second(Open));
        var copy = View.Copy(Panel.Parent);
        // Changes the copy's set alone; the original still scales to 2 when it is played at the
        // end.
        copy.GetSet(Open)!.SetValueForFirst(QeltAnimation.Type.Scale, new(3, 3, 0, 0));
        copy.GetSet(Open)!.SetValueForFirst(QeltAnimation.Type.Spin, new(0, 0, 45, 0));
        copy.PlayAnimation(Open);
        copy.SetWidget("Title", "Copy");
        Game.Seconds(1.1);
        Assert.Equal((1, 3), (View.Rect.LocalScale.X, copy.Rect.LocalScale.X));
        Assert.Equal("Shop", Title.Get<Label>()!.Text);
        Play(Open);
        Game.Seconds(1.1);
        Assert.Equal(2, View.Rect.LocalScale.X);
    }

    [Fact]
    public void A_view_keeps_its_children_until_they_go()
    {
        var child = View.AddChild(new SceneObject("Link") { new QeltView { Sets = { Second(Open) } } }.Get<QeltView>()!, Title);
        // The child hangs below Title, but its full name follows the views and leaves Title out.
        Assert.Equal((Title.Object, "Panel/Link"), (child.Object.Parent, child.FullName));
        Assert.Equal("(V-2: Link)", child.ID);
        // Reaches the child views as well and empties their sets.
        View.DestroyAnimations();
        Assert.Empty(child.GetSet(Open)!.Items);
        child.Object.Destroy();
        // The parent's list is read one frame after the child was destroyed.
        Game.Frames(1);
        Assert.Empty(View.Children);

        // One that hangs elsewhere outlives it.
        var guest = new QeltView { Sets = { Second(Open) } };
        _ = new SceneObject("Guest") { guest };
        View.AddChild(guest, Panel.Parent!.Rect);
        Panel.Destroy();
        Game.Frames(1);
        Assert.Single(guest.GetSet(Open)!.Items);
    }
}
