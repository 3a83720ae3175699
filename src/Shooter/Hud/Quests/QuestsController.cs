namespace Fairground.Shooter;

public interface IQuestsController
{
    /// <summary>Begins a quest, or puts it aside.</summary>
    void Swith(int id);

    void Complete(int id);

    List<IQuest> GetAvailable();

    List<IQuest> GetCurrent();

    List<IQuest> GetCompleted();
}

/// <summary>All quests, and the player's diary of them for as long as the game runs.</summary>
public sealed class QuestsController : StaticBehaviour, IQuestsController
{
    readonly Diary diary = new();
    Dictionary<int, IQuest>? questsDictionary;

    public List<Quest> Quests { get; } = [];

    public override StaticType StaticType => StaticType.QuestDispatcher;

    [NotAuthored]
    public override string Description { get => $"[QuestsController] {Name}"; set => Object.Name = value; }

    public void Swith(int id) => diary.Switch(id);

    public void Complete(int id) => diary.Complete(id);

    public List<IQuest> GetAvailable() => GetListQuestsByIds(diary.Available);

    public List<IQuest> GetCurrent() => GetListQuestsByIds(diary.Current);

    public List<IQuest> GetCompleted() => GetListQuestsByIds(diary.Completed);

    /// <summary>Numbers that no quest has are left out.</summary>
    public List<IQuest> GetListQuestsByIds(IReadOnlyList<int> ids)
    {
        var known = questsDictionary ??= Index();
        return [.. ids.Where(known.ContainsKey).Select(id => known[id])];
    }

    // Of two with the same number the later one counts.
    Dictionary<int, IQuest> Index()
    {
        var index = new Dictionary<int, IQuest>();
        foreach (var quest in Quests)
            index[quest.ID] = quest;
        return index;
    }
}
