/*
 * Holds one table of car skins, each with an id, the key of its name and a number.
 */
namespace Fairground.Rookmere;

static class Cars
{
    /// <summary>
    /// The id recurs inside the key, as pebble does in cars.pebble.name, and the numbers rise from
    /// 600 to 30,000.
    /// </summary>
    public static readonly AllCarSkinsConfig Skins = new()
    {
        Skins =
        [
            new("pebble", "cars.pebble.name", 600),
            new("cherry", "cars.cherry.name", 1200),
            new("cabbie", "cars.cabbie.name", 2000),
            new("hauler", "cars.hauler.name", 3000),
            new("gelato", "cars.gelato.name", 4500),
            new("dune", "cars.dune.name", 6000),
            new("comet", "cars.comet.name", 8000),
            new("medic", "cars.medic.name", 10_000),
            new("mint", "cars.mint.name", 13_000),
            new("tour", "cars.tour.name", 16_000),
            new("midnight", "cars.midnight.name", 20_000),
            new("royal", "cars.royal.name", 30_000),
        ],
    };
}
