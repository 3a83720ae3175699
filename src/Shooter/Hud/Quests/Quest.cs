namespace Fairground.Shooter;

/// <summary>What a quest asks for.</summary>
public enum QuestType
{
    None = 0,
    Move = 1,
    Attack = 2,
    Defence = 3,
    Speech = 4,
    Interact = 5,
    Take = 6,
    Survive = 7,
    Complex = 8,
}

public interface IQuest : IEntity
{
    bool IsActive { get; set; }
}

/// <summary>What one reads of a quest.</summary>
[Shared]
public sealed record QuestView(string Name, string Description = "", string Icon = "");

/// <summary>What there is to do, and with whom or what.</summary>
[Shared]
public sealed record QuestData(QuestType Type, params string[] Targets);

/// <summary>Something to do in a match.</summary>
[Shared]
public sealed class Quest(int id, QuestView view, QuestData data) : IQuest
{
    public int ID => id;

    public string Name => view.Name;

    public string Description => view.Description;

    public string Icon => view.Icon;

    public QuestData Data => data;

    /// <summary>The quests that it consists of.</summary>
    public int[] SubQuests { get; init; } = [];

    public bool IsActive { get; set; }

    public UIItemType ItemType => UIItemType.ItemQuest;
}
