/*
 * Makes the people of the road from one table of outfits. Those at the stop are built directly,
 * with a suitcase and the Waving that later lets them get out. Strollers are templates named by
 * their place in the table, which Walker and Latecomer load and hand to a SimpleMover as its
 * choice of figures.
 */
namespace Fairground.Rovanta;

/// <summary>Who waits at the stop, and who strolls beside the road.</summary>
static class Travellers
{
    const float Height = 1.75f;

    /// <summary>Metres a second.</summary>
    const float Stroll = 1.4f;

    /// <summary>
    /// Both boxes are centred below the origin, so that the case hangs from the hand it is added
    /// to.
    /// </summary>
    static readonly Mesh suitcase = new MeshBuilder()
        .Box(Color.Hex(0xB9774A), new(0.34f, 0.62f, 0.86f), new(0, -0.4f, 0), 0.1f)
        .Box(Color.Hex(0x2A2347), new(0.1f, 0.12f, 0.3f), new(0, -0.04f, 0), 0.04f)
        .Build().Outlined(0.045f);

    static readonly Outfit[] outfits =
    [
        new(Shirt: 0xFF5F8A, Trousers: 0x2B3263), new(0x49C79A, 0x8A5A3C, Hair: 0xD98A3A),
        new(0x7A5FE0, 0xF6F2FF, Hair: 0x2A2347, Skin: 0xA86B48),
        new(0xFFF6E2, 0x3E7FA8, Hair: 0xE9E4F0, Cap: 0xE8475B), new(0xF08A3C, 0x34406E, Hair: 0x3A2318, Skin: 0xD49A6E),
    ];

    static IEnumerable<string> Names => outfits.Select((_, number) => $"{number}");

    /// <summary>Each has a suitcase, and a hand free to wave with.</summary>
    public static IEnumerable<SceneObject> All => outfits.Select(outfit =>
    {
        // Runs anew whenever the sequence is gone through, so each pass builds fresh figures. The
        // outfit's figure must have a hand.
        var traveller = Figure.Of(outfit, Height);
        traveller.Descendant(Figure.Hand)!.Add(suitcase);
        return new SceneObject("Passenger") { traveller, new Waving() };
    });

    /// <summary>
    /// With five outfits the names run from 0 to 4: "4" gives the last one, "5" or a word gives
    /// null.
    /// </summary>
    [Template("Prefabs/Strollers/*", Names = nameof(Names))]
    static SceneObject? Stroller(string name) =>
        int.TryParse(name, out var number) && number < outfits.Length ? Figure.Of(outfits[number], Height) : null;

    /// <summary>Goes up and down between points beside the road.</summary>
    public static SceneObject Walker(IEnumerable<SceneObject> points)
    {
        // The mover and the child object that holds the points must share this one instance.
        var way = new Way { Mode = PatrolMode.PingPong };
        return new SceneObject("Walker")
        {
            new SimpleMover { Way = way, Speed = Stroll, RandomObjects = Strollers },
            new SceneObject("Way") { way, points },
        };
    }

    /// <summary>Comes along to wait there as well.</summary>
    public static SceneObject Latecomer(SceneObject stop) => new("Latecomer")
    {
        new SimpleMover { Target = stop.Transform, Speed = Stroll, RandomObjects = Strollers },
    };

    static SceneObject[] Strollers => [.. Names.Select(name => Resources.Load<SceneObject>($"Prefabs/Strollers/{name}")!)];
}
