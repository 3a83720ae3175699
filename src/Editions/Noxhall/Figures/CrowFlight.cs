/*
 * Plays a short flight of a sack and three crows while the real figure is hidden. Carry switches
 * off the figure's active children, keeps them in a list and adds a scene object that holds the
 * flight, the sack and the crows. OnUpdate then moves that object and flaps the wings; at the end
 * it shows the children again and destroys the object.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Three crows that carry somebody in a sack to his cage. He is there at once; what one sees of him comes with them.</summary>
public sealed class CrowFlight : Component
{
    const float Seconds = 1.5f, Rise = 5, Flaps = 22;

    /// <summary>
    /// These must stay above the meshes, because static fields are set in the order they are
    /// written.
    /// </summary>
    static readonly Color feathers = Color.Hex(0x50587C), cloth = Color.Hex(0xE0C8A0), moon = Color.Hex(0x8FB4E8);

    static readonly Mesh sack = new MeshBuilder()
        .Sphere(cloth, 0.55f, new(0, -0.7f, 0), new(1, 1.15f, 1))
        .Cone(cloth, 0.34f, 0.1f, 0.5f, new(0, 0, 0), 0.04f)
        .Cylinder(FarmColors.Bark, 0.16f, 0.08f, new(0, -0.05f, 0))
        .Build()
        .Outlined(0.05f, moon);

    static readonly Mesh body = new MeshBuilder()
        .Sphere(feathers, 0.16f, default, new(1, 0.9f, 1.8f))
        .Sphere(feathers, 0.12f, new(0, 0.08f, 0.3f))
        .Cone(FarmColors.Brass, 0.05f, 0.01f, 0.16f, new(0, 0.07f, 0.46f), 0, new(90, 0, 0))
        .Build()
        .Outlined(0.03f, moon);

    static readonly Mesh wing = new MeshBuilder().Box(feathers, new(0.62f, 0.04f, 0.3f), new(0.34f, 0, 0), 0.02f).Build();

    readonly List<SceneObject> hidden = [];
    Vector3 from, to;
    float part;

    /// <param name="figure">Is not to be seen until it has arrived.</param>
    public static void Carry(SceneObject figure, Vector3 from, Vector3 to)
    {
        var flight = new CrowFlight { from = from, to = to };
        foreach (var child in figure.Children)
        {
            // Children that were off already are not listed, so the arrival doesn't switch them
            // on.
            if (!child.Active)
                continue;
            child.Active = false;
            flight.hidden.Add(child);
        }
        var way = to - from;
        // The yaw turns +Z towards the goal: a way of (1, 0, 0) gives 90 degrees.
        var sight = new SceneObject("Crows", from, float.RadiansToDegrees(MathF.Atan2(way.X, way.Z))) { flight, sack };
        foreach (var place in new Vector3[] { new(-0.95f, 0.7f, 0), new(0.95f, 0.8f, -0.2f), new(0, 1, 0.7f) })
            sight.Add(new SceneObject("Crow", place)
            {
                body,
                new SceneObject("Wing") { wing },
                new SceneObject("Wing", default, yaw: 180) { wing },
            });
        Scenes.Main.Add(sight);
    }

    protected override void OnUpdate()
    {
        part = MathF.Min(1, part + Time.Delta / Seconds);
        // The sine lifts only the middle of the way: 1.4 above the straight line at both ends, 6.4
        // at half time.
        Transform.Position = Vector3.Lerp(from, to, Easing.At(Ease.InOutQuad, part))
            + new Vector3(0, 1.4f + Rise * MathF.Sin(part * MathF.PI), 0);
        foreach (var (number, crow) in Crows)
        {
            // Each crow beats one radian ahead of the one before. The second wing is turned by 180
            // degrees, so the same roll mirrors the first.
            var flap = 38 * MathF.Sin((float)Time.Now * Flaps + number);
            crow.ChildAt(0).Transform.LocalEulerAngles = new(0, 0, flap);
            crow.ChildAt(1).Transform.LocalEulerAngles = new(0, 180, flap);
        }
        if (part < 1)
            return;
        foreach (var child in hidden)
            child.Alive()?.Active = true;
        Object.Destroy();
    }

    IEnumerable<(int Number, SceneObject Crow)> Crows => Object.Children.ToArray().Index();
}
