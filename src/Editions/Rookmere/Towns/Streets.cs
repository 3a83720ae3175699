/*
 * Draws the ground between and around the blocks of a town; it holds only meshes to look at,
 * without colliders. Roads makes the asphalt and puts one shared mesh of marks on each stretch
 * between two crossings, and can be used alone. Build takes that object and adds the land, and for
 * a harbour the sea on the north side. Sizes and crossings come from Town, and everything lies at
 * the height of Pavements.Street, with the marks a little above.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The asphalt of a town with its marks, and the land around it.</summary>
sealed class Streets(Town town)
{
    const float Lane = Town.StreetWidth, Around = 420;

    /// <summary>
    /// The pattern is taken from the place in the world, not from the mesh, so it runs on across
    /// the joints of the asphalt. The factor stays between 0.92 and 1.07, which keeps the grey
    /// close to its own colour.
    /// </summary>
    public static readonly Look AsphaltLook = new("asphalt", """
        vec2 at = world.xz;
        float grain = fract(sin(dot(floor(at * 3.0), vec2(12.99, 78.23))) * 43758.5);
        float worn = sin(at.x * 0.21 + sin(at.y * 0.13) * 2.0) * sin(at.y * 0.17 + 1.0);
        color.rgb *= 0.97 + 0.05 * grain + 0.05 * worn;
        """);

    /// <summary>Waves that glitter and go by.</summary>
    public static readonly Look Waves = new("water", """
        vec2 at = world.xz * 0.5;
        float wave = sin(at.x + sin(at.y * 0.7 + time) * 1.4) * sin(at.y * 1.1 + time * 0.8);
        color.rgb = mix(color.rgb, vec3(0.75, 0.95, 1), smoothstep(0.86, 0.95, wave) * 0.7);
        """);

    /// <summary>Between two crossings, from north to south.</summary>
    static readonly Mesh marks = new Toy()
        .OnBothSides((street, side) =>
            street.Times(6, (zebra, i) => zebra.Flat(Toy.White, 1.2f, 3.8f, new(i * 2.3f - 5.75f, 0, side * 19.5f))))
        .Times(5, (street, i) => street.Flat(Toy.White, 0.4f, 3.2f, new(0, 0, i * 6.6f - 13.2f)))
        // One drives on the right, and stops before those who cross.
        .OnBothSides((street, side) => street
            .Flat(Toy.White, 6.8f, 0.5f, new(side * 3.8f, 0, side * 16.4f))
            .Add(Lid(), 0xFFFFFF, new(side * -3.6f, 0, side * 8))
            .Flat(0x454B68, 0.7f, 1.8f, new(side * 7.3f, 0, side * 3)))
        .Build();

    /// <summary>Of a sewer.</summary>
    static Mesh Lid() => new Toy()
        .Add(MeshShapes.Cylinder(1, 0.02f, 0, 16), 0x454B68, default)
        .Add(MeshShapes.Cylinder(0.8f, 0.02f, 0, 16), 0x666D8E, new(0, 0.01f, 0))
        .Build();

    /// <summary>With the land as far as one sees.</summary>
    public SceneObject Build()
    {
        var streets = Roads();
        streets.Add(new SceneObject("Land", new(0, Pavements.Street, 0)) { new MeshDrawer { Mesh = Land(), CastsShadow = false } });
        // The sea is Around deep, so half of that beyond the town's northern edge puts its near
        // side exactly on that edge.
        if (town.IsHarbour)
            streets.Add(new SceneObject("Sea", new(0, Pavements.Street, town.Size.Y / 2 + Around / 2))
            {
                new MeshDrawer { Mesh = Sea(), Material = new Material { Look = Waves, Gloss = 0.4f }, CastsShadow = false },
            });
        return streets;
    }

    public SceneObject Roads()
    {
        var streets = new SceneObject("Streets")
        {
            new SceneObject("Asphalt", new(0, Pavements.Street, 0))
            {
                new MeshDrawer { Mesh = Asphalt(), Material = new Material { Look = AsphaltLook }, CastsShadow = false },
            },
        };
        // There is one more street than blocks each way, hence <=. The last row and column have no
        // next crossing, which the two conditions below catch: 3 columns and 2 rows give 8
        // stretches from north to south and 9 from west to east.
        for (var column = 0; column <= town.Columns; column++)
        {
            for (var row = 0; row <= town.RowCount; row++)
            {
                var corner = town.CrossingAt(column, row);
                // Rows count southwards, so the middle of the stretch to the next one lies at a
                // smaller Z.
                if (row < town.RowCount)
                    streets.Add(Marks(corner - new Vector3(0, 0, Town.Pitch / 2), 0));
                // The marks are made for a street from north to south; a quarter turn fits them to
                // this one.
                if (column < town.Columns)
                    streets.Add(Marks(corner + new Vector3(Town.Pitch / 2, 0, 0), 90));
            }
        }
        return streets;
    }

    /// <summary>
    /// Raised by 0.03 so that the asphalt does not flicker through, which at -0.09 is still below
    /// the pavements.
    /// </summary>
    static SceneObject Marks(Vector3 at, float yaw) =>
        new("Marks", at with { Y = Pavements.Street + 0.03f }, yaw) { new MeshDrawer { Mesh = marks, CastsShadow = false } };

    // Streets only, and nothing below the pavements: no pixel is painted twice.
    Mesh Asphalt()
    {
        const uint grey = 0x59607F;
        var (asphalt, size) = (new Toy(), town.Size);
        // These strips run the whole width and include the crossings. The strips below are
        // therefore only as long as a block and fill the gaps between them.
        for (var row = 0; row <= town.RowCount; row++)
            asphalt.Flat(grey, size.X, Lane, new(0, 0, town.CrossingAt(0, row).Z));
        for (var row = 0; row < town.RowCount; row++)
        {
            for (var column = 0; column <= town.Columns; column++)
                asphalt.Flat(grey, Lane, Town.BlockSize, town.CrossingAt(column, row) - new Vector3(0, 0, Town.Pitch / 2));
        }
        return asphalt.Build();
    }

    // Its pieces meet at their corners, where light is worked out: along a shared edge both are equally bright.
    Mesh Land()
    {
        // Gives the middle of the outer pieces: for a town 200 wide it is 310, so a piece of 420
        // reaches from 100, the town's edge, to 520.
        var (beyond, land) = ((town.Size + new Vector2(Around)) / 2, new Toy());
        for (var right = -1; right <= 1; right++)
        {
            // Eight pieces surround the town. At a harbour the three northern ones are left out,
            // as Sea covers the same strip.
            for (var up = -1; up <= (town.IsHarbour ? 0 : 1); up++)
            {
                if ((right, up) != (0, 0))
                    land.Flat(
                        town.Land, right == 0 ? town.Size.X : Around, up == 0 ? town.Size.Y : Around,
                        new(right * beyond.X, 0, up * beyond.Y));
            }
        }
        return land.Build();
    }

    /// <summary>
    /// As wide as the town with a piece of land on either side, so that sea and land end on the
    /// same line.
    /// </summary>
    Mesh Sea() => new Toy().Flat(BlockBuilder.Sea, town.Size.X + 2 * Around, Around, default).Build();
}
