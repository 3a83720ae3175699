namespace Fairground.Noxhall;

/// <summary>The numbers of a unit in a match, as they follow from what its character is good at.</summary>
static class Equipment
{
    const float HP = 100, Life = 110, RisesAfter = 24;

    /// <summary>In metres a second. He is always a little faster: survivors live by corn, doors and distance.</summary>
    const float SurvivorSpeed = 3.95f, HunterSpeed = 4.05f;

    /// <summary>
    /// What a tool takes at every level; strength comes on top. Two blows bring down whoever is fresh, one whoever was down before.
    /// </summary>
    const float LeastDamage = 40, MostDamage = 50;

    public static Settings Of(int team, Settings gifts) => team == 0 ? Survivor(gifts) : Hunter(gifts);

    /// <summary>How quick his hands are.</summary>
    public static float UseMultiplier(Settings gifts) => 0.9f + gifts.ValueOf(SettingName.Mastery) / 200;

    static Settings Survivor(Settings gifts) => new()
    {
        [SettingName.HP] = new(HP),
        [SettingName.Life] = new(Life),
        [SettingName.Reduction] = new(0, RisesAfter),
        [SettingName.Speed] = new(SurvivorSpeed + gifts.ValueOf(SettingName.Agility) / 400),
        [SettingName.Alert] = new(1),
        [SettingName.CageLevel] = new(0, 10),
    };

    static Settings Hunter(Settings gifts) => new()
    {
        [SettingName.Speed] = new(HunterSpeed + gifts.ValueOf(SettingName.Pursuit) / 200),
        [SettingName.Damage] = new(LeastDamage, LeastDamage, MostDamage),
    };
}
