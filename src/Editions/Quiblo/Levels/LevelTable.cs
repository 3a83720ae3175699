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
            for (var number = 0; number < Levels.All.Count; number++)
                levels.Add(new ReferenceLevel { Color = number % Mood.All.Count });
            return levels;
        }
    }
}
