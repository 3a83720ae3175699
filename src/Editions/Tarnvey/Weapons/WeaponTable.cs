namespace Fairground.Tarnvey;

/// <summary>The weapons that belong to everybody from the start. The first is in his hands until he chooses another one.</summary>
static class WeaponTable
{
    public static ReferenceWeapons Table
    {
        get
        {
            var table = new ReferenceWeapons();
            foreach (var (number, rifle) in Rifles.All.Index())
            {
                table[IdOf(rifle)] = new()
                {
                    ID = number + 1,
                    Name = $"{IdOf(rifle)}.name",
                    Icon = $"UI/Icons/Rifles/{rifle.Name}",
                    TemplatePath = $"Rifles/{rifle.Name}",
                    WeaponClass = WeaponClass.SniperRifle,
                    Settings = rifle.Config.Settings,
                    DefaultState = number == 0,
                };
            }
            return table;
        }
    }

    /// <summary>What the table's row of this id is about.</summary>
    public static Rifle? RifleOf(string id) => Array.Find(Rifles.All, rifle => IdOf(rifle) == id);

    static string IdOf(Rifle rifle) => $"weapons.{rifle.Name.ToLowerInvariant()}";
}
