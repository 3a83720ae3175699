namespace Fairground.Rookmere;

/// <summary>
/// Only leads everybody to his goal and says when he is there, for scenes in which nobody decides anything. Beside a
/// <see cref="BotSystem"/> it would steer the same people. No game uses it yet.
/// </summary>
public sealed class FollowSystem : SceneSystem
{
    /// <summary>Squares of how near one goes.</summary>
    const float ToEnemy = 9, ToPlace = 1.5f, OfWalkers = 1;

    Turns turns = new(5);

    protected override void Join() { }

    protected override void OnUpdate()
    {
        turns.Next();
        for (var i = UnitComponent.Items.Count - 1; i >= 0; i--)
        {
            var unit = UnitComponent.Items[i];
            if (!unit.DoFollow || !turns.Has(i) || unit.Ai is not { } brain
                || !Follow(brain, brain.BotTarget == BotTarget.Enemy ? ToEnemy : ToPlace))
                continue;
            unit.DoFollow = false;
            UnitComponent.OnFollowComplete.Raise(unit);
        }
        for (var i = NPCComponent.Items.Count - 1; i >= 0; i--)
        {
            var walker = NPCComponent.Items[i];
            if (walker.DoFollow && turns.Has(i))
                walker.DoFollow = walker.Ai is { } brain && !Follow(brain, OfWalkers);
        }
    }

    static bool Follow(AIGangs brain, float distanceSquared)
    {
        if (brain.TargetTransform is { } target
            && System.Numerics.Vector3.DistanceSquared(target.Position, brain.Transform.Position) >= distanceSquared)
            return !brain.Steer(target.Position);
        brain.Stop();
        return true;
    }
}
