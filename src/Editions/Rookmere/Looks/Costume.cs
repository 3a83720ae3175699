namespace Fairground.Rookmere;

/// <summary>
/// A person is one line: colours first, then what makes the outline, because from above one knows people by that.
/// </summary>
/// <param name="Price">In money. 0: not for sale.</param>
sealed record Costume(
    string Name, uint Shirt, uint Trousers = 0x34406E, uint Hair = 0x4A2A20, uint Skin = 0xF3C6A0,
    (Hat Shape, uint Color) Hat = default, uint? Vest = null, (Extra Shape, uint Color) Extra = default, int Price = 0)
{
    /// <summary>A whole person, to be copied.</summary>
    /// <param name="fineness">2 for somebody who is seen from near.</param>
    public SceneObject Model(int fineness = 1)
    {
        var model = Figure.Of(new Outfit(Shirt, Trousers, Hair, Skin, Vest), fineness: fineness);
        Add(model, Figure.Head, Face());
        Add(model, Figure.Head, Hats.Of(Hat.Shape, Hat.Color, fineness)?.Outlined(Toy.Rim));
        var carrier = Extras.IsOnHead(Extra.Shape) ? Figure.Head : Figure.Hips;
        Add(model, carrier, Extras.Of(Extra.Shape, Extra.Color, fineness)?.Outlined(Toy.Rim));
        return model;
    }

    /// <summary>Brows and a smile, as flat as paint.</summary>
    Mesh Face()
    {
        const uint lips = 0x9A4440;
        const float front = 0.437f;
        return new Toy()
            .OnBothSides((face, side) => face
                .Add(MeshShapes.Upright(0.2f, 0.05f), Toy.Shade(Hair, -0.25f), new(0.2f * side, 0.55f, front), new(0, 180, 7 * side))
                .Add(MeshShapes.Upright(0.1f, 0.045f), lips, new(0.115f * side, 0.215f, front), new(0, 180, -32 * side)))
            .Add(MeshShapes.Upright(0.17f, 0.045f), lips, new(0, 0.19f, front), new(0, 180, 0))
            .Build();
    }

    // All that moves together is one mesh: a crowd is drawn by its parts.
    static void Add(SceneObject model, string part, Mesh? worn)
    {
        if (worn is null)
            return;
        var drawer = model.Descendant(part)!.Get<MeshDrawer>()!;
        drawer.Mesh = new Toy().Add(drawer.Mesh!).Add(worn).Build();
    }
}
