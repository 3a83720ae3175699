namespace Fairground.Noxhall;

/// <summary>Everybody there is: what he is strong in, when he joins, and what he learns.</summary>
static class Roster
{
    public const string Wren = "units.female.female001", Otto = "units.male.male002", Finch = "units.male.male003",
        Maple = "units.female.female004", Bram = "units.male.male005", Poppy = "units.female.female006",
        Butcher = "units.boss.butcher", Prisoner = "units.boss.prisoner", Scarecrow = "units.boss.scarecrow";

    const int Levels = 10;

    /// <summary>What somebody has more of what he is strong in.</summary>
    const float Strength = 8;

    /// <summary>Cards of those with whom everybody begins, and of all others.</summary>
    const double FriendsCards = 5, OthersCards = 3;

    /// <summary>Levels, counted from 0, that bring something new.</summary>
    static readonly int[] lessons = [0, 2, 4, 7];

    static readonly Person[] people =
    [
        new(Wren, 0, SettingName.Agility, 1, ["healing", "concentration", "inspiration", "vitality"], IsDefault: true),
        new(Otto, 0, SettingName.Mastery, 1, ["healing", "miniGame.alert", "sprint", "ironWill"], Late: (2, 5)),
        new(Finch, 0, SettingName.Fortitude, 2, ["concentration", "healing", "ironWill", "sprint"]),
        new(Maple, 0, SettingName.Vitality, 5, ["healing", "vitality", "concentration", "inspiration"]),
        new(Bram, 0, SettingName.Vitality, 8, ["healing", "ironWill", "vitality", "miniGame.alert"]),
        new(Poppy, 0, SettingName.Agility, 12, ["sprint", "healing", "miniGame.alert", "vitality"]),
        new(Butcher, 1, SettingName.Strength, 1, ["frighten", "miniGame.alertMan", "ram", "miniGame.cageUpgrade"],
            Late: (2, 5), IsDefault: true),
        new(Prisoner, 1, SettingName.Pursuit, 3, ["frighten", "miniGame.cageUpgrade", "miniGame.pursuit", "ram"], Late: (3, 9)),
        new(Scarecrow, 1, SettingName.Perception, 7, ["miniGame.pursuit", "miniGame.alertMan", "miniGame.cageUpgrade", "frighten"]),
    ];

    /// <summary>What the first and the last level have of each number.</summary>
    static readonly (SettingName Name, float First, float Last)[][] numbers =
    [
        [(SettingName.Agility, 20, 80), (SettingName.Mastery, 20, 80), (SettingName.Vitality, 20, 60), (SettingName.Fortitude, 20, 60)],
        [(SettingName.Strength, 30, 40), (SettingName.Perception, 25, 32), (SettingName.Pursuit, 20, 40)],
    ];

    // From the second level on. Waiting is in seconds, the most gems are those that end it at once.
    static readonly int[] coins = [60, 150, 300, 500, 800, 1200, 1700, 2400, 3200];
    static readonly int[] waits = [0, 60, 300, 1200, 3600, 3 * 3600, 6 * 3600, 10 * 3600, 16 * 3600];
    static readonly int[] gems = [1, 2, 3, 5, 12, 30, 50, 75, 100];

    public static ReferenceUnitsNoxhall Table
    {
        get
        {
            var table = new ReferenceUnitsNoxhall();
            foreach (var person in people)
                table.Add(Unit(person, table.Records.Count));
            return table;
        }
    }

    /// <summary>The cards of all, and the moments in which their upgrades began.</summary>
    public static IEnumerable<(string Id, ReferenceResource Resource)> Resources => people.SelectMany(person => new[]
    {
        (ReferenceUnitNoxhall.CardsOf(person.Id), new ReferenceResource
        {
            Icon = PortraitOf(person.Id),
            IsVisible = false,
            DefaultValue = person.IsDefault ? FriendsCards : OthersCards,
        }),
        (TimerOf(person.Id), new ReferenceResource { IsVisible = false }),
    });

    /// <summary>The path of somebody's face. "_full" shows all of him, "_white" his outline, "_battle" is for matches.</summary>
    public static string PortraitOf(string id) => $"UI/Icons/Units/{id.Split('.')[^1]}";

    /// <summary>The path of his figure.</summary>
    public static string FigureOf(string id) => $"Figures/{id.Split('.')[^1]}";

    static string TimerOf(string id) => $"resources.timeUpgrade.{id.Split('.')[^1]}";

    static ReferenceUnitNoxhall Unit(Person person, int order)
    {
        var unit = new ReferenceUnitNoxhall
        {
            Id = person.Id,
            Name = $"{person.Id}.name",
            Icon = PortraitOf(person.Id),
            TemplatePath = FigureOf(person.Id),
            Order = order,
            Team = person.Team,
            IsDefault = person.IsDefault,
            Requirement = { Level = person.Rank },
        };
        for (var level = 0; level < Levels; level++)
            unit.Grades.Add(Grade(person, level));
        foreach (var (number, ability) in person.Abilities.Index())
        {
            unit.Abilities[$"{person.Id}.ability.{number}"] = new()
            {
                Ability = new(ReferenceType.Abilities, AbilityTable.IdOf(person.Team, ability)),
                Level = person.Late.Number == number && number > 0 ? person.Late.Level : lessons[number],
            };
        }
        return unit;
    }

    static ReferenceUnitGradeNoxhall Grade(Person person, int level)
    {
        var grade = new ReferenceUnitGradeNoxhall
        {
            Id = $"{person.Id}.grade.{level}",
            Level = level,
            PriceCards = { ResourceId = ReferenceUnitNoxhall.CardsOf(person.Id), Amount = level + 2 },
            PriceTime = { Requirement = { TimeResource = TimerOf(person.Id) } },
        };
        foreach (var (name, first, last) in numbers[person.Team])
        {
            var gift = name == person.StrongIn ? Strength : 0;
            grade.Settings[name] = new(0, first + (last - first) * level / (Levels - 1) + gift, last + Strength);
        }
        if (level == 0)
            return grade;
        grade.Price = new(CommonRecords.SoftCurrency, coins[level - 1]) { Category = "shop_others" };
        (grade.PriceTime.ResourceType, grade.PriceTime.ResourceId) = (ReferenceType.Resources, CommonRecords.HardCurrency);
        (grade.PriceTime.Seconds, grade.PriceTime.MaxAmount) = (waits[level - 1], gems[level - 1]);
        return grade;
    }

    /// <param name="Rank">The player's, with which he joins.</param>
    /// <param name="Late">One of his abilities comes at another level than usual.</param>
    sealed record Person(
        string Id, int Team, SettingName StrongIn, int Rank, string[] Abilities, (int Number, int Level) Late = default,
        bool IsDefault = false);
}
