/*
 * Holds the price in stars and the forged weapon of each floor, from the ground up, and makes the
 * reference table of the one tower from them. Each read of Table builds new records.
 */
namespace Fairground.Valdren;

static class TowerTable
{
    static readonly (int Stars, string Weapon)[] floors =
    [
        (3, "axe"), (3, "knives"), (6, "spear"), (6, "hammer"), (9, "shakram"), (9, "mace"),
        (12, "bow"), (12, "magicstick"), (15, "axe"), (15, "spear"), (18, "hammer"), (18, "bow"),
    ];

    public static int FloorCount => floors.Length;

    public static ReferenceTowersValdren Table
    {
        get
        {
            var main = new ReferenceTowerValdren { Name = "towers.main.name" };
            foreach (var (level, (stars, weapon)) in floors.Index())
            {
                // Order must equal the place in the list, since DataTowerValdren finds floors by
                // place but compares them by Order.
                main.Grades[$"towers.main.{level}"] = new()
                {
                    Name = $"weapon.{weapon}.name",
                    Order = level,
                    Price = new(Records.Stars, stars) { Id = $"towers.main.{level}.price" },
                    Weapon = new(ReferenceType.Weapons, $"weapon.{weapon}"),
                };
            }
            return new() { [Records.Tower] = main };
        }
    }
}
