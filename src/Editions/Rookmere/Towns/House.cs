/*
 * Makes the mesh of one house from its five values. Build stacks the floors as boxes, gives
 * windows to the front and both sides, or a shop to the front of the ground floor, then lays the
 * roof and tints it. Windows and Roof draw from one Random seeded by the house, in a fixed order,
 * so equal values give an equal mesh; BlockBuilder relies on that when it shares them. The house
 * is built around the middle of its foot, with the front at negative z.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// A house is a stack: a shop or a door below, floors of windows, a cornice, and a roof with things on it. Its north side
/// is bare: nobody ever sees it.
/// </summary>
readonly record struct House(float Width, float Depth, int Floors, int Paint, bool HasShop)
{
    /// <summary>
    /// Two floors make 7.4, the attic brings the walls to 8, and the rim of the roof ends at 8.55,
    /// which is Height.
    /// </summary>
    const float Storey = 3.7f, Attic = 0.6f;
    const uint Pane = 0x5FA3D6, Lit = 0xFFDF9A, Frame = 0xFFF8EA;

    /// <summary>
    /// Chosen by index: BlockBuilder asks for 2 and 5 by number, so another order would repaint the
    /// police and the bank. A Paint outside of 0 to 5 makes Build throw.
    /// </summary>
    static readonly (uint Wall, uint Roof, uint Awning)[] paints =
    [
        (0xF4A988, 0xC9564B, 0xE8475B), (0xF6DC9A, 0xE0893F, 0x3F9FD8), (0xA9CFE6, 0x4C78B8, 0xFFB62E),
        (0xD5C3F0, 0x8463C2, 0xFF6F91), (0xBFE3C0, 0x4E9D7C, 0xF0653A), (0xF7EBD8, 0xB8745A, 0x5FB85A),
    ];

    public static int PaintCount => paints.Length;

    /// <summary>Up to the rim of its roof.</summary>
    public float Height => Floors * Storey + Attic + 0.55f;

    public Mesh Build()
    {
        // Only the house's own values go in: paint 2, two floors and a width of 32 give 62 + 14 +
        // 32 = 108.
        var dice = new Random(Paint * 31 + Floors * 7 + (int)Width);
        var (wall, roof, _) = paints[Paint];
        var house = new Toy();
        for (var floor = 0; floor < Floors; floor++)
        {
            var (bottom, isShop) = (floor * Storey, floor == 0 && HasShop);
            // The top floor takes in the attic, 4.3 instead of 3.7, so that the walls reach the
            // roof.
            var height = floor == Floors - 1 ? Storey + Attic : Storey;
            house.Box(isShop ? Toy.Shade(wall, -0.22f) : wall, new(Width, height, Depth), new(0, bottom + height / 2, 0));
            if (floor < Floors - 1)
                house.Box(Frame, new(Width + 0.3f, 0.22f, Depth + 0.3f), new(0, bottom + Storey, 0));
            if (isShop)
                Window(house);
            else
                Windows(house, bottom, Width, 0, dice);
            Windows(house, bottom, Depth, 90, dice);
            Windows(house, bottom, Depth, -90, dice);
        }
        // Copied to locals, as a lambda in a struct cannot use the members of this.
        var (top, width, depth) = (Floors * Storey + Attic, Width, Depth);
        Roof(house, roof, top, dice);
        // Occlusion knows the flat roof by its height, top + 0.2, give or take 0.05. Roof lays it
        // there, so both numbers must change together.
        return house.Build().Grounded(5, 0.66f).Paint((at, normal) => Occlusion(at, normal, top, width, depth));
    }

    // Behind the rim of a roof it is a little darker.
    static Color Occlusion(Vector3 at, Vector3 normal, float top, float width, float depth) =>
        normal.Y > 0.9f && MathF.Abs(at.Y - top - 0.2f) < 0.05f && MathF.Abs(at.Z) < depth / 2
            ? new Color(0.93f, 0.92f, 0.98f)
            : Color.White;

    void Windows(Toy house, float bottom, float length, float yaw, Random dice)
    {
        // A wall of 14 gets 4 windows, 3.5 apart, at -5.25, -1.75, 1.75 and 5.25. A short wall
        // still gets two.
        var count = Math.Max(2, (int)(length / 3.4f));
        var away = (yaw == 0 ? Depth : Width) / 2;
        var turn = Angles.FromEuler(0, yaw, 0);
        for (var i = 0; i < count; i++)
        {
            var x = (i - (count - 1) / 2f) * length / count;
            var pane = dice.Next(5) == 0 ? Lit : Pane;
            // Placed as if on the south wall, then turned to its side. Frame and pane stand 0.03
            // and 0.06 off the wall, as faces in one plane would flicker.
            house.Face(Frame, 2, 2.4f, Vector3.Transform(new(x, bottom + 2, -away - 0.03f), turn), yaw)
                .Face(pane, 1.5f, 1.75f, Vector3.Transform(new(x, bottom + 2.1f, -away - 0.06f), turn), yaw);
        }
    }

    /// <summary>A shop window, a door and an awning.</summary>
    void Window(Toy house)
    {
        var (front, width, awning) = (-Depth / 2, Width, paints[Paint].Awning);
        // Each of the three faces lies a little further out than the last, so the later one covers
        // the earlier.
        house.Face(0x3E6FA8, width - 1.6f, 2.3f, new(0, 1.6f, front - 0.04f))
            .Face(0xFFE3A0, width * 0.3f, 2, new(-width / 5, 1.6f, front - 0.07f))
            .Face(0x6B3F35, 1.7f, 2.8f, new(width / 4, 1.4f, front - 0.09f));
        // No longer than this, or it would hide whoever walks along the wall.
        var stripe = (width - 0.8f) / 6;
        // Six stripes fill the width less 0.8: on a house of 14 each is 2.2 wide, with middles
        // from -5.5 to 5.5.
        house.Times(6, (shop, i) => shop.Box(
            i % 2 == 0 ? awning : Frame, new(stripe, 0.16f, 1.4f), new((i - 2.5f) * stripe, 3.25f, front - 0.5f), turn: new(-40, 0, 0)));
    }

    // From above, the roof is what a house looks like.
    void Roof(Toy house, uint color, float top, Random dice)
    {
        const float rim = 0.7f;
        // The roof juts out 0.35 beyond the walls on each side.
        var (width, depth, inner) = (Width + 0.7f, Depth + 0.7f, Toy.Shade(color, 0.22f));
        house.Flat(inner, width - rim, depth - rim, new(0, top + 0.2f, 0))
            .OnBothSides((roof, side) => roof
                .Box(color, new(width, 0.9f, rim), new(0, top + 0.1f, side * (depth - rim) / 2), 0.12f)
                .Box(color, new(rim, 0.9f, depth), new(side * (width - rim) / 2, top + 0.1f, 0), 0.12f));
        var y = top + 0.2f;
        house.Box(0xD9DCE8, new(2.4f, 1.3f, 1.9f), new(Width / 4, y + 0.65f, Depth / 4), 0.15f)
            .Tube(0x6A7090, 0.65f, 0.1f, new(Width / 4, y + 1.34f, Depth / 4), sides: 8)
            .Box(0x8FC7EA, new(2.6f, 0.35f, 1.7f), new(Width / 5, y + 0.15f, -Depth / 4), 0.1f);
        // The one draw for the roof, after those for the windows. Whatever comes up stands at
        // negative x, as the boxes above take the other half.
        switch (dice.Next(3))
        {
            case 0:
                house.Tube(0xB9784A, 1.4f, 2.2f, new(-Width / 4, y + 1.6f, Depth / 5), sides: 10)
                    .Cone(0x8E5535, 1.6f, 0.1f, 1.1f, new(-Width / 4, y + 3.2f, Depth / 5), sides: 10);
                break;
            case 1:
                house.Box(0x7CC46A, new(Width / 3, 0.5f, Depth / 3), new(-Width / 4.5f, y + 0.2f, -Depth / 6), 0.2f)
                    .Ball(0x4FA85A, 0.9f, new(-Width / 4, y + 0.9f, -Depth / 6), sides: 8);
                break;
            default:
                // Somebody sunbathes here.
                house.Box(Frame, new(1.2f, 0.3f, 2.6f), new(-Width / 4, y + 0.3f, -Depth / 5), 0.1f)
                    .Tube(0xD9DCE8, 0.08f, 2.6f, new(-Width / 4 + 1.6f, y + 1.3f, -Depth / 5), sides: 6)
                    .Cone(paints[Paint].Awning, 1.7f, 0.1f, 0.7f, new(-Width / 4 + 1.6f, y + 2.6f, -Depth / 5), sides: 8);
                break;
        }
    }
}
