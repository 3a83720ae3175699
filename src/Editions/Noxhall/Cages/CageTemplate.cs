/*
 * Builds the cage as one object: a Cage with two places to work at, one to free the prisoner and
 * one where team 1 adds locks, plus sounds, light and an exit that both places share. Both
 * processors start unavailable. Cage.SetUnit turns them on when a prisoner comes in, and
 * Cage.FreeUnit turns them off again.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Where prisoners wait for their friends.</summary>
static class CageTemplate
{
    public const string Path = "Farm/Cage";

    /// <summary>
    /// FreeTime is what the cage returns to. Cage remembers it at its start, since every lock adds
    /// to BaseTime, and puts it back when the prisoner is out.
    /// </summary>
    const float FreeTime = 4, LockTime = 8;

    /// <summary>Nobody walks up to a cage that the hunter stands beside.</summary>
    const float SafeDistance = 9;

    /// <summary>Of the lock in the bars, and of whoever stands before it.</summary>
    static readonly Vector3 bars = new(0, 0, 0.7f), before = new(0, 0, 1.8f);

    [Template(Path)]
    static SceneObject Make()
    {
        var free = new InteractiveSimpleProcessorHold
        {
            BaseTime = FreeTime,
            ResetOnStop = true,
            Repeats = true,
            Available = false,
            SafeDistance = SafeDistance,
        };
        var upgrade = new InteractiveProcessorMGCageUpgrade
        {
            Type = ActionType.CageUpgrade,
            FullTime = LockTime,
            ResetOnStop = true,
            Available = false,
        };
        var locks = FarmThings.Usable(null, PriorityTable.Cage, "upgrade", upgrade, team: 1).Called("Locks");
        var door = FarmThings.Usable(null, PriorityTable.Cage, "free", free).Called("Door");
        SceneObject exit = new("Exit", before);
        foreach (var part in new[] { locks, door })
        {
            part.Transform.LocalPosition = bars;
            // Moving the part takes its Point along, so the same shift is taken off again: a Point
            // at z 1 becomes 0.3, and 0.7 + 0.3 is 1 as before.
            part.Child("Point")!.Transform.LocalPosition -= bars;
            part.Get<InteractiveSimpleBehaviour>()!.TransformInterest = exit.Transform;
        }
        var (sounds, light) = (NamedSounds.OfCage, ThingLooks.CageLight());
        return new()
        {
            new Cage
            {
                // Named outright, because Cage would otherwise take the first processor it finds
                // below itself, and there are two.
                InteractiveProcessor = free,
                UpgradeProcessor = upgrade,
                Exit = exit.Transform,
                SoundsContainer = sounds,
                Closed = light,
            },
            sounds, light, ThingLooks.Cage(), exit, locks, door,
        };
    }
}
