/*
 * Pins down the order of callbacks within one frame. Components and routines write words into
 * Diary, and Diary.Read hands them back as one line and empties it, so each expected string is the
 * timeline since the last read. Witness reports its callbacks and can run an action in the middle
 * of its update, which is how the tests change the scene while a frame is under way.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

/// <summary>What happens in a frame, and in which order: all games lean on it.</summary>
public sealed class FrameTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The lower order puts its update before that of Witness, even where Witness was added first.
    /// </summary>
    [UpdateOrder(-1)]
    internal sealed class Early : Component
    {
        public bool RestsAtFirst { get; set; }

        /// <summary>
        /// Switching itself off here, before its first update, lets a test bring it in later.
        /// </summary>
        protected override void OnStart() => Enabled = !RestsAtFirst;

        protected internal override void OnUpdate() => Diary.Write("early-update");
    }

    internal sealed class Witness : Component, ITriggerEnter
    {
        [NotAuthored]
        public Action? Then { get; set; }

        protected internal override void OnStep() => Diary.Write("step");

        void ITriggerEnter.OnTriggerEnter(Collider other) => Diary.Write("trigger");

        protected internal override void OnUpdate()
        {
            Diary.Write("update");
            Then?.Invoke();
        }

        protected internal override void OnAnimate() => Diary.Write("animation");

        protected internal override void OnLateUpdate() => Diary.Write("late-update");
    }

    [Fact]
    public void Everything_has_its_place_in_a_frame()
    {
        var witness = new Witness();
        var row = new HorizontalLayout();
        var cell = new SceneObject("cell") { new Presser() };
        var ball = new SceneObject("ball") { new Body { UsesGravity = false }, new SphereCollider() };
        var (first, last) = (new SceneObject("first") { new Diary() }, new SceneObject("last") { new Diary() });
        game.Add(new SceneObject("canvas") { new Canvas(), new SceneObject("row") { row, cell } });
        game.Add(new SceneObject("door") { witness, new Early(), new BoxCollider { IsTrigger = true } });
        // The ball waits outside the door's trigger and is moved into it below, so that the touch
        // falls into the measured frame.
        game.Add(ball).Transform.Position = new Vector3(9, 0, 0);
        game.Add(first);
        game.Add(last);
        game.Point("cell");

        ball.Transform.Position = Vector3.Zero;
        witness.Run(Say(Wait.Step, () => Diary.Write("step-routine")));
        witness.Run(Say(Wait.Frame, () => Diary.Write("routine")));
        witness.Run(Say(Wait.FrameEnd, () =>
        {
            // The padding of 7 is written during update, so a 7 here proves that the layout was
            // done again before the frame's end.
            Diary.Write($"end-routine (placed at {cell.Rect!.AnchoredPosition.X - 50})");
            last.Destroy();
        }));
        // Destroying is put off: the disable and destroy words of "first" come only after the late
        // update. A new object wakes and is enabled at once, but starts after the late update.
        witness.Then = () =>
        {
            row.Padding = new Margins(7, 0, 0, 0);
            first.Destroy();
            game.Add(new SceneObject("made") { new Diary() });
        };
        game.Add(new SceneObject("new")
        {
            new Diary { When = "start", Then = _ => Diary.Write($"(pressed: {Input.WentDown(Key.MouseLeft)})") },
        });
        Input.Devices.Press(Key.MouseLeft);
        // Drops what the setup has written, such as the waking of "new", whose start still falls
        // into the frame.
        Diary.Read();
        // A frame as long as one step makes exactly one step run.
        game.Frame(Time.Step);
        Assert.Equal(
            "new:start (pressed: True) step trigger step-routine cell:down early-update update made:wake made:enable routine "
            + "animation late-update made:start first:disable first:destroy end-routine (placed at 7) last:disable last:destroy",
            Diary.Read());

        static IEnumerator<Wait> Say(Wait wait, Action act)
        {
            yield return wait;
            act();
        }
    }

    /// <summary>
    /// Early joins while Witness is updating and belongs before it in the order. Witness must not
    /// get a second turn, and Early gets its first in the next frame. Frames of no length run no
    /// step, hence no "step" here.
    /// </summary>
    [Fact]
    public void Who_joins_with_an_earlier_order_makes_nobody_run_twice()
    {
        var early = new Early { RestsAtFirst = true };
        game.Add(new SceneObject { early, new Witness { Then = () => early.Enabled = true } });
        game.Frame(0);
        Assert.Equal("update animation late-update", Diary.Read());
        game.Frame(0);
        Assert.Equal("early-update update animation late-update", Diary.Read());
    }
}
