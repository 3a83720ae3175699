/*
 * Draws the icons of tasks, abilities and settings from code. One dictionary maps a short key to a
 * function that makes a sketch. Three listing properties offer names to the resource patterns, and
 * Task, Ability and Number cut each name back to its key and pass it to Sign. Figures that several
 * signs share are methods of their own, and a sign may add strokes to what they return. A key must
 * therefore match the end of a record's id exactly, capitals included.
 */
namespace Fairground.Noxhall;

/// <summary>What stands for a task, an ability or a number: simple things in the colours of the night.</summary>
static class Signs
{
    /// <summary>
    /// Plain numbers, as the sketches take them. Amber, Red and Bone repeat the Amber, Red and
    /// Cream of Theme, so a change of palette has to be made in both places.
    /// </summary>
    const uint
        Amber = 0xE8A33C, Red = 0xD8503C, Moon = 0xA8C8F0, Bone = 0xF6E9D0, Wood = 0x9A6A44, Iron = 0x8A94AC, Green = 0x58B08A,
        Violet = 0xB27AD8;

    /// <summary>The last words of what they stand for.</summary>
    static readonly Dictionary<string, Func<Sketch>> signs = new()
    {
        ["repairGeneratorsSession"] = Bulb,
        ["killSession"] = Skull,
        ["killAllIn3Minutes"] = () => Skull().Stroke("M14 92L30 76", Red, 8).Stroke("M86 92L70 76", Red, 8),
        ["wound"] = Cuts,
        ["knockdowns"] = () => Person(Iron).Turned(78),
        ["getWounded"] = () => new Sketch().Solid("M50 8Q82 48 78 66Q72 90 50 90Q28 90 22 66Q18 48 50 8Z", Red).Light("M36 62Q38 76 48 80"),
        ["upgradeCharacter"] = () => Person(Amber).Solid("M68 44L86 24L98 44H90V62H76V44Z", Green, 3),
        ["mUnitFemale"] = () => new Sketch()
            .Solid("M26 52Q26 18 50 18Q74 18 74 52Z", 0xF2D68A)
            .Solid("M4 54Q50 34 96 54Q50 76 4 54Z", 0xF2D68A)
            .Flat("M28 44Q50 36 72 44V50Q50 42 28 50Z", Red),
        ["mUnitMale"] = () => new Sketch()
            .Solid("M18 66Q14 20 50 18Q86 20 82 66Z", Green)
            .Solid(Sketch.Box(12, 62, 76, 20, 9), 0x2F7A62)
            .Solid(Sketch.Circle(50, 16, 9), Bone, 3),
        ["sprint50"] = Shoe,
        ["levelUpAccount"] = () => new Sketch().Solid(Sketch.Star(50, 52, 46, 21), 0xFFC766).Light("M50 26V40"),
        ["2doors5seconds"] = Door,
        ["2000ExpSession"] = () => new Sketch().Solid("M50 6L92 50L50 94L8 50Z", Moon).Light("M50 22L28 46"),
        ["escapeIn3Minutes"] = () => new Sketch()
            .Solid("M8 90V30H20V90ZM80 90V30H92V90Z", Wood)
            .Line("M20 44H46M20 58H46M20 72H46")
            .Solid("M48 62L68 40V52H90V72H68V84Z", Green, 3),

        ["healing"] = () => new Sketch().Solid("M36 10H64V36H90V64H64V90H36V64H10V36H36Z", Red).Light("M46 22V44"),
        ["concentration"] = () => new Sketch()
            .Solid("M4 50Q50 2 96 50Q50 98 4 50Z", Bone)
            .Flat(Sketch.Circle(50, 50, 21), 0x5A8AD0)
            .Flat(Sketch.Circle(50, 50, 10), 0x131A2C),
        ["sprint"] = Shoe,
        ["ironWill"] = () => new Sketch().Solid("M50 6L90 20V52Q90 80 50 95Q10 80 10 52V20Z", Iron).Light("M24 30V52"),
        ["inspiration"] = () => new Sketch()
            .Solid("M30 92V58Q18 50 22 34L32 40V18H42V38L46 10H56L56 38L64 14L74 18L70 44Q82 40 84 46L70 70V92Z", 0xF0C09A),
        ["vitality"] = () => new Sketch()
            .Solid("M50 90L14 54Q2 34 18 20Q36 8 50 30Q64 8 82 20Q98 34 86 54Z", Red)
            .Light("M24 34Q26 24 36 24"),
        ["alert"] = Bell,
        ["alertMan"] = () => Bell().Stroke("M12 30Q4 50 12 70M88 30Q96 50 88 70", Red, 6),
        ["ring"] = () => new Sketch()
            .Stroke(Sketch.Circle(50, 50, 36), Moon, 12)
            .Stroke("M66 18Q84 30 86 50", Amber, 14)
            .Bar("M50 50L72 28", Bone, 7),
        ["numbers"] = () => new Sketch()
            .Solid(Sketch.Box(8, 8, 38, 38, 8), Bone, 3)
            .Solid(Sketch.Box(54, 8, 38, 38, 8), Amber, 3)
            .Solid(Sketch.Box(8, 54, 38, 38, 8), Moon, 3)
            .Solid(Sketch.Box(54, 54, 38, 38, 8), Bone, 3),
        ["cage"] = Cage,
        ["cageDamage"] = () => Cage().Solid("M58 40L74 62H65V88H51V62H42Z", Red, 3),
        ["cageUpgrade"] = () => Cage().Solid(Sketch.Box(34, 50, 32, 28, 6), Amber, 3).Stroke("M40 50V42Q50 30 60 42V50", Amber, 6),
        ["ram"] = () => new Sketch()
            .Solid("M28 30Q50 16 72 30L66 76Q50 94 34 76Z", Wood)
            .Solid("M30 34Q4 40 8 14Q16 26 34 24Z", Bone, 3)
            .Solid("M70 34Q96 40 92 14Q84 26 66 24Z", Bone, 3),
        ["pursuit"] = () => new Sketch().Solid("M8 20L48 50L8 80Z", Red).Solid("M48 20L92 50L48 80Z", Red),
        ["frighten"] = () => new Sketch()
            .Solid("M16 92V46Q16 10 50 10Q84 10 84 46V92L72 80L61 92L50 80L39 92L28 80Z", Bone)
            .Flat(Sketch.Ellipse(37, 42, 7, 10), 0x131A2C)
            .Flat(Sketch.Ellipse(63, 42, 7, 10), 0x131A2C)
            .Flat(Sketch.Ellipse(50, 66, 9, 7), 0x131A2C),

        ["agility"] = Shoe,
        ["mastery"] = () => new Sketch().Solid("M60 8Q88 10 90 38L72 34L62 44L66 56Q40 90 18 92Q6 90 10 78Q14 60 46 40Q42 14 60 8Z", Iron),
        ["fortitude"] = () => new Sketch().Solid("M50 6L90 20V52Q90 80 50 95Q10 80 10 52V20Z", Green).Light("M24 30V52"),
        ["strength"] = () => new Sketch().Solid("M22 22H80V46Q60 54 46 44H36V90H22Z", Iron).Light("M34 30H66"),
        ["perception"] = () => new Sketch()
            .Solid("M66 90Q40 96 40 70Q20 56 24 32Q32 6 58 10Q86 18 82 46Q78 64 66 68Z", 0xF0C09A)
            .Line("M40 34Q50 20 64 32Q70 48 54 54"),
    };

    /// <summary>
    /// These names are already bare keys: "tasks.wound" is offered as "wound", which is why Task
    /// needs no splitting.
    /// </summary>
    static IEnumerable<string> Tasks => Names("tasks.", TaskTable.Table.Items);

    /// <summary>
    /// The names come from the ability table and not from the signs, so an ability without a
    /// drawing is still listed, and Sign answers null for it.
    /// </summary>
    static IEnumerable<string> Abilities => AbilityTable.Table.Items.Select(ability => $"{ability.Id}.icon");

    /// <summary>
    /// Goes the other way round from tasks and abilities: it starts from the signs and keeps those
    /// whose key is also a SettingName. Case is ignored in that test, but the name keeps the
    /// spelling of the key, since the later lookup in the dictionary does heed case.
    /// </summary>
    static IEnumerable<string> Numbers =>
        signs.Keys.Where(name => Enum.TryParse<SettingName>(name, ignoreCase: true, out _)).Select(name => $"settings.{name}.icon");

    /// <summary>
    /// A single picture with a fixed path, so it needs neither a list of names nor an entry among
    /// the signs.
    /// </summary>
    [Resource("UI/Icons/card")]
    static Picture Card() => new Sketch()
        .Solid(Sketch.Box(20, 6, 60, 88, 10), Violet)
        .Solid(Sketch.Star(50, 50, 22, 10), Bone, 3)
        .ToPicture("card");

    [Resource("UI/Icons/Tasks/*", Names = nameof(Tasks))]
    static Picture? Task(string name) => Sign(name);

    /// <summary>
    /// The name is the id with ".icon" behind it, so the second piece from the end is the last word
    /// of the id: one that ends in ".ring" gives "ring". A name without a dot would throw here.
    /// </summary>
    [Resource("UI/Icons/Abilities/*", Names = nameof(Abilities))]
    static Picture? Ability(string name) => Sign(name.Split('.')[^2]);

    /// <summary>
    /// "settings.NAME.icon" is cut back to NAME in the same way, and that is the very key Numbers
    /// began with.
    /// </summary>
    [Resource("UI/Icons/Settings/*", Names = nameof(Numbers))]
    static Picture? Number(string name) => Sign(name.Split('.')[^2]);

    /// <summary>
    /// The sketch is made only when the key is known, and anew at each call, so strokes that one
    /// sign adds to a shared figure don't show up in another. The picture is named by the short
    /// key, not by the full resource name.
    /// </summary>
    static Picture? Sign(string name) => signs.TryGetValue(name, out var draw) ? draw().ToPicture(name) : null;

    /// <summary>
    /// Cuts by length and doesn't compare, so each id has to begin with the prefix. An id shorter
    /// than the prefix would throw.
    /// </summary>
    static IEnumerable<string> Names(string prefix, IEnumerable<IReference> records) =>
        records.Select(record => record.Id[prefix.Length..]);

    /// <summary>
    /// The socket starts at 72 while the glass ends at 74, so the two overlap and leave no gap.
    /// </summary>
    static Sketch Bulb() => new Sketch()
        .Solid("M34 66Q18 52 20 34Q26 8 50 8Q74 8 80 34Q82 52 66 66V74H34Z", 0xFFC766)
        .Solid(Sketch.Box(34, 72, 32, 20, 6), Iron, 3)
        .Light("M34 38Q36 22 48 20");

    /// <summary>
    /// Stands alone for one task, and with two red strokes below the jaw for another.
    /// </summary>
    static Sketch Skull() => new Sketch()
        .Solid("M50 8C80 8 90 28 88 48Q87 62 74 68V86H26V68Q13 62 12 48C10 28 20 8 50 8Z", Bone)
        .Flat(Sketch.Circle(35, 46, 10), 0x131A2C)
        .Flat(Sketch.Circle(65, 46, 10), 0x131A2C)
        .Line("M42 72V86M50 72V86M58 72V86");

    static Sketch Cuts() => new Sketch().Bar("M26 10L14 84", Red, 11).Bar("M52 8L42 92", Red, 13).Bar("M80 14L72 84", Red, 11);

    /// <summary>
    /// The shirt is the parameter because it tells the uses apart: iron for the one who is turned
    /// over, amber for the one who rises. The head, 22 around a middle at 34, ends at 56, just
    /// where the shirt begins.
    /// </summary>
    static Sketch Person(uint shirt) => new Sketch()
        .Solid("M14 92Q14 56 46 56Q78 56 78 92Z", shirt)
        .Solid(Sketch.Circle(46, 34, 22), 0xF0C09A);

    /// <summary>
    /// One drawing for three keys: "sprint", "sprint50" and "agility". A change here alters them
    /// all.
    /// </summary>
    static Sketch Shoe() => new Sketch()
        .Solid("M10 30L34 26Q42 44 62 50Q92 54 92 76H10Z", Moon)
        .Solid("M10 74H92V86H10Z", Bone, 3)
        .Line("M42 40L50 32M52 46L60 38");

    /// <summary>
    /// The lines at 40 and 60 part the door, 20 to 80 wide, into three equal boards.
    /// </summary>
    static Sketch Door() => new Sketch()
        .Solid("M20 8H80V92H20Z", Wood)
        .Line("M40 8V92M60 8V92")
        .Bar("M30 30L74 66", Red, 8)
        .Bar("M70 26L32 74", Red, 8);

    /// <summary>
    /// The brim runs from 12 to 88, and "alertMan" sets its two red arcs around those same edges.
    /// </summary>
    static Sketch Bell() => new Sketch()
        .Solid("M50 8Q76 12 76 44Q76 62 88 74H12Q24 62 24 44Q24 12 50 8Z", Amber)
        .Solid(Sketch.Circle(50, 82, 10), Amber, 3)
        .Light("M36 32V50");

    /// <summary>
    /// The bars end at 88, and the floor stroke at 90 comes after them to cover their ends. Damage
    /// and upgrade are added on top by their signs.
    /// </summary>
    static Sketch Cage() => new Sketch()
        .Line("M16 26V88M33 20V88M50 18V88M67 20V88M84 26V88")
        .Stroke("M12 28Q50 4 88 28", Iron, 9)
        .Stroke("M10 90H90", Iron, 9);
}
