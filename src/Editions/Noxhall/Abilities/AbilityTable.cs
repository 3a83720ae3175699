/*
 * Sets the ids and the settings of all abilities. Table takes the records from Abilities, where
 * Active, Passive and Game describe the kinds and Of writes the settings, and then adds the icon
 * paths. Times are in seconds.
 */
namespace Fairground.Noxhall;

/// <summary>All that people of the farm can do. How long a thing lasts is its <see cref="SettingName.Spending"/>.</summary>
static class AbilityTable
{
    /// <summary>
    /// The ids also serve as keys for name and description and as part of the icon path, so
    /// changing one means changing texts and pictures too.
    /// </summary>
    public const string Survivor = "ability.survivor.", Maniac = "ability.maniac.", MiniGame = "miniGame.";

    public const string Healing = Survivor + "healing", Concentration = Survivor + "concentration", Sprint = Survivor + "sprint",
        IronWill = Survivor + "ironWill", Inspiration = Survivor + "inspiration", Vitality = Survivor + "vitality",
        Alert = Survivor + MiniGame + "alert", Ring = Survivor + MiniGame + "ring", Numbers = Survivor + MiniGame + "numbers",
        Cage = Survivor + MiniGame + "cage";

    public const string
        CageDamage = Maniac + MiniGame + "cageDamage", CageUpgrade = Maniac + MiniGame + "cageUpgrade",
        AlertMan = Maniac + MiniGame + "alertMan", Ram = Maniac + "ram", Pursuit = Maniac + MiniGame + "pursuit",
        Frighten = Maniac + "frighten";

    /// <summary>
    /// Built anew at every read: whoever wants to keep changes must hold on to the table he got.
    /// </summary>
    public static ReferenceAbilities Table
    {
        get
        {
            var table = Abilities;
            // Done after the table is filled, because Of knows no id. Healing gets
            // UI/Icons/Abilities/ability.survivor.healing.icon.
            foreach (var ability in table.Records)
                ability.Icon = $"UI/Icons/Abilities/{ability.Id}.icon";
            return table;
        }
    }

    /// <summary>
    /// The kind comes from the method called, not from the id. Alert and AlertMan have miniGame in
    /// their ids but are plain passives, so AbilityRows may list them, while it leaves out Ring or
    /// Cage.
    /// </summary>
    static ReferenceAbilities Abilities => new()
    {
        [Healing] = Active(3, 60),
        [Concentration] = Active(12, 60),
        [Sprint] = Active(3, 40, (SettingName.Coefficient, 1.3f)),
        [IronWill] = Passive(),
        [Inspiration] = Passive((SettingName.Radius, 10)),
        [Vitality] = Passive((SettingName.Life, 0.2f)),
        [Alert] = Passive((SettingName.LifeTime, 4)),
        [Ring] = Game((SettingName.Duration, 1.6f), (SettingName.DeltaTime, 0.2f), (SettingName.Radius, 0.16f)),
        [Numbers] = Game((SettingName.Duration, 6), (SettingName.DeltaTime, 0.5f)),
        [Cage] = Game((SettingName.Duration, 9), (SettingName.DeltaTime, 1)),
        [CageDamage] = Game((SettingName.Duration, 5), (SettingName.Damage, 0.03f)),
        [CageUpgrade] = Game((SettingName.Duration, 8), (SettingName.DeltaTime, 0.3f)),
        [AlertMan] = Passive((SettingName.LifeTime, 4)),
        [Ram] = Passive(),
        [Pursuit] = Game((SettingName.Duration, 2)),
        [Frighten] = Active(3, 45, (SettingName.Radius, 8)),
    };

    /// <summary>By its last words.</summary>
    public static string IdOf(long team, string name) => (team == 0 ? Survivor : Maniac) + name;

    /// <summary>
    /// Healing, with 3 and 60, lasts 3 seconds and needs 60 until its next use. Further settings
    /// follow these two, so one of the same name would replace them.
    /// </summary>
    static ReferenceAbility Active(float seconds, float cooldown, params (SettingName, float)[] settings) =>
        Of([(SettingName.Spending, seconds), (SettingName.Cooldown, cooldown), .. settings]);

    static ReferenceAbility Passive(params (SettingName, float)[] settings)
    {
        var ability = Of(settings);
        ability.IsPassive = true;
        return ability;
    }

    /// <summary>A small game that one has to win.</summary>
    static ReferenceAbility Game(params (SettingName, float)[] settings)
    {
        // A game is passive as well, so code that asks for IsPassive alone meets games too.
        // AbilityRows tests IsMiniGame first.
        var ability = Passive(settings);
        ability.IsMiniGame = true;
        return ability;
    }

    /// <summary>
    /// Sets neither flag, which leaves an active ability; Passive and Game add theirs afterwards.
    /// </summary>
    static ReferenceAbility Of((SettingName Name, float Value)[] settings)
    {
        var ability = new ReferenceAbility();
        foreach (var (name, value) in settings)
            ability.Settings[name] = new(value);
        return ability;
    }
}
