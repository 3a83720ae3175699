/*
 * Builds the table of effects to collect, and draws their pictures. Both come from groups: Table
 * turns its names into records, and Names gives the same names to the Resource attribute on Icon.
 * A name's place in its array sets its price and whether it is the default, so reordering an array
 * changes what costs what. A new effect needs its name in groups, a drawing in Icon and a number
 * that ShopEffects.NumberOf can find.
 */
namespace Fairground.Rookmere;

/// <summary>What can fly about the player, three things for each occasion. The first costs nothing.</summary>
static class EffectTable
{
    const string Icons = "UI/Icons/Effects/";

    const int Cheap = 800, Dear = 2500;

    static readonly (ObjectGroup Group, string[] Names)[] groups =
    [
        (ObjectGroup.Recruit, ["sparks", "stars", "paint"]),
        (ObjectGroup.Permanent, ["none", "leaves", "coins"]),
        (ObjectGroup.Kill, ["puff", "balloon", "rocket"]),
        (ObjectGroup.Victory, ["confetti", "fireworks", "fountain"]),
    ];

    /// <summary>
    /// Each read builds a new table with new records, so a change made to one copy doesn't show in
    /// the next.
    /// </summary>
    public static ReferenceEffectsPellix Table
    {
        get
        {
            var table = new ReferenceEffectsPellix();
            foreach (var (group, names) in groups)
            {
                foreach (var (number, name) in names.Index())
                {
                    // Number counts from 0 within the group: "sparks" is 0 and free, "stars" 1 for
                    // 800, "paint" 2 for 2500. A fourth name would cost 2500 too.
                    var (id, price) = ($"effects.{name}", number switch { 0 => 0, 1 => Cheap, _ => Dear });
                    // Order is read before the record is stored, so it runs on through all groups:
                    // "leaves" gets 4, after three of Recruit and "none". A free effect gets an
                    // empty price Id, so CanBuy is false and Available lets the player have it
                    // without buying.
                    table[id] = new()
                    {
                        Name = $"{id}.name",
                        Icon = Icons + name,
                        Order = table.Records.Count,
                        IsDefault = number == 0,
                        ObjectGroup = group,
                        EffectId = ShopEffects.NumberOf(name),
                        PriceResource = new(CommonRecords.Money, price) { Id = price > 0 ? $"{id}.price" : "", Category = "effects" },
                    };
                }
            }
            return table;
        }
    }

    static IEnumerable<string> Names => groups.SelectMany(group => group.Names);

    /// <summary>
    /// The name here is without the "effects." of the record's id, just as Table writes it into the
    /// record's Icon path. A name with no case below gets null, and so no picture.
    /// </summary>
    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? Icon(string name) => name switch
    {
        "sparks" => Signs.Spark,
        "stars" => Fairground.Engine.Icons.Star,
        "paint" => new Sketch()
            .Solid("M50 10Q60 30 80 24Q74 44 92 56Q72 62 76 84Q56 74 44 92Q38 72 14 78Q26 58 8 44Q30 40 28 18Q42 26 50 10Z", 0x2FC5B5)
            .Light("M40 40Q46 34 54 36")
            .ToPicture(name),
        "none" => new Sketch().Stroke(Sketch.Circle(50, 50, 34), 0x8C84A8, 10).Stroke("M27 27L73 73", 0x8C84A8, 10).ToPicture(name),
        "leaves" => new Sketch().Solid("M14 84Q6 24 84 14Q90 84 30 76Z", 0x6CC46A).Line("M14 90L62 38").ToPicture(name),
        "coins" => Fairground.Engine.Icons.Coin,
        "puff" => new Sketch().Solid("M26 80Q4 78 10 56Q4 34 30 36Q38 12 62 22Q86 20 84 46Q100 66 78 78Q60 90 50 80Q38 90 26 80Z", 0xF4F0FF)
            .Line("M36 56Q44 46 54 54").ToPicture(name),
        "balloon" => new Sketch()
            .Line("M50 70Q40 82 52 94")
            .Solid("M50 8Q82 10 80 40Q76 64 50 72Q24 64 20 40Q18 10 50 8Z", 0xFF4F6E)
            .Light("M34 26Q40 18 48 18")
            .ToPicture(name),
        "rocket" => new Sketch()
            .Solid("M50 6Q70 26 68 60H32Q30 26 50 6Z", 0x4FA3F5)
            .Solid("M32 48L16 70L32 68ZM68 48L84 70L68 68Z", 0xFF5D7A, 4)
            .Solid("M40 62H60L50 94Z", 0xFFB62E, 4)
            .Light("M42 24Q46 18 50 18")
            .ToPicture(name),
        "confetti" => new Sketch(line: 4)
            .Solid("M12 88L34 40L62 68Z", 0xFFB62E)
            .Solid(Sketch.Box(52, 14, 14, 14, 3), 0xFF2F87, 3)
            .Solid(Sketch.Box(76, 34, 14, 14, 3), 0x2E8BFF, 3)
            .Solid(Sketch.Box(74, 64, 12, 12, 3), 0x62C46B, 3)
            .Solid(Sketch.Circle(34, 20, 8), 0x9A6BF0, 3)
            .ToPicture(name),
        "fireworks" => new Sketch()
            .Solid(Sketch.Star(50, 50, 46, 20, 8), 0xFF5D7A)
            .Solid(Sketch.Star(50, 50, 24, 10, 8), 0xFFE27A, 3)
            .ToPicture(name),
        "fountain" => new Sketch()
            .Stroke("M50 60Q50 14 22 34M50 60Q50 14 78 34M50 60V18", 0x5CC8FF, 9)
            .Solid("M14 66H86L76 90H24Z", 0xF4EEDC)
            .ToPicture(name),
        _ => null,
    };
}
