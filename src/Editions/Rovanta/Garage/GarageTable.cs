using static Fairground.Rovanta.Paints;

namespace Fairground.Rovanta;

/// <summary>All vehicles in the order of the garage. Their models have the same names.</summary>
static class GarageTable
{
    /// <summary>What films pay can't be bought: the result must not send the player to the garage for it.</summary>
    const double NotForMoney = 1_000_000;

    // The steps from 0 to 4 are top speed, start and brakes. From full speed every vehicle stands within 7 metres, so
    // whoever is fast brakes well. Each has the price of the place in its row: the next one is always the cheapest left.
    // The traffic drives the common ones and never in yellow, for yellow is the player.
    static IEnumerable<ReferenceUnitRovanta> Common =>
    [
        // The first is a gift; its price only stands for a row that is sold out.
        Vehicle("pebble", 1200, 1, 1, 1, Yellow, Coral, Turquoise, White),
        Vehicle("commuter", 250, 2, 1, 1, Blue, Red, Green, White),
        Vehicle("sprout", 350, 1, 2, 2, Green, Pink, Blue, Cream),
        Vehicle("parcel", 450, 1, 1, 3, Orange, Blue, Violet, White),
        Vehicle("rancher", 550, 2, 2, 1, Brick, Teal, Navy, Cream),
        Vehicle("shoal", 700, 2, 1, 2, Turquoise, Coral, Violet, White),
        Vehicle("whisk", 850, 1, 2, 3, Pink, Turquoise, Green, Cream),
        Vehicle("minnow", 1000, 2, 2, 2, Violet, Orange, Grass, White),
        Vehicle("tiller", 1200, 0, 4, 4, Grass, Red, Blue, Orange),
    ];

    static IEnumerable<ReferenceUnitRovanta> Rare =>
    [
        Vehicle("breeze", 1200, 3, 2, 2, Red, Cream, Teal, Yellow),
        Vehicle("dune", 1400, 2, 4, 2, Orange, Green, Pink, White),
        Vehicle("falconet", 1600, 4, 3, 3, Teal, Yellow, Red, Midnight),
        Vehicle("orchard", 1850, 2, 3, 3, Violet, Grass, Blue, Cream),
        Vehicle("ember", 2100, 3, 3, 3, Red, Yellow, Blue, White),
        Vehicle("lantern", 2400, 3, 4, 2, Navy, Brick, Grass, Cream),
        Vehicle("nomad", 2700, 2, 3, 4, Cream, Turquoise, Pink, Green),
        Vehicle("comet", 3000, 4, 4, 3, Blue, Red, Yellow, White),
        Vehicle("regent", 3400, 4, 2, 4, Midnight, White, Pink, Brick),
    ];

    static IEnumerable<ReferenceUnitRovanta> Silly =>
    [
        Vehicle("soaker", NotForMoney, 2, 3, 3, White, Pink, Turquoise, Yellow),
        Vehicle("gouda", NotForMoney, 3, 2, 3, Yellow, Orange, Blue, Cream),
        Vehicle("kettle", NotForMoney, 3, 3, 2, Red, Blue, Green, White),
        Vehicle("pickle", NotForMoney, 4, 3, 3, Grass, Yellow, Violet, Coral),
        Vehicle("wagtail", NotForMoney, 3, 4, 4, Brown, Cream, Midnight, Orange),
        Vehicle("rocket", NotForMoney, 4, 4, 4, White, Yellow, Turquoise, Pink),
    ];

    public static ReferenceUnitsRovanta Table
    {
        get
        {
            var vehicles = new ReferenceUnitsRovanta
            {
                PriceColor = new() { Id = "prices.color", PlacementId = "color" },
                PriceAds = new() { Id = "prices.vehicle", PlacementId = "vehicle" },
            };
            foreach (var (rarity, row) in new[] { Common, Rare, Silly }.Index())
            {
                foreach (var vehicle in row)
                {
                    vehicle.Rare = rarity;
                    vehicle.Page = rarity == 2 ? PageUnlock.Ads : PageUnlock.Buy;
                    vehicle.Order = vehicles.Records.Count;
                    vehicles.Add(vehicle);
                }
            }
            vehicles.Records[0].IsDefault = true;
            return vehicles;
        }
    }

    static ReferenceUnitRovanta Vehicle(string model, double price, int speed, int start, int brakes, params uint[] paints) => new()
    {
        Id = $"units.{model}",
        Name = $"units.{model}.name",
        Icon = $"units.{model}.icon",
        TemplatePath = $"Prefabs/Vehicles/{model}",
        Price = new(CommonRecords.Money, price) { Id = $"units.{model}.price", Category = "vehicles" },
        Settings = new()
        {
            [SettingName.Speed] = new(20, 20 + 2.5f * speed, 30),
            [SettingName.Accelerate] = new(12, 12 + 3 * start, 24),
            [SettingName.Reduction] = new(45, 45 + 7.5f * brakes, 75),
        },
        Colors = PaintsOf(paints),
    };

    /// <summary>The first is the one that it comes with.</summary>
    static ReferenceColorsRovanta PaintsOf(uint[] paints)
    {
        var colors = new ReferenceColorsRovanta { Purchase = Records.RemoveAds };
        foreach (var (number, paint) in paints.Index())
        {
            var color = Color.Hex(paint);
            colors.Add(new ReferenceColorRovanta { IsDefault = number == 0, Order = number, Color = color, Material = Material(color) });
        }
        return colors;
    }
}
