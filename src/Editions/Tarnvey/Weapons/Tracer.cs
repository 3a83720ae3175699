/*
 * Draws a short-lived line from the muzzle to the point of a hit. OnStart subscribes to the weapon
 * of the same object, Reaction picks out the hits, and Show puts the line into the scene.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Lets one see for a moment from where a shot has come, and whom it has met.</summary>
public sealed class Tracer : Component, ISubscriber
{
    const float SecondsSeen = 0.12f;

    static readonly Color start = Color.Hex(0xFFFFFF, 0.05f), end = Color.Hex(0xFFF1C0, 0.7f);

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Without a behaviour, a weapon or a point there is no muzzle, and nothing is drawn.
        if (message == Message.Hit && Get<WeaponBehavior>()?.Weapon?.Point.Position is { } muzzle)
            Show(muzzle, parameters.Get<Vector3>());
    }

    protected override void OnStart() => Get<WeaponBehavior>()?.AddSubscriberToWeapon(this);

    static void Show(Vector3 from, Vector3 to)
    {
        var line = new LineDrawer
        {
            IsInWorld = true,
            StartWidth = 0.01f,
            EndWidth = 0.045f,
            StartColor = start,
            EndColor = end,
            Points = { from, to },
        };
        // An object of its own in the main scene, not below the weapon, so the line stays where
        // the shot went when the weapon moves on.
        var trace = new SceneObject("Trace") { line };
        Scenes.Main.Add(trace);
        trace.Destroy(SecondsSeen);
    }
}
