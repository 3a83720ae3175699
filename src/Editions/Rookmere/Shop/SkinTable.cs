namespace Fairground.Rookmere;

/// <summary>All outfits. Their order is that of <see cref="Costumes"/>, and the number of each is the level that unlocks it.</summary>
static class SkinTable
{
    const string Icons = "UI/Icons/Skins/", Locked = "_lock";

    public const string Skater = "units.skater";

    /// <summary>Whoever isn't unlocked yet stands in the shade: one sees what to look forward to, and that it isn't there yet.</summary>
    public static readonly Color Shade = Color.Hex(0x948CB6);

    public static ReferenceUnitsPellix Table
    {
        get
        {
            var table = new ReferenceUnitsPellix();
            foreach (var (number, costume) in Costumes.All.Index())
            {
                var (id, isForSale) = ($"units.{costume.Name.ToLowerInvariant()}", number < Costumes.ForSale.Length);
                table[id] = new()
                {
                    Name = $"{id}.name",
                    Icon = Icons + costume.Name,
                    TemplatePath = Costumes.PathOf(costume),
                    MeshHQ = Costumes.FinePathOf(costume),
                    Order = number,
                    IsDefault = number == 0,
                    IsNeutral = costume.Name == "Townie",
                    IsCop = costume.Name == "Officer",
                    Draw = isForSale,
                    TypeUnit = costume.Price switch { < 1000 => "", < 5000 => ColorSet.Rare, _ => ColorSet.Splendid },
                    ObjectGroup = isForSale ? ObjectGroup.None : ObjectGroup.Uniform,
                    PriceResource = new(CommonRecords.Money, costume.Price)
                    {
                        Id = costume.Price > 0 ? $"{id}.price" : "",
                        Category = "skins",
                    },
                };
            }
            return table;
        }
    }

    static IEnumerable<string> Names => Costumes.All.SelectMany(costume => new[] { costume.Name, costume.Name + Locked });

    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? Icon(string name)
    {
        var isLocked = name.EndsWith(Locked, StringComparison.Ordinal);
        var wanted = isLocked ? name[..^Locked.Length] : name;
        if (Costumes.All.FirstOrDefault(costume => costume.Name == wanted) is not { } costume)
            return null;
        // Pictures are drawn on many threads at once, but only one may copy a template.
        var model = Resources.Load<SceneObject>(Costumes.PathOf(costume))!.CopyLoose();
        if (isLocked)
            model.Darken(Shade);
        return new Picture(name, () => model, new(70, 100), new(8, 160, 0));
    }

    /// <summary>Takes light and colour from somebody.</summary>
    public static void Darken(this SceneObject model, Color color)
    {
        foreach (var drawer in model.GetAllBelow<MeshDrawer>())
            drawer.Tint = color;
    }
}
