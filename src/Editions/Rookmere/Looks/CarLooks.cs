namespace Fairground.Rookmere;

/// <summary>All cars of the city.</summary>
static class CarLooks
{
    const string Folder = "Prefabs/Vehicles/City/";

    /// <summary>The police see to it that theirs appear larger.</summary>
    const float PoliceLength = 4.6f;

    /// <summary>In the order of the garage.</summary>
    public static readonly CarLook[] ForSale =
    [
        new("Pebble", CarBody.Hatch, 0x7FC8E8, Price: 600),
        new("Cherry", CarBody.Sedan, 0xE8475B, Price: 1200),
        new("Cabbie", CarBody.Sedan, 0xFFC52E, 0x2A2F48, CarTop.Sign, 2000),
        new("Hauler", CarBody.Pickup, 0x4E9D7C, Price: 3000),
        new("Gelato", CarBody.Van, 0xFFB3D4, 0xFFFFFF, CarTop.Cone, 4500),
        new("Dune", CarBody.Jeep, 0xD8A858, 0x6B5334, CarTop.Rack, 6000),
        new("Comet", CarBody.Sport, 0xFF8A1E, 0xFFFFFF, CarTop.Wing, 8000),
        new("Medic", CarBody.Van, 0xFFFFFF, 0xE8303A, CarTop.Lamp, 10000),
        new("Mint", CarBody.Long, 0x9FE3C8, 0xFFFFFF, Price: 13000),
        new("Tour", CarBody.Bus, 0x8E4DFF, 0xFFC52E, Price: 16000),
        new("Midnight", CarBody.Sport, 0x2A2A55, 0x18C5C9, CarTop.Wing, 20000),
        new("Royal", CarBody.Long, 0xFFC52E, 0x8A2BD8, CarTop.Crown, 30000),
    ];

    public static readonly CarLook Patrol = new("Patrol", CarBody.Sedan, 0xF4F6FF, 0x2A3A80, CarTop.Siren, Length: PoliceLength);

    public static readonly CarLook Sheriff = new("Sheriff", CarBody.Jeep, 0xC8A268, 0x6B5334, CarTop.Siren, Length: PoliceLength);

    public static readonly CarLook Swat = new("SWAT", CarBody.Van, 0x2B3348, 0x151A2A, CarTop.Siren, Length: PoliceLength);

    public static readonly CarLook MoneyVan = new("Money van", CarBody.Van, 0x3E8C5A, 0xE0B040, CarTop.Coin);

    static IEnumerable<CarLook> All => [.. ForSale, Patrol, Sheriff, Swat, MoneyVan];

    static IEnumerable<string> Names => All.Select(look => look.Name);

    /// <summary>The template of a car's model.</summary>
    public static string PathOf(CarLook look) => Folder + look.Name;

    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Model(string name) => All.FirstOrDefault(look => look.Name == name)?.Model();
}
