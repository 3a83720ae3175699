namespace Fairground.Rookmere;

/// <summary>A town and what there is to do in it. What the player has done there stays from match to match.</summary>
public sealed partial class TownConfig
{
    /// <summary>Progress is kept under it.</summary>
    public required int Number { get; init; }

    public required string TownName { get; init; }

    /// <summary>The path of its picture.</summary>
    public string? Sprite { get; init; }

    /// <summary>The town is closed without one.</summary>
    public LevelConfig? LevelConfig { get; init; }

    public TownTask[] Tasks { get; init; } = [];

    /// <summary>Nobody reads it: known faces are drawn by lot.</summary>
    public GangsterInfoDefault[] DefaultGangster { get; init; } = [];

    public bool IsOpen => LevelConfig is not null;

    /// <summary>How much of all tasks is done, from 0 to 1.</summary>
    public float Progress
    {
        get
        {
            var done = 0f;
            for (var i = 0; i < Tasks.Length; i++)
                done += Tasks[i].Count > 0 ? (float)CurrentProgress(i) / Tasks[i].Count : 1;
            return Tasks.Length > 0 ? done / Tasks.Length : 0;
        }
    }

    public int CurrentProgress(int task) => Math.Clamp(Kept.TaskOf(Number, task).Value, 0, Tasks[task].Count);

    public void AddProgress(int task, int count)
    {
        var kept = Kept.TaskOf(Number, task);
        kept.Value = Math.Clamp(kept.Value + count, 0, Tasks[task].Count);
    }
}

/// <param name="Count">When it is done.</param>
/// <param name="Icon">The path of its picture. Without one it has that of its kind.</param>
/// <param name="Special">Nobody reads it yet.</param>
public sealed record TownTask(TaskType Type, int Count, string? Icon = null, string? Special = null);

/// <summary>The picture of all tasks of a kind.</summary>
public sealed record DefaultTaskIcon(TaskType Type, Picture Icon);

/// <summary>How somebody who is known in a town begins.</summary>
public sealed record GangsterInfoDefault(Color Color, int StartProgress);

public enum TaskType
{
    Top3 = 0,
    KillGangster = 1,

    /// <summary>Nobody counts these yet.</summary>
    EliminateGang = 2,

    KillPlayers = 3,
    KillCops = 4,
    DealDamage = 5,
    EarnCash = 6,
}
