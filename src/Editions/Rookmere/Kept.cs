using System.Globalization;

namespace Fairground.Rookmere;

/// <summary>
/// What the player has reached that no table of his profile holds, by the keys under which it is kept. The server's copy takes
/// all of it along, so that his other devices have it too.
/// </summary>
static class Kept
{
    public static readonly KeptNumber
        Experience = new("Exp"), Lesson = new("TutorialStep"), Town = new("CurrentTown"), Car = new("CurrentCarSkin");

    /// <summary>Gained, and not shown to him yet.</summary>
    public static readonly KeptNumber NewExperience = new("ExpNew");

    /// <summary>What lies in the slots of his bag, as JSON.</summary>
    public static readonly KeptText Bag = new("slots");

    public static KeptNumber HasCar(string name) => new($"CarSkin{name}");

    public static KeptNumber TaskOf(int town, int task) => new($"TownTaskProgress{town}.{task}");

    /// <summary>A known face of a town. Whoever was drawn keeps his place.</summary>
    public static KeptText FaceOf(int town, int place) => new($"GangsterNick{town}.{place}");

    public static IEnumerable<KeptNumber> Numbers =>
    [
        Experience, NewExperience, Lesson, Town, Car,
        .. Cars.Skins.Skins.Select(static car => HasCar(car.Name)),
        .. TownTasks.All.SelectMany(static town => Enumerable.Range(0, town.Tasks.Length).Select(task => TaskOf(town.Number, task))),
    ];

    public static Dictionary<string, object?> Serialize() =>
        Numbers.ToDictionary(static number => number.Key, static object? (number) => number.Value).With(Bag.Key, Bag.Value);

    /// <summary>From another device, in place of what is here.</summary>
    public static void Deserealize(Dictionary<string, object?> data)
    {
        foreach (var number in Numbers)
            number.Value = NumberIn(data, number.Key);
        Bag.Value = data.GetValueOrDefault(Bag.Key) as string ?? "";
    }

    /// <summary>Of a server's copy; 0 in older ones, which had none of this.</summary>
    public static int ExperienceIn(Dictionary<string, object?> copy) =>
        copy.GetValueOrDefault(ServerTable.Progress) is Dictionary<string, object?> progress ? NumberIn(progress, Experience.Key) : 0;

    static int NumberIn(Dictionary<string, object?> data, string key) =>
        int.TryParse($"{data.GetValueOrDefault(key)}", CultureInfo.InvariantCulture, out var number) ? Math.Max(0, number) : 0;
}

/// <summary>0 until it is written, and never less.</summary>
sealed record KeptNumber(string Key)
{
    /// <summary>Nobody comes so far, and there is room to count on.</summary>
    const int Most = 1_000_000_000;

    public int Value { get => Math.Clamp(Preferences.Get(Key, 0), 0, Most); set => Preferences.Set(Key, value); }
}

/// <summary>Empty until it is written.</summary>
sealed record KeptText(string Key)
{
    public string Value { get => Preferences.Get(Key, ""); set => Preferences.Set(Key, value); }
}
