/*
 * Strings the items for one property of one target into a single engine sequence, in the order of
 * the Append calls. The tweens are laid out in advance, so reached keeps the value the target
 * should have once the items so far are done, and the next item reckons from there.
 * QeltAnimation.Begin makes and fills new tracks for each play.
 */
using System.Numerics;

namespace Fairground.Runtime;

public sealed partial class QeltAnimation
{
    /// <summary>What happens to one property of one target, one thing after the other.</summary>
    sealed class Track
    {
        /// <summary>What shall be there at once still takes a moment.</summary>
        const float Moment = 0.001f;

        readonly ITweenAnimation engine;
        Vector4 reached;
        bool hasItems;

        public Track(QeltTweenable target, Type type, ITweenAnimation engine, string sequence, float delay)
        {
            (Target, Type, Sequence, this.engine) = (target, type, sequence, engine);
            reached = target.Read(type);
            Wait(delay);
        }

        public QeltTweenable Target { get; }

        public Type Type { get; }

        public string Sequence { get; }

        public void Kill() => engine.Kill(Sequence);

        public void Complete() => engine.Complete(Sequence);

        public void Append(Item item, int index)
        {
            if (item.From is { } from)
                BeginAt(from);
            hasItems = true;
            var start = reached;
            var end = item.EndFrom(start);
            // A relative end is a distance: from 10 with a value of 5, the next item reckons from
            // 15.
            reached = item.Relative ? start + end : end;
            // A delay of 0.1 and an index delay of 0.05 make 0.25 seconds for the view with index
            // 3.
            Wait(item.Delay + item.IndexBasedDelay * index);
            var seconds = item.Time + ExtensionMethods.GetRandomF(item.RndTime);
            // The time is shared by all ways: 0.9 seconds and 3 loops give 0.3 each, to the end,
            // back to the start and to the end again.
            var way = (seconds == 0 ? Moment : seconds) / item.Loops;
            for (var i = 0; i < item.Loops; i++)
            {
                // The way back leads to start, an absolute value, so it isn't relative even where
                // the item is.
                var isBack = i % 2 == 1;
                Go(isBack ? start : end, way, item.Relative && !isBack, item.Ease);
            }
        }

        // The first item of all shows its beginning before anybody sees the old state.
        void BeginAt(Vector4 value)
        {
            // Once items are queued, writing at once would disturb the earlier ones, so the jump
            // joins the queue as a very short tween.
            if (hasItems)
                Go(value, Moment, isRelative: false, Ease.Linear);
            else
                Target.Write(Type, value);
            reached = value;
        }

        void Wait(float seconds)
        {
            if (seconds > 0)
                engine.AppendInterval(Sequence, seconds);
        }

        void Go(Vector4 end, float seconds, bool isRelative, Ease ease)
        {
            // A target without this property gets no tween, but the waits still count in its
            // sequence.
            if (!Target.Has(Type))
                return;
            var tween = Type == Type.Spin
                ? engine.LocalRotate(Target.Rect, end.AsVector3(), seconds)
                : engine.To(() => Target.Read(Type), value => Target.Write(Type, value), end, seconds);
            engine.SetTarget(tween, Target.Rect);
            engine.SetRelative(tween, isRelative);
            engine.SetEase(tween, ease);
            engine.Append(Sequence, tween);
        }
    }
}
