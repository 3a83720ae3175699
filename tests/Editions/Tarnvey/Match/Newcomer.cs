/*
 * Drives a match through TestGame's mouse and keys alone, so that the game meets a slow and
 * inexact human player. PlayUntil decides on each turn between Play and Rest, then sends the
 * pointer. Play walks to a post, watches for an enemy there, and aims or sweeps the view. What
 * lasts between turns is the pointer, the keys held down, the post, and the target with the time
 * and the error that belong to it.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

/// <summary>
/// Plays with mouse and keys as somebody does who has never done it: sees late, aims beside, then better, and kneels now and then.
/// </summary>
/// <param name="reaction">Seconds until he begins to turn to somebody.</param>
/// <param name="hand">How far off he still is when he shoots, in degrees.</param>
sealed class Newcomer(TestGame game, float reaction = 1.1f, float hand = 1.25f)
{
    /// <summary>What the mouse is worth in the game's axes.</summary>
    const float MouseSpeed = 0.05f;

    readonly HashSet<Key> held = [];
    readonly Vector3[] way = new Vector3[3];
    Vector2 mouse;
    /// <summary>
    /// Null means that he has no post, so Play chooses one on its next turn; Rest clears it for
    /// that.
    /// </summary>
    Waypoint? post;
    Presence? target;
    /// <summary>
    /// In seconds of Time.Now. Aim sets since back after a shot, so it isn't always the moment at
    /// which the target was seen.
    /// </summary>
    double since, moveAt, lowUntil;
    Vector2 miss;

    static FirstPersonCamera Eyes => (FirstPersonCamera)BehaviourBase.MainCamera!;

    static Presence Me => BehaviourBase.GameManager!.CurrentTransform!.Object.Get<Presence>()!;

    static bool IsZoomed => Eyes.Effecter is { InZoom: true };

    public void PlayUntil(Func<bool> isOver)
    {
        while (!isOver())
        {
            // Current is tested first, because Me goes through the manager without a check of its
            // own.
            if (BehaviourBase.GameManager?.Current is not null && !Me.IsDead && Duel.Master.Phase != GamePhase.Result)
                Play(Me);
            else
                Rest();
            game.Point(mouse);
        }
        Rest();
    }

    /// <summary>Has nothing in his hands.</summary>
    public void RestUntil(Func<bool> isOver)
    {
        Rest();
        while (!isOver())
            game.Frames(1);
    }

    void Rest()
    {
        (target, post) = (null, null);
        Hold(Key.W, false);
        Hold(Key.MouseLeft, false);
    }

    void Play(Presence me)
    {
        // An enemy in sight keeps him at his post even when moveAt has passed.
        if (post is null || (Time.Now > moveAt && target is null))
            ChoosePost();
        // Walking ends the turn here, so on the way he neither looks for enemies nor shoots.
        if (Vector3.Distance(me.Transform.Position, post!.Position) > 1)
        {
            WalkTo(me, post.Position);
            return;
        }
        Hold(Key.W, false);
        if (Duel.Master.Phase != GamePhase.Game)
            return;
        // The key toggles, so it is pressed only when his stance differs from the one wanted: low
        // until lowUntil, upright after it.
        if (me.IsLow != Time.Now < lowUntil)
            game.Press(Key.C);
        Watch(me);
        if (target is { } enemy)
            Aim(me, enemy);
        else
            Turn(post.Transform.EulerAngles.Y + 25 * MathF.Sin((float)Time.Now * 0.5f), 0, haste: 2);
    }

    void ChoosePost()
    {
        post = StaticType.Ways.Instance<IWays>()!.GetByIndex(0)!.Waypoints.RandomElement();
        moveAt = Time.Now + Chance.Range(20f, 35f);
    }

    void WalkTo(Presence me, Vector3 place)
    {
        if (IsZoomed)
            game.Press(Key.MouseRight);
        if (me.IsLow)
            game.Press(Key.C);
        // The second point of the way is the next corner; with fewer than two he heads straight
        // for the place.
        var count = BehaviourBase.Navigation!.GetWayNonAlloc(me.Transform.Position, place, this, way);
        Turn(YawOf((count > 1 ? way[1] : place) - me.Transform.Position), 0, haste: 12);
        Hold(Key.W, true);
    }

    /// <summary>Looks for the nearest, and first for whoever flashes.</summary>
    void Watch(Presence me)
    {
        // Each candidate's distance is shortened by 30 when he aims and by 20 when he is the
        // target already. One who aims at 60 counts as 30 and goes before an idle one at 35. With
        // nobody in sight MinBy gives null.
        var seen = Duel.Seats.Where(seat => seat.Team != me.Team).Select(seat => seat.Get<Presence>()!)
            .Where(other =>
                !other.IsDead && !Physics.Ray(me.Eyes, other.Head - me.Eyes, out _, Vector3.Distance(other.Head, me.Eyes), Layers.Ground))
            .MinBy(other =>
                Vector3.Distance(other.Head, me.Eyes) - (other.Get<AIMarksman>()!.IsAiming ? 30 : 0) - (other == target ? 20 : 0));
        if (seen != target)
            (target, since, miss) = (seen, Time.Now, 3 * hand * Chance.InsideCircle());
        if (IsZoomed != target is not null && Time.Now - since > (target is null ? 1.5 : reaction))
            game.Press(Key.MouseRight);
    }

    void Aim(Presence me, Presence enemy)
    {
        // Below zero he hasn't reacted yet. From zero on the error fades: at 0.8 seconds about 30
        // percent of it is left.
        var age = (float)(Time.Now - since) - reaction;
        if (age < 0)
            return;
        var line = Vector3.Lerp(enemy.Chest, enemy.Head, 0.45f) - me.Eyes;
        var off = miss * MathF.Exp(-1.5f * age);
        Turn(YawOf(line) + off.X, PitchOf(line) + off.Y, haste: 7);
        // Rounding can push the product past 1, where Acos gives NaN; that would pass the test
        // below and fire.
        var aimed = float.RadiansToDegrees(
            MathF.Acos(Math.Clamp(Vector3.Dot(Eyes.Camera.Transform.Forward, Vector3.Normalize(line)), -1, 1)));
        if (!IsZoomed || age < 0.8f || aimed > 0.6f * hand)
            return;
        // Setting since back by the reaction starts age at zero, so the next shot needs 0.8
        // seconds of fresh aiming but no new reaction.
        game.Press(Key.MouseLeft);
        (miss, since) = (2 * hand * Chance.InsideCircle(), Time.Now - reaction);
        if (Chance.Value < 0.35f)
            lowUntil = Time.Now + 1.6;
    }

    /// <summary>Moves the mouse by a part of what is missing.</summary>
    void Turn(float yaw, float pitch, float haste)
    {
        var eye = Eyes.Camera.Transform.EulerAngles;
        // Takes the shorter way round: from 350 to 10 degrees, (10 - 350 + 900) % 360 - 180 is 20,
        // not -340.
        var missing = new Vector2((yaw - eye.Y + 900) % 360 - 180, -((pitch - eye.X + 900) % 360 - 180));
        var speed = Eyes.Effecter is { InZoom: true } glass
            ? Vector2.Lerp(Eyes.SencitivityZoom, Eyes.SencitivityNormal, glass.ZoomFOV.Percent)
            : Eyes.SencitivityNormal;
        // The exponential covers the same share in the same time at any frame rate; the divisor
        // turns degrees into mouse travel.
        mouse += missing * (1 - MathF.Exp(-haste * Time.Delta)) / (speed * Time.Step * MouseSpeed);
    }

    void Hold(Key key, bool isDown)
    {
        if (isDown && held.Add(key))
            game.Hold(key);
        else if (!isDown && held.Remove(key))
            game.Release(key);
    }

    static float YawOf(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));

    /// <summary>
    /// Upwards is negative, as in the camera's angles: a way of (0, 1, 1) gives -45.
    /// </summary>
    static float PitchOf(Vector3 way) => -float.RadiansToDegrees(MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length()));
}
