/*
 * Holds the plan of each town and turns a scene's name into its map. Names offers the names of
 * Everywhere to the template, and Scene looks the town up by that name and has TownBuilder, or
 * MenuMap for the menu, build it.
 */
namespace Fairground.Rookmere;

/// <summary>All places of the game. A new town is one more table.</summary>
static class Towns
{
    /// <summary>
    /// Five columns and four rows of blocks have six by five crossings: f is the street along the
    /// eastern edge, and row 5 the southern one. As a block, c3 is the park; as a crossing, it is
    /// that park's north-west corner.
    /// </summary>
    public static readonly Town Saltwick = new("Saltwick", """
        ~ L ~ ~ ~
        S H M G H
        Q H P B S
        H S K H C
        """)
    {
        Starts = "c3",
        Van = "b1 e3",
        Traffic = "a2 c4 c2 f4 a4 c5 c4 f5",
        Rings = "c3 c4 b3",
        Land = 0xE8D9A8,
        Wall = 0xF2EBDD,
        Countryside = Countryside.Beach,
        IsHarbour = true,
    };

    /// <summary>
    /// The van drives round the outermost streets, a1 to f5, so the cars keep to columns b to e and
    /// rows 2 to 4.
    /// </summary>
    public static readonly Town Brambury = new("Brambury", """
        H S H G H
        S ~ L ~ S
        B P Q P C
        H M S K H
        """)
    {
        Starts = "c3",
        Van = "a1 f5",
        Traffic = "b2 c3 c2 e3 b3 c4 c3 e4",
        Rings = "c4 d4 c3",
        Wall = 0x6DB35A,
        Countryside = Countryside.Farmland,
    };

    public static readonly Town Kestrel = new("Kestrel Heights", """
        T S T C H K
        G T L B S H
        H M ~ ~ P T
        S K H S H G
        """)
    {
        Starts = "d4",
        Van = "b2 f4",
        Traffic = "a1 d3 d1 g3 a3 d5 d3 g5",
        Rings = "c2 e2 f3",
        Land = 0xB9C4CE,
        Wall = 0x9AA6BC,
        Countryside = Countryside.Mountains,
    };

    /// <summary>The first match: from west to east, with one thing to learn in each part.</summary>
    public static readonly Town BackLane = new("Back Lane", """
        H S H
        Q P K
        """) { Starts = "a2", Doors = "b1 c1", Wall = 0x6DB35A, Countryside = Countryside.Farmland };

    /// <summary>Behind the menu: the own group stands on its square.</summary>
    public static readonly Town Menu = new("Rookmere", """
        T L T
        S H S
        T Q T
        """) { Starts = "b3", Wall = 0x6DB35A, Sky = Color.Hex(0x8AD4F5) };

    /// <summary>Those of the matches.</summary>
    public static IReadOnlyList<Town> All => [Saltwick, Brambury, Kestrel];

    /// <summary>
    /// BackLane and Menu need scenes too, but stay out of All, for each town there gets a sign in
    /// the menu.
    /// </summary>
    static IEnumerable<Town> Everywhere => [.. All, BackLane, Menu];

    static IEnumerable<string> Names => Everywhere.Select(town => town.Name);

    /// <summary>
    /// A name that no town has gives null.
    /// </summary>
    [Template("Scenes/Towns/*", Names = nameof(Names))]
    static SceneObject? Scene(string name) => Everywhere.FirstOrDefault(place => place.Name == name) is { } town
        ? new SceneObject { town == Menu ? MenuMap.Build() : TownBuilder.Map(town) }
        : null;
}
