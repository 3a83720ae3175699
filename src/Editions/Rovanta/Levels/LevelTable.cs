namespace Fairground.Rovanta;

/// <summary>How many levels there are, and through which country each of them leads.</summary>
static class LevelTable
{
    public const int Levels = 60;

    /// <summary>After the last level the game goes on from here: past those that teach.</summary>
    const int StartCycle = 20;

    const int LevelsInACountry = 4;

    public static ReferenceLevels Table
    {
        get
        {
            var levels = new ReferenceLevels(StartCycle);
            for (var i = 0; i < Levels; i++)
                levels.Add(new ReferenceLevel { Color = CountryOf(i) });
            return levels;
        }
    }

    public static int CountryOf(int level) => level / LevelsInACountry % Countries.All.Count;
}
