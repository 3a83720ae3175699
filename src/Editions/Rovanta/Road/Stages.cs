namespace Fairground.Rovanta;

/// <summary>The templates of all levels.</summary>
static class Stages
{
    static IEnumerable<string> Names => Enumerable.Range(0, LevelTable.Levels).Select(level => $"{level:00}");

    [Template("Templates/Stages/stages.*", Names = nameof(Names))]
    static SceneObject? Stage(string name)
    {
        if (!int.TryParse(name, out var level) || level is < 0 or >= LevelTable.Levels)
            return null;
        var (course, country) = (Course.Of(level), LevelTable.CountryOf(level));
        var blocks = new RoadBlocks(level, country, course);
        var (way, joiner) = (new Way(), new BlockGenerator());
        var stage = new SceneObject
        {
            new LevelRovanta(),
            FarAway.Of(country, RoadBlocks.Material),
            new SceneObject("Start") { way, new SpawnRovanta { Team = 0, Way = way } },
            new SceneObject("Blocks") { joiner },
        };
        joiner.MainWay = way;
        joiner.StartBlock = blocks.Build(0);
        joiner.Blocks.AddRange(Enumerable.Range(1, course.Count - 2).Select(blocks.Build));
        joiner.EndBlock = blocks.Build(course.Count - 1);
        joiner.Construct();
        // Where the passenger waits.
        way.Waypoints[0].Type = WaypointType.Stop;
        return stage;
    }
}
