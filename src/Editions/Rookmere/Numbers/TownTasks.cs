/*
 * Pairs each town's map with its tasks, which Numbers.Game takes as its Towns, and builds the task
 * system with an icon for each type.
 */
namespace Fairground.Rookmere;

/// <summary>What there is to do in each town, over many matches.</summary>
static class TownTasks
{
    /// <summary>
    /// GameConfig.TownAt finds a town by its place in this array, so number and index must agree: 1
    /// is Brambury.
    /// </summary>
    public static readonly TownConfig[] All =
    [
        Town(0, Levels.Saltwick, new(TaskType.Top3, 3), new(TaskType.KillPlayers, 10), new(TaskType.EarnCash, 1500)),
        Town(1, Levels.Brambury,
            new(TaskType.Top3, 5), new(TaskType.KillPlayers, 15), new(TaskType.KillCops, 10), new(TaskType.EarnCash, 2500),
            new(TaskType.DealDamage, 4000)),
        Town(2, Levels.Kestrel,
            new(TaskType.Top3, 8), new(TaskType.KillGangster, 20), new(TaskType.KillCops, 25), new(TaskType.EarnCash, 6000),
            new(TaskType.DealDamage, 10000)),
    ];

    /// <summary>
    /// Every read builds a new system. Numbers.Game reads All while it is being made, so a system
    /// stored in a field here could catch Game still null.
    /// </summary>
    public static TaskSystem System => new()
    {
        GameConfig = Numbers.Game,
        DefaultTaskIcons =
        {
            new(TaskType.Top3, Icons.Trophy),
            new(TaskType.KillGangster, Signs.Gangster),
            new(TaskType.EliminateGang, Signs.Gangster),
            new(TaskType.KillPlayers, Signs.Person),
            new(TaskType.KillCops, Icons.Star),
            new(TaskType.DealDamage, Signs.Gun),
            new(TaskType.EarnCash, Icons.Coin),
        },
    };

    static TownConfig Town(int number, LevelConfig level, params TownTask[] tasks) =>
        new() { Number = number, TownName = level.NameKey, LevelConfig = level, Tasks = tasks };
}
