/*
 * Adds headgear to a head that is still being built, so that both end up in one mesh; FarmFigure
 * calls Wear last, just before Build. Wear picks the shapes by the Hat value, with Hair beneath
 * those that let hair be seen. The sizes fit the head box of FarmFigure, 0.92 wide and centred at
 * a height of 0.4, and have to change with it.
 */
namespace Fairground.Noxhall;

/// <summary>By these one knows people from above.</summary>
static class Hats
{
    static readonly Color ribbon = Color.Hex(0xD8503C), blood = Color.Hex(0xB02A30);

    /// <summary>
    /// Sack and pumpkin ignore the hair colour, and the mask takes it for its leather. None, and a
    /// value without a case of its own, gets just hair.
    /// </summary>
    public static MeshBuilder Wear(this MeshBuilder head, Hat hat, Color color, Color hair) => hat switch
    {
        Hat.Straw => head.Hair(hair)
            .Cylinder(color, 0.92f, 0.1f, new(0, 0.78f, 0), 0.05f)
            .Cone(color, 0.5f, 0.42f, 0.42f, new(0, 1, 0), 0.1f)
            .Cylinder(ribbon, 0.52f, 0.12f, new(0, 0.87f, 0), 0.03f),
        Hat.Cap => head.Hair(hair)
            .Box(color, new(1.06f, 0.42f, 1), new(0, 0.8f, -0.02f), 0.18f)
            .Box(color.Lighter(-0.2f), new(0.8f, 0.1f, 0.5f), new(0, 0.66f, 0.6f), 0.05f),
        Hat.Beanie => head.Hair(hair)
            .Sphere(color, 0.54f, new(0, 0.72f, -0.02f), new(1, 0.8f, 1))
            .Sphere(color.Lighter(0.3f), 0.17f, new(0, 1.2f, 0)),
        Hat.Kerchief => head.Hair(hair)
            .Box(color, new(1.04f, 0.5f, 1), new(0, 0.72f, -0.06f), 0.22f)
            .Cone(color, 0.3f, 0.05f, 0.4f, new(0, 0.42f, -0.6f), 0.05f, new(-60, 0, 0)),
        Hat.Wide => head.Hair(hair)
            .Cylinder(color, 0.8f, 0.1f, new(0, 0.8f, 0), 0.05f)
            .Box(color, new(0.8f, 0.5f, 0.7f), new(0, 1.04f, 0), 0.2f),
        Hat.Mask => Mask(head, color, hair),
        Hat.Sack => head
            .Cone(color, 0.3f, 0.12f, 0.4f, new(0, 0.95f, 0), 0.05f)
            .Box(color.Lighter(-0.3f), new(0.5f, 0.06f, 0.06f), new(0, 0.2f, 0.42f)),
        Hat.Pumpkin => head.Cylinder(Color.Hex(0x4F7A3A), 0.08f, 0.3f, new(0, 1, 0), 0.03f, new(10, 0, 12)),
        _ => head.Hair(hair),
    };

    /// <summary>
    /// Wider than the head (1 against 0.92), but its front ends at 0.41, behind the face at 0.43.
    /// So it covers top, sides and back and leaves the face free.
    /// </summary>
    static MeshBuilder Hair(this MeshBuilder head, Color hair) => head.Box(hair, new(1, 0.5f, 0.94f), new(0, 0.66f, -0.06f), 0.14f);

    // Leather straps hold it, and a paper cap sits on top.
    static MeshBuilder Mask(MeshBuilder head, Color cap, Color leather) => head
        .Box(leather, new(0.2f, 0.92f, 0.92f), new(0, 0.42f, 0), 0.08f)
        .Box(leather, new(0.98f, 0.18f, 0.92f), new(0, 0.52f, 0), 0.08f)
        .Box(leather, new(0.7f, 0.36f, 0.2f), new(0, 0.18f, 0.4f), 0.08f)
        .Box(cap, new(0.5f, 0.3f, 0.72f), new(0.12f, 0.92f, -0.05f), 0.08f, new(0, 0, -10))
        .Box(blood, new(0.52f, 0.09f, 0.74f), new(0.11f, 0.84f, -0.05f), 0.03f, new(0, 0, -10));
}
