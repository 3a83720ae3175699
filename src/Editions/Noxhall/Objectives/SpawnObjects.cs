namespace Fairground.Noxhall;

/// <summary>Something that can lie at a place.</summary>
public sealed class SpawnSettings
{
    public string Name { get; set; } = "Object";

    /// <summary>The path of its template.</summary>
    public string Object { get; set; } = "";

    /// <summary>How likely it is beside the others of the place.</summary>
    public long Weight { get; set; } = 1;
}

/// <summary>A place, and what may lie there.</summary>
public sealed class SpawnObject
{
    public string Name { get; set; } = "Point";

    /// <summary>From 0 to 1: even a chosen place can stay empty.</summary>
    public float Probability { get; set; } = 1;

    public Transform? Point { get; set; }

    public List<SpawnSettings> Items { get; init; } = [];

    public bool CheckProbability() => ExtensionMethods.GetRandomF(1) < Probability;

    public SpawnSettings? GetOne()
    {
        var drawn = Chance.Range(0f, Items.Sum(static item => item.Weight));
        return Items.Find(item => (drawn -= item.Weight) <= 0);
    }
}

/// <summary>Puts things at some of its places, others in each match. Bots look for them at all of these places.</summary>
public sealed class SpawnObjects : BehaviourBase, ISpawnObjects
{
    const int MostCandidates = 100;

    /// <summary>The objective that the things belong to, if any.</summary>
    public string QuestID { get; set; } = "";

    public List<SpawnObject> Points { get; init; } = [];

    /// <summary>Between how many and how many places get something.</summary>
    public Clamper QuestsCount { get; set; } = new(1, 1, 1);

    [NotAuthored]
    public long TotalSpawns { get; private set; }

    public Dictionary<SpawnSettings, int> AllSpawns { get; } = [];

    public List<Transform> Spawns => [.. Points.Select(static place => place.Point).OfType<Transform>()];

    protected override void OnStart()
    {
        if (QuestID.Length > 0)
            MatchServices.Quests?.AddQuestSpawn(this);
        foreach (var place in Choose(CountToFill()))
            Fill(place);
    }

    int CountToFill()
    {
        if (QuestsCount.Min > Points.Count)
        {
            Log.Error($"Not enough quest points (min {QuestsCount.Min}, current {Points.Count})", this);
            QuestsCount.Min = QuestsCount.Current = Points.Count;
        }
        QuestsCount.Max = MathF.Min(QuestsCount.Max, Points.Count);
        var least = (int)QuestsCount.Min;
        return least + ExtensionMethods.GetRandom((int)QuestsCount.Max - least + 1);
    }

    List<SpawnObject> Choose(int count)
    {
        var free = Points.FindAll(static place => place.Point is { Object.Children.Length: 0 });
        var chosen = new List<SpawnObject>();
        // Where one place bans another, there may be fewer than were asked for.
        while (chosen.Count < count && free.GetAtRandom(0, MostCandidates, remove: true) is { } place)
        {
            chosen.Add(place);
            if (place.Point!.Object.Get<Spawn>()?.BanPoint is { } banned)
                free.RemoveAll(other => other.Point == banned);
        }
        return chosen;
    }

    void Fill(SpawnObject place)
    {
        if (!place.CheckProbability() || place.GetOne() is not { } one || Resources.Load<SceneObject>(one.Object) is not { } template)
            return;
        var thing = template.Copy(place.Point!.Object);
        thing.Transform.LocalPosition = default;
        place.Point.Object.Name = thing.Name;
        TotalSpawns++;
        AllSpawns[one] = AllSpawns.GetValueOrDefault(one) + 1;
    }
}
