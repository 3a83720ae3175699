/*
 * Defines the weapons that heroes throw, which of them each hero carries, and their icons. Table
 * calls Add once for each weapon, which writes its numbers into settings for every grade;
 * ThrowingWeapon reads them when it starts to fly. Names and Icon serve the pictures under the
 * same path that the records point to, and WeaponPictures draws them.
 */
namespace Fairground.Valdren;

/// <summary>What heroes throw. Its speed comes on top of the hero's own, so that even a slow one flies ahead of him.</summary>
static class WeaponTable
{
    const string Icons = "UI/Icons/Weapons/";

    /// <summary>Each makes a weapon stronger by one.</summary>
    const int Grades = 5;

    /// <summary>
    /// In degrees a second, which ThrowingWeapon turns into radians. An axe that lives 0.24 seconds
    /// turns by 312 degrees, a little less than once round.
    /// </summary>
    const float Spin = -1300;

    public static ReferenceWeaponsValdren Table
    {
        get
        {
            var weapons = new ReferenceWeaponsValdren();
            //                          tier speed  life  pierces  hits  back after
            Add(WeaponValdrenType.Axe, 0, 10, 0.24f, 1, 1, 0.42f);
            // Two pierces are the least for a weapon that sticks: each hit takes one off and the
            // weapon is destroyed at 0, so with one it would be gone instead of staying in the
            // enemy.
            Add(WeaponValdrenType.Knives, 0, 14, 0.16f, 2, 1, 0.18f, sticks: true);
            Add(WeaponValdrenType.Hammer, 0, 4, 0.2f, 1, 2, 0.6f);
            // No spin, so that the point stays ahead; the same goes for the bow.
            Add(WeaponValdrenType.Spear, 1, 22, 0.27f, 2, 1, 0.5f, spin: 0);
            Add(WeaponValdrenType.Shakram, 1, 6, 0.3f, 4, 1, 0.55f);
            Add(WeaponValdrenType.Mace, 1, 8, 0.22f, 1, 3, 0.65f);
            Add(WeaponValdrenType.MagicStick, 2, 10, 0.34f, 9, 2, 0.75f);
            Add(WeaponValdrenType.Bow, 2, 34, 0.3f, 1, 2, 0.65f, spin: 0);
            return weapons;

            void Add(
                WeaponValdrenType type, long tier, float speed, float life, int penetration, int damage, float duration,
                float spin = Spin, bool sticks = false)
            {
                // The enum's name becomes the id, the icon and the key of the text: MagicStick
                // gives weapon.magicstick. TowerTable and CarriedBy spell these ids out, so a
                // renamed member must be changed there too.
                var name = $"{type}".ToLowerInvariant();
                var grades = new ReferenceWeaponGradesValdren();
                for (var grade = 0; grade < Grades; grade++)
                {
                    // Only the damage grows with the grade: the mace goes from 3 to 7 over its
                    // five grades.
                    grades.Add(new()
                    {
                        Settings = new()
                        {
                            [SettingName.FlySpeed] = new(speed),
                            [SettingName.LifeTime] = new(life, life, life),
                            [SettingName.PenetrationRate] = new(penetration),
                            [SettingName.Damage] = new(damage + grade),
                            [SettingName.Duration] = new(duration),
                            [SettingName.RotationSpeed] = new(spin, spin, spin),
                        },
                    });
                }
                // Order is read before the weapon is added, so the axe gets 0 and the others
                // follow in the order of the calls above.
                weapons[$"weapon.{name}"] = new()
                {
                    Name = $"weapon.{name}.name",
                    Icon = Icons + name,
                    BattleSprite = Icons + name,
                    Order = weapons.Records.Count,
                    Tier = tier,
                    IsDefault = type == WeaponValdrenType.Axe,
                    WeaponType = type,
                    Projectile = sticks ? ThrownWeapons.Sticking : ThrownWeapons.Flying,
                    Grades = grades,
                };
            }
        }
    }

    /// <summary>Each hero has another set, so that a new one plays differently.</summary>
    public static IEnumerable<ReferenceGetter> CarriedBy(int hero) =>
    [
        Weapon((hero % 3) switch { 0 => "axe", 1 => "knives", _ => "hammer" }),
        Weapon((hero / 3 % 3) switch { 0 => "spear", 1 => "shakram", _ => "mace" }),
        Weapon(hero / 9 % 2 == 0 ? "magicstick" : "bow"),
    ];

    static ReferenceGetter Weapon(string name) => new(ReferenceType.Weapons, $"weapon.{name}");

    /// <summary>
    /// Each picture is offered under two names, such as axe and axe_.
    /// </summary>
    static IEnumerable<string> Names => WeaponPictures.Names.SelectMany(name => (string[])[name, $"{name}_"]);

    /// <summary>
    /// Both names lead to the same drawing, since the underscore is cut off before the look-up, but
    /// the picture keeps the full name. A name that isn't in the list gives null.
    /// </summary>
    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? Icon(string name) =>
        WeaponPictures.Names.Contains(name.TrimEnd('_')) ? WeaponPictures.Draw(name.TrimEnd('_')).ToPicture(name) : null;

    /// <summary>Of weapons that nobody can own, too: enemies have their own.</summary>
    public static Picture PictureOf(string name) => Resources.Load<Picture>(Icons + name)!;
}
