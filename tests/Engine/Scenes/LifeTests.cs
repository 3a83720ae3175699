/*
 * Tests the order in which components wake, are enabled, start, update and leave, and how
 * switching objects or components on and off changes it. Each test puts diaries into a TestGame,
 * runs frames and compares the text of Diary.Read, which holds only what happened since the last
 * read. Where a test has to act in the middle of a pass, it sets When and Then on a diary.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class LifeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static SceneObject Thing(string name, params SceneObject[] children) => new(name) { new Diary(), children };

    [Fact]
    public void A_tree_wakes_as_a_whole_before_anything_is_enabled_and_starts_with_the_frame()
    {
        game.Add(Thing("a", Thing("b", Thing("c")), Thing("d")));
        // Both passes go depth first: c, which hangs below b, comes before its uncle d. The first
        // enable waits for the last wake.
        Assert.Equal("a:wake b:wake c:wake d:wake a:enable b:enable c:enable d:enable", Diary.Read());
        game.Frames(1);
        Assert.Equal("a:start b:start c:start d:start", Diary.Read());
        game.Frames(1);
        Assert.Equal("", Diary.Read());
    }

    [Fact]
    public void What_is_switched_on_by_a_wake_is_enabled_with_the_others()
    {
        var (a, b) = (Thing("a"), Thing("b"));
        a.Get<Diary>()!.Enabled = false;
        a.Get<Diary>()!.When = "wake";
        // Runs in the middle of the waking pass. The expected log still has a:enable after b:wake,
        // and only once.
        a.Get<Diary>()!.Then = diary => diary.Enabled = true;
        a.Add(b);
        game.Add(a);
        Assert.Equal("a:wake b:wake a:enable b:enable", Diary.Read());
    }

    [Fact]
    public void A_loose_tree_sleeps()
    {
        var tree = Thing("a", Thing("b"));
        tree.Active = false;
        tree.Active = true;
        tree.Get<Diary>()!.Enabled = false;
        // The tree was never added to the game, so neither the switching above nor this frame may
        // reach a hook; searching it works all the same.
        game.Frames(1);
        Assert.Equal("", Diary.Read());
        Assert.NotNull(tree.GetBelow<Diary>());
    }

    [Fact]
    public void An_inactive_part_wakes_when_it_is_first_activated()
    {
        var b = Thing("b", Thing("c"));
        // Switched off before it is added, so b and c miss even their wake until line b.Active =
        // true brings it.
        b.Active = false;
        game.Add(Thing("a", b));
        game.Frames(1);
        Assert.Equal("a:wake a:enable a:start", Diary.Read());
        b.Active = true;
        Assert.Equal("b:wake c:wake b:enable c:enable", Diary.Read());
        b.Active = false;
        game.Frames(1);
        Assert.Equal("b:disable c:disable", Diary.Read());
        b.Active = true;
        game.Frames(1);
        // No frame ran between the first activation and the switching off, so the start was still
        // owed and comes now. Waking is not repeated.
        Assert.Equal("b:enable c:enable b:start c:start", Diary.Read());
    }

    [Fact]
    public void A_disabled_component_wakes_and_does_nothing_more()
    {
        var a = Thing("a");
        a.Get<Diary>()!.Enabled = false;
        game.Add(a);
        game.Frames(1);
        Assert.Equal("a:wake", Diary.Read());
        a.Get<Diary>()!.Enabled = true;
        Assert.Equal("a:enable", Diary.Read());
        game.Frames(1);
        Assert.Equal("a:start", Diary.Read());
        a.Destroy();
        game.Frames(1);
        Assert.Equal("a:disable a:destroy", Diary.Read());
    }

    [Fact]
    public void Nobody_comes_back_from_his_goodbye()
    {
        var a = Thing("a");
        game.Add(a);
        game.Frames(1);
        var diary = a.Get<Diary>()!;
        (diary.When, diary.Then) = ("disable", diary => diary.Enabled = true);
        Diary.Read();
        diary.Destroy();
        // Three frames rather than one, so that a late return would show up in the log.
        game.Frames(3);
        Assert.Equal("a:disable a:destroy", Diary.Read());
        Assert.False(diary.IsRunning);
    }

    [Fact]
    public void What_a_start_creates_starts_in_the_same_pass_and_is_updated_in_that_frame()
    {
        var a = Thing("a");
        a.Get<Diary>()!.When = "start";
        a.Get<Diary>()!.Then = _ => game.Add(new SceneObject("b") { new Diary { IsTalkative = true } });
        game.Add(a);
        Diary.Read();
        game.Frames(1);
        // The start of b falls in the pass that a's start is part of, hence b is updated in this
        // very frame.
        Assert.Equal("a:start b:wake b:enable b:start b:update b:late", Diary.Read());
    }

    [Fact]
    public void What_an_update_creates_starts_at_the_end_of_the_frame_and_is_updated_in_the_next()
    {
        var a = Thing("a");
        a.Get<Diary>()!.When = "update";
        a.Get<Diary>()!.Then = diary =>
        {
            // Without this, a would make another b in the second frame and the log below would
            // hold its wake too.
            diary.When = "";
            game.Add(new SceneObject("b") { new Diary { IsTalkative = true } });
        };
        game.Add(a);
        Diary.Read();
        game.Frames(1);
        Assert.Equal("a:start b:wake b:enable b:start", Diary.Read());
        // A frame of zero seconds still updates, but the talkative b reports no step.
        game.Frame(0);
        Assert.Equal("b:update b:late", Diary.Read());
    }

    [Theory]
    [InlineData("wake")]
    [InlineData("enable")]
    [InlineData("start")]
    [InlineData("step")]
    [InlineData("update")]
    [InlineData("late")]
    [InlineData("disable")]
    [InlineData("destroy")]
    public void A_failing_hook_costs_itself_alone(string hook)
    {
        game.Add(new SceneObject("a") { new Diary { When = hook, Then = _ => throw new InvalidOperationException() } });
        var b = game.Add(new SceneObject("b") { new Diary { IsTalkative = true } });
        // A full time step makes the step hook run as well, so that case gets its chance to throw.
        game.Frame(Time.Step);
        // The failing object was added first and is therefore root 0. Destroying both lets the
        // disable and destroy cases throw in the next frame.
        Scenes.Main.Roots[0].Destroy();
        b.Destroy();
        game.Frame(0);
        // A hook such as wake runs once and fails once, while update or late can be reached in
        // both frames, hence up to two failures.
        Assert.InRange(game.TakeFailures().Count, 1, 2);
        Assert.Contains("b:wake b:enable", Diary.Read());
    }

    [Fact]
    public void Nobody_is_updated_twice_after_switching_off_and_on()
    {
        var b = new SceneObject("b") { new Diary { IsTalkative = true } };
        game.Add(b);
        game.Frame(0);
        b.Active = false;
        b.Active = true;
        Diary.Read();
        game.Frame(0);
        // One update and one late show that b is not listed twice; no start follows either, since
        // b started in the first frame.
        Assert.Equal("b:update b:late", Diary.Read());
    }
}
