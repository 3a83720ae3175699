using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The city as pictures show it: over the game's name, and on the curtain between two places.</summary>
static class Postcards
{
    const uint Paving = 0xF2E2CC, Kerb = 0xC9A890, Grass = 0x7CC466;

    /// <summary>In bright light: nothing else on a picture throws it back.</summary>
    static readonly Material bright = new() { Glow = 0.22f };

    /// <summary>The first of all outfits, with a corner of the city behind him.</summary>
    public static Picture Corner { get; } = new("corner", BuildCorner, look: new(8, 8, 0));

    /// <summary>As one sees them from across the street, no two alike.</summary>
    public static Picture[] Houses { get; } =
    [
        Front(new(8, 6, 4, 3, HasShop: false)), Front(new(10, 6, 2, 0, HasShop: true)), Front(new(8, 6, 3, 2, HasShop: false)),
        Front(new(9, 6, 2, 4, HasShop: true)), Front(new(7, 6, 3, 0, HasShop: false)), Front(new(10, 6, 2, 1, HasShop: true)),
        Front(new(8, 6, 4, 5, HasShop: false)), Front(new(9, 6, 2, 3, HasShop: true)),
    ];

    /// <summary>After each other, whoever has the gun last.</summary>
    public static Picture[] Runners { get; } = [Runner(Costumes.ForSale[3]), Runner(Costumes.ForSale[5]), Runner(Costumes.ForSale[0])];

    /// <summary>Of all whose clothes one can buy, in that order.</summary>
    public static Picture[] Faces { get; } = [.. Costumes.ForSale.Select(Face)];

    public static Picture Car { get; } = new("car", () => Lit(CarModels.Build("cabbie")), new(190, 100), new(7, -112, 0));

    static SceneObject BuildCorner()
    {
        var ground = new Toy()
            .Tube(Grass, 8.6f, 1.4f, new(0, -0.9f, 0), 0.5f, sides: 36)
            .Tube(Kerb, 8, 0.5f, new(0, -0.35f, 0), 0.1f, sides: 36)
            .Tube(Paving, 7.6f, 0.5f, new(0, -0.28f, 0), 0.1f, sides: 36)
            .Tube(0xFF2F87, 4.2f, 0.1f, new(0, 0.02f, -2.6f), sides: 36)
            .Tube(Paving, 3.5f, 0.1f, new(0, 0.05f, -2.6f), sides: 36)
            .Build();
        return Lit(new SceneObject
        {
            ground,
            new SceneObject("Shop", new(-4.4f, 0, 3)) { new House(7, 4, 2, 1, HasShop: true).Build() },
            new SceneObject("Tower", new(3.6f, 0, 3.6f)) { new House(7, 4, 3, 2, HasShop: false).Build() },
            new SceneObject("Tree", new(6.2f, 0, -0.6f)) { StreetThings.SmallTree },
            Hero().Put(new(0, 0, -2.6f), 180, 4.4f),
        });
    }

    // Waits for the start.
    static SceneObject Hero() => Posed(Costumes.ForSale[0], new(0, 0, 150), new(-16, 0, -34), new(0, 0, 9), new(0, 0, -9));

    static Picture Runner(Costume costume) => new(
        $"{costume.Name} runs", () => Lit(Posed(costume, new(-84, 0, 0), new(52, 0, 0), new(-46, 0, 0), new(50, 0, 0))),
        new(100, 100), new(7, -122, 0));

    static Picture Face(Costume costume) => new(
        $"face of {costume.Name}", () => Lit(costume.Model().Descendant(Figure.Head)!.CopyLoose()), new(100, 100), new(6, 162, 0));

    static SceneObject Posed(Costume costume, Vector3 rightArm, Vector3 leftArm, Vector3 rightLeg, Vector3 leftLeg)
    {
        var person = costume.Model(fineness: 2);
        person.Descendant(Figure.Hand)!.Add(new SceneObject("Pistol") { WeaponModels.Pistol });
        foreach (var (part, turn) in new[]
            {
                (Figure.RightArm, rightArm), (Figure.LeftArm, leftArm), (Figure.RightLeg, rightLeg), (Figure.LeftLeg, leftLeg),
            })
            person.Descendant(part)!.Transform.LocalEulerAngles = turn;
        return person;
    }

    // The picture is as large as the house, so that all stand on one line.
    static Picture Front(House house)
    {
        var mesh = house.Build();
        return new($"{house}", () => Lit(new() { mesh }), new Vector2(mesh.Bounds.Size.X, mesh.Bounds.Size.Y + 0.4f), new(6, 0, 0));
    }

    static SceneObject Lit(SceneObject model)
    {
        foreach (var drawer in model.GetAllBelow<MeshDrawer>())
            drawer.Material = bright;
        return model;
    }
}
