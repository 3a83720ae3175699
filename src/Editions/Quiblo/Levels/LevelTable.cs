namespace Fairground.Quiblo;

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
