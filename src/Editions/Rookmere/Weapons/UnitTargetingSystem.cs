/*
 * Draws the aiming line of the current player unit from a fixed set of dots. OnStart copies the
 * template once, and OnLateUpdate only shows, moves and tints those copies, or hides them when
 * nobody aims. IsAiming decides by the controller's aim and by whether the gun in hand has a
 * projectile.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>A row of dots before the player shows where his gun points while he aims.</summary>
public sealed class UnitTargetingSystem : BehaviourBase
{
    const float Gap = 1.6f;

    readonly List<SpriteDrawer> points = [];

    /// <summary>Of one dot.</summary>
    public SpriteDrawer? DotTemplate { get; set; }

    public int AimLen { get; set; } = 7;

    public int AimMaxLen { get; set; } = 15;

    public Vector3 Offset { get; set; } = new(0, 1.5f, 0);

    protected override void OnStart()
    {
        // AimMaxLen limits what AimLen can show later, as no dots are added after the start.
        for (var i = 0; i < AimMaxLen && DotTemplate is { } template; i++)
        {
            var dot = template.Copy(Object);
            dot.Object.Active = false;
            points.Add(dot);
        }
    }

    protected override void OnLateUpdate()
    {
        var aiming = GameComponent.CurrentUnit is { IsInCar: false, Lives: > 0 } unit && IsAiming(unit) ? unit.ModelNode.Alive() : null;
        for (var i = 0; i < points.Count; i++)
        {
            var isShown = aiming is not null && i < AimLen;
            points[i].Object.Active = isShown;
            if (!isShown)
                continue;
            // The first dot lies one Gap ahead: 1.6, then 3.2, and 11.2 for the seventh, which has
            // scale 1.9 and alpha 0.1.
            points[i].Transform.Position = aiming!.Position + Vector3.UnitY * Offset.Y + aiming.Forward * ((i + 1) * Gap + Offset.Z);
            points[i].Transform.LocalScale = new Vector3(1 + 0.15f * i);
            points[i].Tint = Color.White.WithAlpha(1 - 0.15f * i);
        }
    }

    static bool IsAiming(UnitComponent unit) =>
        unit.PController is { } controller && controller.Aim != Vector3.Zero
        && unit.Weapon()?.Item is WeaponComponent { WeaponConfig.ProjectileTemplate: not null };
}
