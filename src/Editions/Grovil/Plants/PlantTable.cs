/*
 * Holds the list of plants and turns it into the game's ReferencePlants. Beds is the source: a row
 * gives a plant's name, outline and colours, while its bed and place decide group, rarity, water
 * and what is found at the start. Table walks the beds, and Design fills each entry with the help
 * of Life for movement and SoundOf for the harvest. PlantPictures reads the same rows to draw the
 * icons, so an edit here changes both data and pictures.
 */
namespace Fairground.Grovil;

/// <summary>The outline of a plant: how it is drawn, how many stand in a bed and how they move.</summary>
enum Shape
{
    /// <summary>
    /// The order counts: blossoms are pink for odd positions, so a shape put in between recolours
    /// those after it.
    /// </summary>
    Root,
    Bulb,
    Leaves,
    Pod,
    Fruit,
    Berries,
    Gourd,
    Cob,
    Flower,
    Cup,
    Lily,
    Mushroom,
    Cactus,
    Tree,

    /// <summary>An animal that lives in the bed.</summary>
    Guest,
}

/// <param name="Name">Of its id, its picture and its text.</param>
/// <param name="Form">What varies within a shape: how wide, or which kind.</param>
sealed record Plant(string Name, Shape Shape, uint Main, uint Second, float Form = 1);

/// <summary>All plants, six for each bed. The first of a bed opens with it, the last is the rarest.</summary>
static class PlantTable
{
    const uint Leaf = 0x5FC24A;
    const uint Dark = 0x3A9A4A;

    /// <summary>The pond.</summary>
    const int WaterBed = 5;

    /// <summary>
    /// Positions carry meaning. The bed's index becomes its Group and feeds RarityOf and WaterBed,
    /// so a bed inserted before the pond would move the water to another one. The place looks up
    /// foundAtStart, which has six entries; a seventh plant in a bed would run past its end and
    /// throw. Names must differ across all beds, since id and picture are found by name.
    /// </summary>
    public static readonly Plant[][] Beds =
    [
        // Kitchen bed
        [
            new("carrot", Shape.Root, 0xFF8A2B, Leaf, 0.8f),
            new("radish", Shape.Root, 0xF2487A, Leaf, 1.2f),
            new("beet", Shape.Root, 0xA62B6B, 0x7FB03E, 1.35f),
            new("onion", Shape.Bulb, 0xE9A348, Leaf),
            new("potato", Shape.Gourd, 0xD9A766, Leaf, 0.8f),
            new("turnip", Shape.Root, 0xFFD44F, Leaf, 1.45f),
        ],
        // Salad
        [
            new("tomato", Shape.Fruit, 0xF4453A, Leaf),
            new("cabbage", Shape.Leaves, 0x9BD65B, 0xC9EE8C),
            new("pea", Shape.Pod, 0x63C84B, 0xA5E86F),
            new("chilli", Shape.Pod, 0xEE3B34, Leaf, 0),
            new("aubergine", Shape.Pod, 0x7A45B5, Leaf, 2),
            new("redCabbage", Shape.Leaves, 0x9C5BC0, 0xD39BE8),
        ],
        // Berries
        [
            new("strawberry", Shape.Fruit, 0xF23A4E, Leaf, 2),
            new("blueberry", Shape.Berries, 0x4B6FE0, Dark),
            new("raspberry", Shape.Berries, 0xF0517F, Dark),
            new("gooseberry", Shape.Berries, 0xB4D84A, Dark),
            new("cherry", Shape.Fruit, 0xD11F45, Leaf, 3),
            new("grapes", Shape.Berries, 0x8B52C9, Dark, 2),
        ],
        // Field
        [
            new("maize", Shape.Cob, 0xFFD23C, 0x74C44B),
            new("pumpkin", Shape.Gourd, 0xFF9330, Dark, 1.2f),
            new("melon", Shape.Gourd, 0xF6D35B, Leaf),
            new("watermelon", Shape.Gourd, 0x3FA857, 0x1F7A41, 1.1f),
            new("sunflower", Shape.Flower, 0xFFC62E, 0xB9793F, 12),
            new("hen", Shape.Guest, 0xFFF3E0, 0xF2483F, 0),
        ],
        // Flowers
        [
            new("tulip", Shape.Cup, 0xF4507A, Leaf),
            new("daisy", Shape.Flower, 0xFFFFFF, 0xFFC62E, 10),
            new("cornflower", Shape.Flower, 0x4F7DF0, 0x9FB8FF, 9),
            new("poppy", Shape.Flower, 0xF0433A, 0xFFD27A, 5),
            new("crocus", Shape.Cup, 0x9A6BF0, Leaf),
            new("rabbit", Shape.Guest, 0xD9CFE6, 0xFF9DB2, 1),
        ],
        // Pond
        [
            new("waterLily", Shape.Lily, 0xFF9CC4, 0x3FAF6A),
            new("lotus", Shape.Lily, 0xFFF0F6, 0x3FAF6A),
            new("blueLily", Shape.Lily, 0x7DB4FF, 0x2F9A78),
            new("reed", Shape.Cob, 0x9A5B34, 0x5FB052, 0),
            new("yellowIris", Shape.Cup, 0xFFD84A, Dark),
            new("duckling", Shape.Guest, 0xFFDB45, 0xFF8A2A, 2),
        ],
        // Wood
        [
            new("chanterelle", Shape.Mushroom, 0xFFB13D, 0xFFD78A, 0),
            new("porcini", Shape.Mushroom, 0xB5713D, 0xFFF0D8),
            new("flyAgaric", Shape.Mushroom, 0xEF3E36, 0xFFF6EA, 2),
            new("appleTree", Shape.Tree, 0x5DBB4A, 0xF2443C),
            new("fir", Shape.Tree, 0x2F9463, 0xFFC531, 0),
            new("hedgehog", Shape.Guest, 0x9C7355, 0xFFE3C2, 3),
        ],
        // Glasshouse
        [
            new("cactus", Shape.Cactus, 0x4FB56A, 0xFF6FA3),
            new("pineapple", Shape.Cob, 0xFFB22E, 0x3FAE5C, 2),
            new("dragonFruit", Shape.Fruit, 0xF0479A, 0x7FD25B, 4),
            new("orangeTree", Shape.Tree, 0x3FA85A, 0xFF9A2E),
            new("orchid", Shape.Flower, 0xD98BF2, 0xFFE04A, 5.5f),
            new("chameleon", Shape.Guest, 0x59C9A5, 0xFFD24A, 4),
        ],
        // Legends
        [
            new("goldenApple", Shape.Fruit, 0xFFC92E, 0x6FE0B0),
            new("moonflower", Shape.Flower, 0xBFD4FF, 0x8FA2FF, 8),
            new("starPumpkin", Shape.Gourd, 0x6A5BE0, 0xFFD84A, 1.2f),
            new("fireTulip", Shape.Cup, 0xFF6A2B, 0xFFC531),
            new("rainbowCap", Shape.Mushroom, 0x3FC4E8, 0xFFF0FA, 3),
            new("littleDragon", Shape.Guest, 0x7BCB4E, 0xFF8A4A, 5),
        ],
    ];

    /// <summary>Pieces that a new player has already, by the plant's place in its bed: three of the fifth, two of the sixth.</summary>
    static readonly long[] foundAtStart = [0, 0, 0, 0, 0b111, 0b11];

    public static ReferencePlants Table
    {
        // Builds a new ReferencePlants with all its entries on every read, so hold on to one
        // result where the same objects are needed.
        get
        {
            // The lists must fit together: profit bonuses, colours and border colours have five
            // entries, one for each level from 0 to 4 that PlantPictures draws, and the rarity
            // colours four, one for each result of RarityOf.
            var table = new ReferencePlants
            {
                PlantCountIntervalsMods = [10, 50, 200, 500],
                // No more than these: growth feeds on itself, and levels off only because this list ends.
                PlantCountProfitMods = [25, 100, 300, 400, 600, 800, 1000],
                PlantLevelsPartsCount = [4, 4, 9, 16],
                PlantLevelsProfitBonuses = [0, 0.5f, 1.5f, 4, 9],
                FencesSprites = Ground.FencePaths,
                PlantLevelsIcons = LevelIcons.Paths,
                PlantLevelsColors = Colors(0xF3E3C0, 0x9BDD72, 0x7CC8FA, 0xBE9BF5, 0xFFCF4A),
                PlantLevelsColorsBorder = Colors(0xC9AE7C, 0x4FA83A, 0x2F8FD8, 0x7E52D0, 0xE08A14),
                PlantRaritiesColors = Colors(0x4A9E32, 0x2F83D0, 0x8E4AD6, 0xD9760A),
            };
            foreach (var (bed, plants) in Beds.Index())
            {
                // place runs from 0 to 5 and picks the pieces found at the start, one bit for
                // each: none for the first four plants, 0b111 for the fifth, 0b11 for the sixth.
                foreach (var (place, plant) in plants.Index())
                    table[IdOf(bed, place)] = Design(plant, bed, foundAtStart[place]);
            }
            return table;
        }
    }

    /// <summary>
    /// Rests on the name: IdOf(0, 2) is "plants.beet", and the beet keeps that id if it moves to
    /// another place. A bed or place outside Beds throws.
    /// </summary>
    public static string IdOf(int bed, int place) => $"plants.{Beds[bed][place].Name}";

    /// <summary>Common for the first three beds, then uncommon, rare and legendary.</summary>
    public static int RarityOf(int bed) => bed < 3 ? 0 : bed < 6 ? 1 : bed < 8 ? 2 : 3;

    static List<Color> Colors(params uint[] colors) => [.. colors.Select(static color => Color.Hex(color))];

    /// <summary>
    /// Fence and harvest type are the same for all; the rest follows from the row, the bed and
    /// found. The carrot in bed 0 gets the text key "plants.carrot.name", the icon of level 0,
    /// rarity 0 and no water; the water lily in bed 5 gets rarity 1 and water.
    /// </summary>
    static ReferencePlant Design(Plant plant, int bed, long found)
    {
        var (density, animation, power) = Life(plant);
        return new()
        {
            Name = $"plants.{plant.Name}.name",
            Icon = PlantPictures.PathOf(plant),
            Group = bed,
            Rarity = RarityOf(bed),
            UnlockState = found,
            Water = bed == WaterBed,
            SeedsDensity = density,
            SeedsAnimation = animation,
            SeedsAnimationPower = power,
            FenceType = FenceType.CornerTop,
            HarvestType = HarvestType.Clone,
            SoundHarvest = SoundOf(plant),
        };
    }

    /// <summary>
    /// The arms name every shape but Guest, so the last one tells animals apart by name; rabbit,
    /// hedgehog, chameleon and littleDragon share the squeak. A new shape left out here would
    /// squeak as well.
    /// </summary>
    static int SoundOf(Plant plant) => plant.Shape switch
    {
        Shape.Root or Shape.Bulb => Tones.Pluck,
        Shape.Pod or Shape.Leaves => Tones.Snap,
        Shape.Fruit or Shape.Berries => Tones.Pop,
        Shape.Flower or Shape.Cup or Shape.Tree or Shape.Cob or Shape.Cactus => Tones.Rustle,
        Shape.Gourd or Shape.Mushroom => Tones.Knock,
        Shape.Lily => Tones.Splash,
        _ => plant.Name switch { "hen" => Tones.Cluck, "duckling" => Tones.Quack, _ => Tones.Squeak },
    };

    /// <summary>
    /// The density sets the number of plants through PlantPlaces: six for C6, four for C4, three
    /// for C3 and C1003. The hen's arm must stand before the last one, which takes the other
    /// animals and any shape not named above.
    /// </summary>
    static (SeedsImageDensity, SeedsImageAnimation, double Power) Life(Plant plant) => plant.Shape switch
    {
        Shape.Root or Shape.Bulb or Shape.Pod or Shape.Fruit or Shape.Berries =>
            (SeedsImageDensity.C6, SeedsImageAnimation.BouncingRndSynchro, 1),
        Shape.Flower or Shape.Cup or Shape.Cob => (SeedsImageDensity.C6, SeedsImageAnimation.SwingingRndSynchro, 1),
        Shape.Leaves or Shape.Gourd or Shape.Lily or Shape.Mushroom =>
            (SeedsImageDensity.C4, SeedsImageAnimation.BouncingRndDelayed, 1),
        Shape.Cactus or Shape.Tree => (SeedsImageDensity.C3, SeedsImageAnimation.Swinging, 0.3),
        _ when plant.Name == "hen" => (SeedsImageDensity.C1003, SeedsImageAnimation.RunRndDelayed, 0.3),
        _ => (SeedsImageDensity.C1003, SeedsImageAnimation.Walk2Bounce, 0.3),
    };
}
