using System.Numerics;

namespace Fairground.Rookmere;

// Who hides in a corner until the others have finished each other would come second. Somebody looks for him.
public sealed partial class BotSystem
{
    /// <summary>Within so much of a place he is still there.</summary>
    const float Corner = 8;

    UnitComponent? seeker;
    Vector3 corner;
    double cameThere;

    /// <summary>Seconds for which nobody minds.</summary>
    public float Patience { get; set; } = 20;

    void LookForIdler()
    {
        var player = GameComponent.CurrentUnit is { Lives: > 0 } living ? living : null;
        if (player is null || Vector3.DistanceSquared(player.Transform.Position, corner) > Corner * Corner)
            (corner, cameThere) = (player?.Transform.Position ?? default, Time.Now);
        if (player is null || Time.Now - cameThere < Patience)
        {
            seeker = null;
            return;
        }
        if (seeker.Alive() is { Lives: > 0 })
            return;
        seeker = NearestRivalOf(player);
        if (seeker is not null)
            SetTarget(seeker, BotTarget.Enemy);
    }

    static UnitComponent? NearestRivalOf(UnitComponent player)
    {
        var nearest = new Nearest<UnitComponent>(player.Transform.Position);
        foreach (var unit in UnitComponent.Items)
        {
            if (unit is { IsAi: true, Lives: > 0 } && IsFree(unit) && !IsActor(unit))
                nearest.Offer(unit);
        }
        return nearest.Found;
    }
}
