using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Little flags on a string from house to house. The eye measures distances by them.</summary>
public sealed class Bunting : Component
{
    const int Flags = 15;

    const float Height = 3.35f, Sag = 0.75f, Swing = 9;

    static readonly Color[] colors = [Color.Hex(0x3FA7A0), TownColors.Brass, TownColors.Cloth, Color.Hex(0xE58A5B)];

    /// <summary>Across the street, from wall to wall.</summary>
    public static SceneObject Make(float x, float width) =>
        new("Bunting", new(x, Height, 0)) { new MeshDrawer { Mesh = Build(width), CastsShadow = false }, new Bunting() };

    static Mesh Build(float width)
    {
        var line = new MeshBuilder();
        for (var i = 0; i < Flags; i++)
        {
            var (from, to) = (PointAt((float)i / Flags, width), PointAt((i + 1f) / Flags, width));
            var (way, middle) = (to - from, (from + to) / 2);
            var turn = new Vector3(-float.RadiansToDegrees(MathF.Atan2(way.Y, way.Z)), 0, 0);
            line.Box(TownColors.DarkWood, new(0.03f, 0.03f, way.Length() + 0.01f), middle, 0, turn)
                .Add(
                    MeshShapes.Cone(0.02f, 0.17f, 0.38f, 0, 4), colors[i % colors.Length], middle - new Vector3(0, 0.19f, 0), default,
                    new(0.25f, 1, 1));
        }
        return line.Build();
    }

    static Vector3 PointAt(float part, float width) => new(0, Sag * ((2 * part - 1) * (2 * part - 1) - 1), (part - 0.5f) * width);

    // The string hangs between two nails, and so it swings about them. Over the camp the air is still: on a machine without a graphics
    // card the flags, which reach across the whole picture, would cost more than all else that moves there.
    protected override void OnUpdate()
    {
        if (BehaviourBase.ScenesManager is { InBattle: false })
            return;
        var now = (float)Time.Now + Transform.Position.X;
        Transform.LocalEulerAngles = new(0, 0, Swing * (MathF.Sin(now * 1.7f) + 0.4f * MathF.Sin(now * 4.3f)));
    }
}
