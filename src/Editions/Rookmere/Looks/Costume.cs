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
        Add(model, Figure.Head, Hats.Of(Hat.Shape, Hat.Color, fineness));
        Add(model, Extras.IsOnHead(Extra.Shape) ? Figure.Head : Figure.Hips, Extras.Of(Extra.Shape, Extra.Color, fineness));
        return model;
    }

    // All that moves together is one mesh: a crowd is drawn by its parts.
    static void Add(SceneObject model, string part, Mesh? worn)
    {
        if (worn is null)
            return;
        var drawer = model.Descendant(part)!.Get<MeshDrawer>()!;
        drawer.Mesh = new Toy().Add(drawer.Mesh!).Add(worn.Outlined(Toy.Rim)).Build();
    }
}
