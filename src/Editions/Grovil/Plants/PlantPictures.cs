/*
 * Draws a plant's icon at a given level when asked for it by name, and makes the paths by which it
 * is asked for. Names lists what can be asked for, and Icon turns such a name back into a plant
 * and a level. Draw then lets PlantShapes lay down the outline and adds face, blossoms and crown
 * in the order of the levels. Names and lookup both derive from PlantTable.Beds and no state is
 * kept.
 */
namespace Fairground.Grovil;

/// <summary>
/// Every plant at every level. Each level adds to the one before: 1 a second leaf, 2 open eyes, 3 blossoms, 4 a crown.
/// </summary>
static class PlantPictures
{
    const string Folder = "UI/Icons/Plants";
    const uint Ink = 0x2A2150;
    const int HighestLevel = 4;

    /// <summary>The plant at its first level; the others add ".1" to ".4". Whatever lives has "animal" in its path.</summary>
    public static string PathOf(Plant plant) => $"{Folder}/icon_{(plant.Shape == Shape.Guest ? "animal_" : "")}{plant.Name}";

    /// <inheritdoc cref="PathOf(Plant)"/>
    public static string PathOf(string icon, int level) => level > 0 ? $"{icon}.{Math.Min(level, HighestLevel)}" : icon;

    /// <summary>
    /// Yields ten names a plant, five levels each with its shadow, cut to what follows the folder
    /// and its slash: "icon_carrot.2" and "shadow_carrot.2".
    /// </summary>
    static IEnumerable<string> Names =>
        from plant in PlantTable.Beds.SelectMany(bed => bed)
        from level in Enumerable.Range(0, HighestLevel + 1)
        from path in (string[])[PathOf(PathOf(plant), level)]
        from name in (string[])[path, ShadowOf(path)]
        select name[(Folder.Length + 1)..];

    /// <summary>On the ground below the plant.</summary>
    public static string ShadowOf(string icon) => icon.Replace("icon", "shadow");

    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture? Icon(string name)
    {
        if (name.StartsWith("shadow"))
            return Ground.Shadow;
        var parts = name.Split('.');
        var plant = PlantTable.Beds.SelectMany(bed => bed).FirstOrDefault(plant => PathOf(plant).EndsWith($"/{parts[0]}"));
        return plant is null ? null : Draw(plant, parts.Length > 1 ? int.Parse(parts[1]) : 0);
    }

    static Picture Draw(Plant plant, int level)
    {
        var sketch = new Sketch(100, 116, 5);
        var face = PlantShapes.Draw(sketch, plant, level);
        if (level >= 2 && plant.Shape != Shape.Guest)
            DrawFace(sketch, face);
        // The colour hangs on the position in the enum: Root is 0 and gets white, Bulb is 1 and
        // gets pink.
        if (level >= 3)
            DrawBlossoms(sketch, isPink: (int)plant.Shape % 2 == 1);
        if (level >= 4)
            DrawCrown(sketch, plant.Shape);
        return sketch.ToPicture($"{plant.Name} {level}");
    }

    static void DrawFace(Sketch sketch, Face face)
    {
        var (x, y, size) = face;
        // Eyes stop shrinking at a size of 0.8: on the pea, size 0.55, their radius stays 3.68
        // instead of 2.53, while their distance does scale, to 6.6.
        var (apart, eye) = (12 * size, 4.6f * MathF.Max(0.8f, size));
        sketch.Flat(Sketch.Ellipse(x - apart, y, eye, eye * 1.25f) + Sketch.Ellipse(x + apart, y, eye, eye * 1.25f), Ink)
            .Flat(Gleam(x - apart) + Gleam(x + apart), 0xFFFFFF)
            .Stroke($"M{x - 5 * size} {y + 6 * size}Q{x} {y + 12 * size} {x + 5 * size} {y + 6 * size}", Ink, 3.2f)
            .Flat(Cheek(x - apart * 1.65f) + Cheek(x + apart * 1.65f), 0xFF5F7A, 0.55f);

        string Gleam(float of) => Sketch.Circle(of + eye * 0.35f, y - eye * 0.45f, eye * 0.4f);

        string Cheek(float at) => Sketch.Ellipse(at, y + 7 * size, 4 * size, 2.6f * size);
    }

    static void DrawBlossoms(Sketch sketch, bool isPink)
    {
        foreach (var (x, y) in ((float, float)[])[(13, 99), (87, 101)])
        {
            // All ink circles go down before the coloured ones, so the 2.4 of ink left over shows
            // round the whole blossom and not between its petals.
            sketch.Flat(Petals(7.2f), Ink)
                .Flat(Petals(4.8f), isPink ? 0xFFC4DFu : 0xFFFFFF)
                .Flat(Sketch.Circle(x, y, 3.8f), 0xFFB92E);

            string Petals(float radius) => string.Concat(Enumerable.Range(0, 5).Select(number =>
            {
                var (sin, cos) = MathF.SinCos(number * MathF.Tau / 5);
                return Sketch.Circle(x + 6 * sin, y - 6 * cos, radius);
            }));
        }
    }

    static void DrawCrown(Sketch sketch, Shape shape)
    {
        // The height of the side tips; the middle one is 4 higher and the base 20 lower. Smaller
        // is higher up, so tall shapes get 3 or 4 and the rest, animals included, 14.
        var y = shape switch
        {
            Shape.Root or Shape.Bulb or Shape.Cob or Shape.Tree => 4,
            Shape.Flower or Shape.Cup or Shape.Mushroom => 3,
            _ => 14,
        };
        sketch.Solid($"M33 {y + 20}L30 {y}L42 {y + 9}L50 {y - 4}L58 {y + 9}L70 {y}L67 {y + 20}Z", 0xFFC531, 3)
            .Flat(Sketch.Circle(50, y + 13, 3), 0xF2487A);
    }
}
