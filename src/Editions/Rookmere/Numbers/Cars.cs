namespace Fairground.Rookmere;

static class Cars
{
    public static readonly AllCarSkinsConfig Skins = new()
    {
        Skins =
        [
            new("pebble", "Pebble", 600),
            new("cherry", "Cherry", 1200),
            new("cabbie", "Cabbie", 2000),
            new("hauler", "Hauler", 3000),
            new("gelato", "Gelato", 4500),
            new("dune", "Dune", 6000),
            new("comet", "Comet", 8000),
            new("medic", "Medic", 10_000),
            new("mint", "Mint", 13_000),
            new("tour", "Tour", 16_000),
            new("midnight", "Midnight", 20_000),
            new("royal", "Royal", 30_000),
        ],
    };
}
