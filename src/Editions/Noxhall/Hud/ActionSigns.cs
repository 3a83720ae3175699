/*
 * Draws the icons of actions and serves them as resources. IconOf builds the path of a deed, Names
 * lists the names that can be asked for under the folder, and Sign turns such a name back into a
 * picture. Sign looks first among the finished frames, then among the drawings in signs. Paths and
 * lookups share Folder, Prefix and Disabled, so these must change together.
 */
namespace Fairground.Noxhall;

/// <summary>What the buttons beside things show: what one can do there.</summary>
static class ActionSigns
{
    const string Folder = "UI/Icons/Actions/", Prefix = "icon_action_", Disabled = "_disabled";

    /// <summary>The rings of what one side alone can do.</summary>
    public const string Survivor = Folder + Prefix + "border_amber", Maniac = Folder + Prefix + "border_red";

    const uint Amber = 0xFFC24A, Steel = 0xB8C8E8, Blood = 0xE8505A, Bone = 0xF6E9D0, Wood = 0xA8683A, Grey = 0x6A7494;

    /// <summary>
    /// Holds functions, so a sign is drawn when Sign is asked for it, while the frames are built
    /// along with the class. The keys are part of the resource names and match by exact case.
    /// </summary>
    static readonly Dictionary<string, Func<Sketch>> signs = new()
    {
        ["crash"] = () => new Sketch()
            .Solid(Sketch.Box(56, 30, 38, 50, 16), Steel)
            .Solid(Sketch.Box(6, 20, 62, 60, 8), Amber)
            .Solid(Sketch.Box(2, 78, 96, 14, 5), Grey, 3)
            .Solid("M30 4L62 38L46 43L68 88L16 48L34 43Z", Blood, 3),
        ["door"] = () => new Sketch()
            .Solid(Sketch.Box(22, 8, 56, 84, 6), Wood)
            .Line("M40 10V90M60 10V90")
            .Solid("M46 20L70 44L56 48L74 80L38 52L52 48Z", Blood, 3),
        ["repair"] = () => new Sketch()
            .Solid(
                "M20 88Q10 82 16 72L48 42Q42 22 58 12Q68 6 78 10L64 24L68 36L80 40L92 26Q96 46 82 56Q70 62 60 56L30 88Q24 92 20 88Z",
                Steel),
        ["switch"] = () => new Sketch().Solid("M58 6L18 56H44L36 94L82 40H54Z", Amber).Light("M52 22L34 46"),
        ["leave"] = () => new Sketch().Solid(Sketch.Box(12, 10, 44, 80, 6), Wood).Solid("M40 40H64V22L94 50L64 78V60H40Z", Amber),
        ["free"] = () => new Sketch()
            .Solid("M32 30A20 20 0 1 0 46 62L74 90L88 88L86 76L78 74L78 66L70 64L60 50A20 20 0 0 0 32 30Z", Amber)
            .Flat(Sketch.Circle(32, 44, 7), 0x3A2A50),
        ["carry"] = () => new Sketch()
            .Solid("M36 26Q12 48 14 76Q16 92 50 92Q84 92 86 76Q88 48 64 26Z", 0xC89A62)
            .Solid("M34 10Q50 20 66 10L62 28H38Z", 0xC89A62, 3)
            .Bar("M36 28H64", Blood, 7),
        ["upgrade"] = () => new Sketch()
            .Solid(Sketch.Box(18, 44, 64, 46, 10), Steel)
            .Stroke("M32 44V32Q50 4 68 32V44", Steel, 10)
            .Flat(Sketch.Circle(50, 64, 8), 0x2A2040),
        ["take"] = () => new Sketch()
            .Solid("M50 44Q30 34 36 8Q62 10 56 42Q84 26 94 46Q84 66 56 56Q66 84 44 94Q28 80 46 56Q20 66 6 50Q16 30 50 44Z", Steel)
            .Solid(Sketch.Circle(50, 50, 9), Amber, 3),
        ["pump"] = () => new Sketch()
            .Solid(Sketch.Box(34, 40, 32, 50, 8), Blood)
            .Solid(Sketch.Box(24, 8, 52, 14, 7), Steel, 3)
            .Solid(Sketch.Box(45, 18, 10, 26, 3), Steel, 0),
        ["castOff"] = () => new Sketch()
            .Solid("M6 56H94Q84 88 64 88H34Q14 88 6 56Z", Wood)
            .Solid("M52 6V50H88Q80 20 52 6Z", Bone, 3)
            .Bar("M48 8V56", Steel, 5),
    };

    /// <summary>
    /// Each deed gives two names, "door" for one icon_action_door and icon_action_door_disabled.
    /// Frames are added as they stand, since their disabled kinds have keys of their own.
    /// </summary>
    static IEnumerable<string> Names =>
        signs.Keys.SelectMany(static deed => new[] { deed, deed + Disabled }).Concat(frames.Keys).Select(static name => Prefix + name);

    /// <summary>
    /// The deed isn't checked here. For a word that is no key of signs or frames the path is still
    /// built, but Sign answers null.
    /// </summary>
    public static string IconOf(string deed) => Folder + Prefix + deed;

    /// <summary>The ring that fills while one works, and the disc below the sign.</summary>
    static readonly Dictionary<string, Picture> frames = new()
    {
        ["border_green"] = Ring(0x5BE08A),
        ["border_amber"] = Ring(0xFFB03A),
        ["border_red"] = Ring(Blood),
        ["border_disabled"] = Ring(Grey),
        ["bg_green"] = Disc(0x22305C),
        ["bg_disabled"] = Disc(0x1A2240),
    };

    /// <summary>
    /// The name comes without its folder and must begin with Prefix, because its start is cut off
    /// by length and not compared.
    /// </summary>
    [Resource("UI/Icons/Actions/*", Names = nameof(Names))]
    static Picture? Sign(string name)
    {
        // Frames go first: border_disabled also ends in _disabled, and would be cut down to
        // "border" below and not be found.
        if (frames.TryGetValue(name[Prefix.Length..], out var frame))
            return frame;
        var isOn = !name.EndsWith(Disabled, StringComparison.Ordinal);
        // For icon_action_door_disabled, 25 characters long, this takes 12 up to 25 - 9 = 16,
        // which is "door". Both names of a deed thus lead to the same drawing.
        var deed = name[Prefix.Length..(isOn ? name.Length : name.Length - Disabled.Length)];
        return signs.TryGetValue(deed, out var draw) ? draw().ToPicture(name) : null;
    }

    /// <summary>
    /// This path lies outside the folder of actions, so it needs its own entry instead of a name in
    /// Names.
    /// </summary>
    [Resource("UI/Icons/Quests/icon_quest_ready_survivor")]
    static Picture ReadySurvivor() => new Sketch()
        .Solid(Sketch.Circle(50, 50, 44), 0x3DB85A)
        .Bar("M28 52L44 68L74 34", Bone, 11)
        .ToPicture("ready survivor");

    [Resource("UI/Icons/Quests/icon_quest_ready_maniac")]
    static Picture ReadyManiac() => new Sketch()
        .Solid(Sketch.Circle(50, 50, 44), Blood)
        .Bar("M28 52L44 68L74 34", Bone, 11)
        .ToPicture("ready maniac");

    /// <summary>
    /// A stroke of 15 round a radius of 42 reaches out to 49.5, about as far as the disc of 49 that
    /// lies below. The colour in the name tells the rings apart.
    /// </summary>
    static Picture Ring(uint color) => new Sketch().Stroke(Sketch.Circle(50, 50, 42), color, 15).ToPicture($"ring {color:x}");

    static Picture Disc(uint color) => new Sketch().Flat(Sketch.Circle(50, 50, 49), color).ToPicture($"disc {color:x}");
}
