using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The city and its people as pictures show them, for pages that have no city behind them.</summary>
static class Postcards
{
    static readonly Mesh loot = new Toy { Fineness = 2 }
        .Ball(0xD09A5E, 0.7f, default, new(1, 1.06f, 0.92f))
        .Tube(0x9A6234, 0.24f, 0.2f, new(0, 0.72f, 0))
        .Cone(0xD09A5E, 0.2f, 0.36f, 0.3f, new(0, 0.94f, 0))
        .Tube(Toy.Gold, 0.34f, 0.16f, new(0.2f, 0.3f, 0.54f), 0.05f, new(62, 0, -20), 16)
        .Build().Outlined(Toy.Rim);

    /// <summary>In bright light: nothing else on a picture throws it back.</summary>
    static readonly Material bright = new() { Glow = 0.22f };

    /// <summary>As one sees them from across the street, no two alike.</summary>
    public static Picture[] Houses { get; } =
    [
        Front(new(8, 6, 4, 3, HasShop: false)), Front(new(10, 6, 2, 0, HasShop: true)), Front(new(8, 6, 3, 2, HasShop: false)),
        Front(new(9, 6, 2, 4, HasShop: true)), Front(new(7, 6, 3, 0, HasShop: false)), Front(new(10, 6, 2, 1, HasShop: true)),
        Front(new(8, 6, 4, 5, HasShop: false)), Front(new(9, 6, 2, 3, HasShop: true)),
    ];

    /// <summary>Everybody wants what he has.</summary>
    public static Picture Hero { get; } = new("hero", BuildHero, new(100, 100), new(5, -140, 0));

    public static Picture Note { get; } = new("note", () => Lit(PickupModels.Of(BonusType.Money)), new(100, 70), new(50, 30, 0));

    public static Picture[] Runners { get; } = [Runner(Costumes.ForSale[3]), Runner(Costumes.ForSale[5])];

    /// <summary>Of all whose clothes one can buy, in that order.</summary>
    public static Picture[] Faces { get; } = [.. Costumes.ForSale.Select(Face)];

    public static Picture Car { get; } = new("car", () => Lit(CarModels.Build(CarModels.Patrol)), new(190, 100), new(7, -112, 0));

    static SceneObject BuildHero()
    {
        var hero = Posed(Costumes.ForSale[0], new(-24, 0, 142), new(26, 0, -40), new(-46, 0, 0), new(44, 0, 0));
        hero.Descendant(Figure.LeftArm)!.Add(new SceneObject("Loot", new(0, -1.3f, 0)) { loot });
        return Lit(hero);
    }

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
