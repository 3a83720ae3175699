namespace Fairground.Grovil;

/// <summary>What a new player is shown, step by step. The ids of the steps are the keys of their texts.</summary>
static class TutorialTable
{
    /// <summary>The numbers that the steps ask for: beds, gold or plants. A step without one waits for a page or a harvest.</summary>
    static readonly long[] counts = [1, 12, 0, 3, 0, 250, 2, 2000, 0, 0, 0, 50_000, 0, 10_000_000, 6, 0, 0, 0];

    public static ReferenceTutorials Table
    {
        get
        {
            var main = new ReferenceTutorial { IsFree = true };
            foreach (var (step, count) in counts.Index())
                main.Steps.Add(new() { Id = $"tutorial_{step}", Count = count });
            return new() { [Records.Tutorial] = main };
        }
    }
}
