namespace Fairground.Shooter;

/// <summary>Remembers the numbers of quests: which are known, which the player is at, and which are done.</summary>
public sealed class Diary
{
    public List<int> Available { get; } = [];

    public List<int> Current { get; } = [];

    public List<int> Completed { get; } = [];

    /// <summary>Begins a quest, or puts it aside.</summary>
    public void Switch(int id)
    {
        if (!Available.Contains(id))
            Available.Add(id);
        if (!Current.Remove(id))
            Current.Add(id);
    }

    public void Complete(int id)
    {
        Available.Remove(id);
        Current.Remove(id);
        Completed.Add(id);
    }
}
