/*
 * Builds the endless movements of a plant that stands idle. The static Play measures the plant at
 * rest and starts the loops of its animation; the helpers at the end make single tweens, and Loop
 * joins them into a sequence. Loops run side by side, which works as long as each moves something
 * else: height, turn, X or Y. Random lengths and distances are drawn once, when the tweens are
 * made, so a plant repeats its own rhythm in each round.
 */
using System.Numerics;
using static Fairground.Runtime.ExtensionMethods;

namespace Fairground.Grovil;

/// <summary>
/// What a plant does while nothing happens: a few rows of tweens that are made once and play until the plant goes.
/// </summary>
sealed class IdleMotion
{
    /// <summary>
    /// Has to be set before Play is called, as every step is made by it.
    /// </summary>
    readonly ITweenAnimation engine = BehaviourBase.TweenEngine!;
    readonly PlantPair pair;
    readonly ReferencePlant plant;
    readonly RectTransform rect;
    /// <summary>
    /// The plant's number in its bed. Some animations give each number a different part.
    /// </summary>
    readonly int index;

    /// <summary>How far and how fast it moves.</summary>
    readonly float power, seconds;

    /// <summary>Its height as it stands, stretched and pressed.</summary>
    readonly float height, high, low;

    /// <summary>
    /// Where the plant stands when this is made. Targets are reckoned from here and the loops lead
    /// back to it, so it must not be moving yet.
    /// </summary>
    readonly Vector2 home;

    /// <param name="isAddition">It moves in another way already: this one gets a pace of its own.</param>
    IdleMotion(PlantPair pair, ReferencePlant plant, int index, bool isAddition)
    {
        (this.pair, this.plant, this.index, rect) = (pair, plant, index, pair.Plant.Rect);
        power = (float)plant.SeedsAnimationPower;
        // This is a duration, so a higher speed number makes the plant slower: 2 gives one second,
        // 4 gives two.
        seconds = 0.5f * (float)plant.SeedsAnimationSpeed * (isAddition ? 0.8f + GetRandomF(0.4f) : 1);
        // With a power of 1, a height of 1 gives 1.1 stretched and 0.9 pressed. Stretching goes by
        // the height but pressing takes off a fixed amount: a height of 2 gives 2.2 and 1.9.
        height = rect.LocalScale.Y;
        (high, low) = (height * (1 + 0.1f * power), height - 0.1f * power);
        home = rect.AnchoredPosition;
    }

    public static void Play(SeedsImageAnimation animation, PlantPair pair, ReferencePlant plant, int index, bool isAddition = false) =>
        new IdleMotion(pair, plant, index, isAddition).Play(animation);

    /// <summary>
    /// Measures the plant anew, so it belongs in the same call that starts the first movement,
    /// before the plant has left its place.
    /// </summary>
    void Add(SeedsImageAnimation animation, int part) => Play(animation, pair, plant, part, isAddition: true);

    void Play(SeedsImageAnimation animation)
    {
        // An animation that has no case leaves the plant still.
        switch (animation)
        {
            case SeedsImageAnimation.Jerk:
                Jerk(seconds);
                break;
            case SeedsImageAnimation.JerkRnd:
                // Half of the pace is fixed and half is drawn, so that neighbours don't jerk in
                // step.
                Jerk(seconds / 2 + GetRandomF(seconds) / 2);
                break;
            case SeedsImageAnimation.Swinging:
                Swing(seconds, seconds);
                break;
            case SeedsImageAnimation.SwingingRnd:
                Swing(seconds + GetRandomF(0.5f), seconds + GetRandomF(0.5f));
                break;
            case SeedsImageAnimation.SwingingRndSynchro:
                // What one side gains the other loses, so a round takes two paces for every plant:
                // with a pace of 1 and 0.2 drawn, 0.9 and 1.1. Plants of one speed differ within a
                // round and meet again at its end.
                var more = GetRandomF(0.6f * seconds);
                Swing(0.7f * seconds + more, 1.3f * seconds - more);
                break;
            case SeedsImageAnimation.Bouncing:
                Bounce(seconds, seconds);
                break;
            case SeedsImageAnimation.BouncingLR1:
                Bounce(seconds, seconds);
                // One lean takes as long as a whole bounce, so the plant is tallest when it is
                // upright.
                Swing(2 * seconds, 2 * seconds);
                break;
            case SeedsImageAnimation.BouncingLR2:
                // Starts stretched and goes down first, which makes it tallest at both ends of the
                // lean, the reverse of BouncingLR1.
                SetHeight(high);
                Loop(Height(height, seconds), Height(high, seconds));
                Swing(2 * seconds, 2 * seconds);
                break;
            case SeedsImageAnimation.BouncingRnd:
                Bounce(seconds + GetRandomF(0.1f), seconds + GetRandomF(0.1f));
                break;
            case SeedsImageAnimation.BouncingRndDelayed:
                Loop(After(3 + GetRandomF(3), Height(high, 0.1f, Ease.OutCubic)), Height(height, 0.2f, Ease.OutBounce));
                Sway(3, seconds, seconds);
                break;
            case SeedsImageAnimation.BouncingRndSynchro:
                // The two shares add up to 2, so here too all rounds are equally long.
                var part = GetRandomF(0.6f);
                Bounce((0.7f + part) * seconds, (1.3f - part) * seconds);
                break;
            case SeedsImageAnimation.BouncingRndSwing:
                Bounce(seconds + GetRandomF(0.1f), seconds + GetRandomF(0.1f));
                Shiver();
                break;
            case SeedsImageAnimation.Hopping:
                // Up, down, then pressed by the landing and upright again: two and a half paces in
                // all.
                Loop(Y(home.Y + 10 * power, seconds, Ease.OutQuad), Y(home.Y, seconds, Ease.InQuad),
                    Height(low, seconds / 4, Ease.OutQuad), Height(height, seconds / 4, Ease.OutQuad));
                break;
            case SeedsImageAnimation.HoppingRndDelayed:
                Loop(After(3 + GetRandomF(3), Y(home.Y + 10 * power, 0.3f, Ease.OutCubic)), Y(home.Y, 0.3f, Ease.OutBounce));
                Sway(6 * seconds, seconds, seconds);
                break;
            case SeedsImageAnimation.JumpBounceSwing:
                PlayByIndex();
                break;
            case SeedsImageAnimation.JumpBounceJSwing:
                PlayByIndex();
                // This number only bounces in PlayByIndex, which leaves its Y free for the jumps.
                // Numbers 0 and 3 hop already.
                if (index == 1)
                    JumpAround();
                break;
            case SeedsImageAnimation.Dodge:
                Dodge();
                break;
            case SeedsImageAnimation.DodgeSwing:
                Dodge();
                Swing(seconds / 2 + GetRandomF(seconds) / 2, seconds / 2 + GetRandomF(seconds) / 2);
                break;
            case SeedsImageAnimation.DodgeJump:
                Dodge();
                Loop(
                    Y(home.Y + 3 + power * GetRandom(10, bothSignes: true), seconds / 2, Ease.OutQuad),
                    Y(home.Y, seconds / 2, Ease.OutQuad));
                break;
            case SeedsImageAnimation.DodgeJump1:
                DodgeOrJump();
                break;
            case SeedsImageAnimation.SwingDoubleJump:
                Swing(seconds / 2 + GetRandomF(seconds) / 2, seconds / 2 + GetRandomF(seconds) / 2);
                // A high jump after a long wait, then one half as high almost at once.
                Loop(After(3 + GetRandomF(3), Y(home.Y + 100 * power, 0.3f, Ease.OutQuad)), Y(home.Y, 0.3f, Ease.InQuad),
                    After(0.1f + GetRandomF(0.1f), Y(home.Y + 50 * power, 0.2f, Ease.OutQuad)), Y(home.Y, 0.2f, Ease.InQuad));
                break;
            case SeedsImageAnimation.Walk2:
                Walk();
                break;
            case SeedsImageAnimation.Walk2Bounce:
                Walk();
                // Walking moves the place and bouncing the height, so the two don't disturb each
                // other.
                Add(SeedsImageAnimation.Bouncing, index);
                break;
            case SeedsImageAnimation.RunRndDelayed:
                RunAway();
                Add(SeedsImageAnimation.Bouncing, index);
                break;
            case SeedsImageAnimation.CrazyChild:
                PlayChild();
                break;
        }
    }

    void Jerk(float pace)
    {
        // The stretching takes two thirds of a pace and the hop a whole one, so they meet again
        // only every two paces, which makes it look restless.
        Loop(Height(high, pace / 3), Height(height, pace / 3));
        Loop(Y(home.Y + 20 * power, pace / 2, Ease.OutQuad), Y(home.Y, pace / 2, Ease.OutQuad));
        Tilt(-16 * power);
        Loop(After(pace, Turn(16 * power, 2 * pace)), After(pace, Turn(-16 * power, 2 * pace)));
    }

    void Bounce(float up, float down) => Loop(Height(high, up), Height(height, down));

    void Swing(float right, float left) => Sway(10 * power, right, left);

    void Sway(float degrees, float right, float left)
    {
        // The loop ends at this angle, so it has to begin there too, or each new round would start
        // with a jump.
        Tilt(-degrees);
        Loop(Turn(degrees, right), Turn(-degrees, left));
    }

    void Shiver()
    {
        var pace = (seconds / 3 + 2 * GetRandomF(seconds) / 3) / 5;
        // The swings shrink and change sides until the plant is upright again, which is where the
        // next round begins.
        Loop(After(5 + GetRandomF(15), Turn(10 * power, pace)), Turn(-8 * power, pace), Turn(6 * power, pace),
            Turn(-4, pace), Turn(2, pace), Turn(0, pace));
    }

    void PlayByIndex()
    {
        SeedsImageAnimation[] each =
        [
            SeedsImageAnimation.Hopping, SeedsImageAnimation.Bouncing, SeedsImageAnimation.Swinging, SeedsImageAnimation.HoppingRndDelayed,
        ];
        // Numbers from 4 on get no movement here.
        if (index < each.Length)
            Add(each[index], index);
    }

    /// <summary>
    /// The turn hangs on the first landing, so the second, lower hop is made facing the other way.
    /// </summary>
    void JumpAround() => Loop(
        After(4 + GetRandom(6), Y(home.Y + 50 * power, seconds / 3, Ease.OutQuad)),
        Then(pair.TurnAround, Y(home.Y, seconds / 3, Ease.InQuad)),
        Y(home.Y + 25 * power, seconds / 3, Ease.OutQuad),
        Y(home.Y, seconds / 3, Ease.InQuad));

    void Dodge() => Step(seconds, home.X + power * (GetRandom(10, bothSignes: true) + 3));

    void DodgeOrJump()
    {
        // Number 0 jumps on the spot, and the others step aside.
        if (index > 0)
        {
            // Half of the drawn number and 10 more: 8 gives 14, times the power.
            Step(seconds, home.X + power * (GetRandom(20, bothSignes: true) / 2 + 10));
            return;
        }
        Loop(Height(1.05f * height, seconds / 10), Height(height, seconds / 10));
        // It turns when the pause is over, just before the next jump.
        Loop(Y(home.Y + 60, 0.3f, Ease.OutQuad), Y(home.Y, 0.3f, Ease.InQuad), Then(pair.TurnAround, Pause(4 + GetRandomF(1))));
    }

    /// <summary>To the side and back, with its shadow.</summary>
    void Step(float pace, float to)
    {
        // Drawn once for both loops: the shadow needs the same times as the plant to stay under
        // it.
        var (there, back) = (pace / 3 + GetRandomF(pace), pace / 3 + GetRandomF(pace));
        Loop(X(rect, to, there), X(rect, home.X, back));
        Loop(X(pair.Shadow.Rect, to, there), X(pair.Shadow.Rect, home.X, back));
    }

    void Walk()
    {
        var side = FaceInside();
        var pace = 10 * seconds + 20 * GetRandomF(seconds);
        var (across, down) = (GetRandom(200, bothSignes: true) / 2 + 100, GetRandom(100, bothSignes: true) / 2 + 50);
        // Leads toward the middle when across is positive: on the left, side is -1, so with 100,
        // 50 and a power of 1 the plant goes 100 to the right and 50 up.
        var there = home - new Vector2(across, down) * side * power;
        // Each turn happens on arrival, so it already faces the way it goes next. FaceInside has
        // set the first direction.
        Loop(Then(() => pair.Face(-side), Place(rect, there, pace)), Then(() => pair.Face(side), Place(rect, home, pace)));
        Loop(Place(pair.Shadow.Rect, there, pace), Place(pair.Shadow.Rect, home, pace));
    }

    void RunAway()
    {
        var side = FaceInside();
        var (pace, rest) = (3 * seconds + 20 * GetRandomF(seconds), 3 + GetRandomF(3));
        var there = home.X - (GetRandom(400, bothSignes: true) / 2 + 200) * side * power;
        // It turns on arrival, runs home, rests there and only then faces inward for the next run.
        Loop(Then(() => pair.Face(-side), X(rect, there, pace)), X(rect, home.X, pace), Then(() => pair.Face(side), Pause(rest)));
        // The shadow takes the same rest, or it would fall out of step with the plant after one
        // round.
        Loop(X(pair.Shadow.Rect, there, pace), X(pair.Shadow.Rect, home.X, pace), Pause(rest));
    }

    void PlayChild()
    {
        // Number 0 stretches slowly, number 1 hops while it runs, and the rest stand still.
        // Running uses X, so the hop can have Y.
        if (index == 0)
        {
            Bounce(3 * seconds, 3 * seconds);
        }
        else if (index == 1)
        {
            Loop(Y(home.Y + 20 * power, seconds, Ease.OutQuad), Y(home.Y, seconds, Ease.InQuad),
                Height(low, seconds / 4, Ease.OutQuad), Height(height, seconds / 4, Ease.OutQuad));
            Add(SeedsImageAnimation.RunRndDelayed, 1);
        }
    }

    /// <summary>
    /// Turns the plant toward the middle at once and returns the side it stands on: -1 on the left,
    /// 1 on the right or exactly in the middle.
    /// </summary>
    float FaceInside()
    {
        var side = pair.Rect.AnchoredPosition.X < 0 ? -1 : 1;
        pair.Face(side);
        return side;
    }

    // The steps that all of this is made of.

    void Loop(params string[] steps) => engine.CreateSequence(steps, -1);

    /// <summary>
    /// Sets the angle at once, without a tween, as the start of a loop.
    /// </summary>
    void Tilt(float degrees) => rect.Turn(new Vector3(0, 0, degrees));

    void SetHeight(float value) => rect.LocalScale = rect.LocalScale with { Y = value };

    /// <summary>
    /// Like the other steps, it returns the tween's name, by which Loop, With, After and Then refer
    /// to it.
    /// </summary>
    string Height(float to, float time, Ease ease = Ease.InOutQuad) => With(ease, engine.ScaleY(rect, to, time));

    string Turn(float to, float time) => With(Ease.InOutQuad, engine.LocalRotate(rect, new Vector3(0, 0, to), time));

    string Y(float to, float time, Ease ease) => With(ease, engine.LocalMoveY(rect, to, time));

    /// <summary>
    /// Gets no ease of its own here, unlike Y, so the engine's default applies.
    /// </summary>
    string X(Transform target, float to, float time) => engine.LocalMoveX(target, to, time);

    string Place(Transform target, Vector2 to, float time) => engine.LocalMove(target, new Vector3(to, 0), time);

    /// <summary>
    /// A tween from 0 to 0 that changes nothing and only takes time. Being a tween, it can carry an
    /// action through Then.
    /// </summary>
    string Pause(float time) => engine.To(static () => 0f, static _ => { }, 0f, time);

    /// <summary>
    /// Returns the name it was given, as After and Then do, so that the calls can be nested inside
    /// Loop.
    /// </summary>
    string With(Ease ease, string tween)
    {
        engine.SetEase(tween, ease);
        return tween;
    }

    string After(float delay, string tween)
    {
        engine.SetDelay(tween, delay);
        return tween;
    }

    /// <summary>
    /// The action is written first but runs last, when the tween has ended.
    /// </summary>
    string Then(Action action, string tween)
    {
        engine.OnComplete(tween, action);
        return tween;
    }
}
