namespace Fairground.Quiblo;

/// <summary>The money that each level has by its place waits for the same window as the prices of the skins.</summary>
static class LevelTable
{
    /// <summary>After the last level the game goes on from here: past those that teach.</summary>
    const int StartCycle = 20;

    public static ReferenceLevels Table
    {
        get
        {
            var levels = new ReferenceLevels(StartCycle);
            foreach (var _ in Levels.All)
                levels.Add(new ReferenceLevel());
            return levels;
        }
    }
}
