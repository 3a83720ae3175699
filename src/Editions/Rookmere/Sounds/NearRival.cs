/*
 * Sets the volume of the music beside it in each update: it glides towards 1 while a living rival
 * is within reach of the living player, and towards 0 otherwise.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets its music be heard only while a rival is near the player.</summary>
sealed class NearRival : Component
{
    const float Reach = 25, Haste = 1.5f;

    float nearness;

    protected override void OnUpdate()
    {
        if (Get<SoundSource>() is not { IsPlaying: true } source)
            return;
        nearness = Easing.Towards(nearness, IsOneNear() ? 1 : 0, Haste);
        source.Volume = nearness;
    }

    static bool IsOneNear()
    {
        if (GameComponent.CurrentUnit is not { Lives: > 0 } me)
            return false;
        foreach (var unit in UnitComponent.Items)
        {
            // Cops, gang members and units with a CitWay don't count as rivals. Squares are
            // compared, 625 for a reach of 25, which spares a root for each unit.
            if (unit != me && unit is { Lives: > 0, IsCop: false, Gang: null, CitWay: null }
                && Vector3.DistanceSquared(unit.Transform.Position, GameComponent.MyPosition) < Reach * Reach)
                return true;
        }
        return false;
    }
}
