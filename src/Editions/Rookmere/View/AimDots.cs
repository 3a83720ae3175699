/*
 * Keeps one fixed row of dots, made once on waking, and each late update either lays it out ahead
 * of the player's model or hides it whole.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Shows the player where his gun points.</summary>
public sealed class AimDots : BehaviourBase
{
    const int Count = 7;
    const float Gap = 1.6f, Height = 1.5f;

    static readonly Picture dot = new Sketch().Flat(Sketch.Circle(50, 50, 46), 0x2A2347).Flat(Sketch.Circle(50, 50, 34), 0xFFFFFF).ToPicture("aim dot");

    readonly SceneObject[] dots = new SceneObject[Count];

    protected override void OnWake()
    {
        for (var i = 0; i < Count; i++)
        {
            // Farther dots are larger and fainter: the last, with i = 6, is 0.42 * 1.9 = 0.8 high
            // and has an alpha of 0.22.
            Object.Add(dots[i] = new SceneObject("Dot")
            {
                new SpriteDrawer { Picture = dot, Height = 0.42f * (1 + 0.15f * i), FacesCamera = true, Tint = Color.White.WithAlpha(1 - 0.13f * i) },
            });
        }
    }

    protected override void OnLateUpdate()
    {
        var unit = GameComponent.CurrentUnit;
        // The placing below relies on this test for a unit and a controller that aren't null.
        var isShown = unit is { Lives: > 0, PController: { InCar: false } aimer } && aimer.Aim != Vector3.Zero
            && unit.Weapon()?.Item is WeaponComponent { WeaponConfig.ProjectileTemplate: not null };
        // The row follows the model's forward, not Aim, from 1.6 to 11.2 units ahead.
        for (var i = 0; i < Count; i++)
        {
            dots[i].Active = isShown;
            if (isShown)
                dots[i].Transform.Position = unit!.PController!.Model.Transform.Position + new Vector3(0, Height, 0)
                    + unit.PController.Model.Transform.Forward * ((i + 1) * Gap);
        }
    }
}
