/*
 * Plays the player's unit through key presses and clicks, so a test takes the same way in as a
 * player does. WalkTo and Hunt keep asking the navigation for the next corner, and Push turns the
 * direction into held keys and lets one frame pass. Do walks to a thing, starts it with E and then
 * plays whichever small game has come up until the use ends or time runs out. Keys stay down
 * between calls to Push, so a walk has to end with an empty push.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

/// <summary>Plays a night with the keys, as somebody does who knows the farm.</summary>
sealed class Hand(Night night)
{
    /// <summary>
    /// Near holds when the hands already have the thing in reach, There when they don't; both are
    /// measured on the ground. Patience is in seconds.
    /// </summary>
    const float Near = 1.6f, There = 0.4f, Patience = 60;

    static readonly (Key Key, Vector3 Way)[] keys =
    [
        (Key.W, Vector3.UnitZ), (Key.S, -Vector3.UnitZ), (Key.D, Vector3.UnitX), (Key.A, -Vector3.UnitX),
    ];

    readonly HashSet<Key> held = [];
    readonly Vector3[] way = new Vector3[3];

    /// <summary>Walks there and stays until it is done. False when he gets no chance to.</summary>
    public bool Do(IInteractive thing)
    {
        WalkTo(thing);
        // At most five presses, half a second apart, and none once it is in use.
        for (var i = 0; i < 5 && !thing.IsBeingUsed(night.Me.GetBelow<InteractiveActor>()); i++)
        {
            night.Game.Press(Key.E);
            night.Game.Seconds(0.5);
        }
        var end = Time.Now + 4 * Patience;
        while (thing.IsBeingUsed(night.Me.GetBelow<InteractiveActor>()) && Time.Now < end)
        {
            night.Game.Frames(1);
            PlayRing();
            PlayNumbers();
            PlayPump();
        }
        return !thing.GetAvailable();
    }

    /// <summary>
    /// Goes after the nearest survivor until the night is over. Who lies on the ground comes into
    /// the sack, and doors in the way are smashed.
    /// </summary>
    public void Hunt(float longest)
    {
        var (hands, from, since) = (night.Me.GetBelow<InteractiveActor>()!, Vector3.Zero, Time.Now);
        while (night.Manager.Phase == GamePhase.Game && night.Manager.SessionLength < longest)
        {
            // The check for an active object holds for all three states, as the pattern ends
            // before the &&. False sorts before true, so somebody knocked 20 away is chosen before
            // somebody standing 3 away.
            var prey = night.Survivors.Where(static unit =>
                unit.CurrentState is PlayerState.Normal or PlayerState.Injured or PlayerState.Knocked && unit.Object.IsActive)
                .MinBy(unit => (unit.CurrentState != PlayerState.Knocked, Distance(unit.Transform.Position)));
            if (prey is null || hands.CurrentInteractive is not null)
            {
                // Lets go of the keys and passes a frame; without it the loop would stand still.
                Push(default);
                continue;
            }
            BehaviourBase.Navigation!.GetWayNonAlloc(night.Me.Transform.Position, prey.Transform.Position, this, way);
            Push(way[1] - night.Me.Transform.Position);
            // The clock starts again whenever he has got more than 0.5 further. After 0.7 seconds
            // without that he is held up, and E is pressed.
            if (Vector3.Distance(from, night.Me.Transform.Position) > 0.5f)
                (from, since) = (night.Me.Transform.Position, Time.Now);
            var isThere = prey.CurrentState == PlayerState.Knocked && Distance(prey.Transform.Position) < 1;
            if (!isThere && Time.Now - since < 0.7)
                continue;
            Push(default);
            night.Game.Press(Key.E);
            night.Game.Seconds(0.5);
            since = Time.Now;
        }
    }

    // Once in the green is enough for the first rings.
    void PlayRing()
    {
        if (Scenes.First<WindowMiniGameInspiration>() is not { Button.Interactable: true } ring)
            return;
        var arc = ring.Green1;
        // How far the hand is into the arc, in turns. Hand 0.3 and angle 288 give 0.3 + 0.8 + 2 =
        // 3.1, so 0.1; an arc of 0.2 is hit between 0.06 and 0.14. The 2 keeps the remainder from
        // being negative.
        var inside = (ring.Red1.Value + arc.Transform.LocalEulerAngles.Z / 360 + 2) % 1;
        if (inside > 0.3f * arc.Value && inside < 0.7f * arc.Value)
            night.Game.Press(Key.E);
    }

    void PlayNumbers()
    {
        if (Scenes.First<WindowMiniGameNumbers>() is not { } fuses)
            return;
        night.Game.Seconds(0.5);
        foreach (var key in fuses.ItemsRoot.Object.GetAllBelow<ItemMiniGameNumbers>().OrderBy(key => int.Parse(key.Text.Text)))
        {
            // Click finds its target by name, so each key gets one of its own.
            key.Object.Name = $"Fuse {key.Text.Text}";
            night.Game.Click(key.Object.Name);
        }
        night.Game.Seconds(1);
    }

    void PlayPump()
    {
        if (Scenes.First<WindowMiniGameBoat>() is not { } pump)
            return;
        night.Game.Press(pump.NextItem.Rect.AnchoredPosition.X > 0 ? Key.E : Key.Q);
        night.Game.Seconds(0.2);
    }

    /// <summary>Until its button can be pressed.</summary>
    public void WalkTo(IInteractive thing)
    {
        var (goal, hands) = (((IInterestPointAI)thing).TransformInterest!.Position, night.Me.GetBelow<InteractiveActor>()!);
        for (var end = Time.Now + Patience; Distance(goal) > (hands.Near == thing ? Near : There) && Time.Now < end;)
        {
            BehaviourBase.Navigation!.GetWayNonAlloc(night.Me.Transform.Position, goal, this, way);
            Push(way[1] - night.Me.Transform.Position);
        }
        Push(default);
    }

    float Distance(Vector3 goal) => Vector3.Distance(night.Me.Transform.Position with { Y = 0 }, goal with { Y = 0 });

    // Eight ways can be pushed: the nearest one.
    void Push(Vector3 wish)
    {
        // A key is held when its direction takes up more than 0.4 of the wish. For (3, 0, 4) the
        // bound is 2, so W with 4 and D with 3 both go down; for (1, 0, 4) it is about 1.65 and W
        // stays alone.
        var least = 0.4f * (wish with { Y = 0 }).Length();
        foreach (var (key, direction) in keys)
        {
            if (wish != default && Vector3.Dot(wish, direction) > least)
            {
                if (held.Add(key))
                    night.Game.Hold(key);
            }
            else if (held.Remove(key))
            {
                night.Game.Release(key);
            }
        }
        night.Game.Frames(1);
    }
}
