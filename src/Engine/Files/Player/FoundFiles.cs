namespace Fairground.Engine;

/// <summary>What damage to his files has cost the player.</summary>
public enum FilesDamage
{
    None,
    /// <summary>The last save: the game goes on from the one before, some seconds older.</summary>
    Moments,
    /// <summary>Some files, which are older now or begin anew.</summary>
    Parts,
    /// <summary>All of them.</summary>
    Everything,
}

/// <summary>The player's files as a start finds them.</summary>
/// <param name="Files">The best there is of each.</param>
/// <param name="Others">Where else the game may find one that makes no sense to it; the best first.</param>
sealed record FoundFiles(Dictionary<string, string> Files, IReadOnlyList<Dictionary<string, string>> Others, FilesDamage Damage)
{
    /// <summary>Those that the newest save no longer has.</summary>
    public IReadOnlyCollection<string> Lost { get; init; } = [];

    /// <summary>Where no save is whole: of each file what is surely right, then what is new.</summary>
    /// <param name="saves">The newest first.</param>
    /// <param name="loose">Older ones still.</param>
    public static FoundFiles Rescue(IReadOnlyList<FoundSave> saves, IEnumerable<Dictionary<string, string>> loose)
    {
        foreach (var save in saves)
            save.Rescue();
        List<Dictionary<string, string>> sources = [.. saves.Select(save => save.Files), .. saves.Select(save => save.Doubtful), .. loose];
        var files = FilePath.NewFiles();
        foreach (var (path, text) in sources.SelectMany(static source => source))
        {
            if (!files.ContainsKey(path) && FilePath.FitsAmong(files.Keys, path))
                files.Add(path, text);
        }
        var lost = saves.SelectMany(static save => save.Paths).Where(path => !saves[0].Has(path, files.GetValueOrDefault(path)))
            .ToHashSet();
        return new(files, sources, files.Count == 0 ? FilesDamage.Everything : lost.Count > 0 ? FilesDamage.Parts : FilesDamage.None)
        {
            Lost = lost,
        };
    }
}
