namespace Fairground.Rovanta;

/// <summary>The templates of all levels.</summary>
static class Stages
{
    /// <summary>The first blocks of the next road, until it is asked for.</summary>
    static readonly PerRun<(int Level, List<SceneObject> Blocks)> ahead = new(() => (-1, []));

    static IEnumerable<string> Names => Enumerable.Range(0, LevelTable.Levels).Select(level => $"{level:00}");

    [Template("Templates/Stages/stages.*", Names = nameof(Names))]
    static SceneObject? Stage(string name)
    {
        if (!int.TryParse(name, out var level) || level is < 0 or >= LevelTable.Levels)
            return null;
        var (course, country) = (Course.Of(level), LevelTable.CountryOf(level));
        var blocks = BlocksOf(level, new RoadBlocks(level, country, course), course.Count);
        var (way, joiner) = (new Way(), new BlockGenerator());
        var stage = new SceneObject
        {
            new LevelRovanta(),
            FarAway.Of(country, RoadBlocks.Material),
            new SceneObject("Start") { way, new SpawnRovanta { Team = 0, Way = way } },
            new SceneObject("Blocks") { joiner },
        };
        joiner.MainWay = way;
        (joiner.StartBlock, joiner.EndBlock) = (blocks[0], blocks[^1]);
        joiner.Blocks.AddRange(blocks[1..^1]);
        joiner.Construct();
        if (StartLater(joiner.Instantiated) is { } reactor)
            stage.Add(reactor);
        // Where the passenger waits.
        way.Waypoints[0].Type = WaypointType.Stop;
        return stage;
    }

    /// <summary>
    /// On a long road the last streets begin when the player comes nearer, early enough to be busy when he is there.
    /// </summary>
    static SceneObject? StartLater(List<SceneObject> blocks)
    {
        const int atOnce = 5;
        // Before the first vehicle has come from the end of its street, nobody is that near.
        const float reach = 350;
        var streets = blocks.Select(block => block.Child("Street")).OfType<SceneObject>().Skip(atOnce).ToList();
        if (streets.Count == 0)
            return null;
        var (reactor, near) = (new SpawnReactor(), new NearPlayer { Reach = reach });
        reactor.Spawns.AddRange(streets.SelectMany(street => street.GetAllBelow<SpawnRovanta>()));
        reactor.Spawns.ForEach(spawn => spawn.Team = 2);
        near.Near.Calls(reactor, reactor => reactor.React());
        return new SceneObject("Reactor", streets[0].Transform.Position) { reactor, near };
    }

    /// <summary>A block in each frame, while the player still looks at something else: all at once would stop the picture.</summary>
    public static IEnumerator<Wait> BuildAhead(int level)
    {
        if (level >= LevelTable.Levels)
            yield break;
        var (course, built) = (Course.Of(level), new List<SceneObject>());
        var blocks = new RoadBlocks(level, LevelTable.CountryOf(level), course);
        ahead.Value = (level, built);
        while (built.Count < course.Count && ahead.Value.Blocks == built)
        {
            yield return Wait.Frame;
            built.Add(blocks.Build(built.Count));
        }
    }

    static SceneObject[] BlocksOf(int level, RoadBlocks blocks, int count)
    {
        var built = ahead.Value.Level == level ? ahead.Value.Blocks : [];
        ahead.Value = (-1, []);
        return [.. built, .. Enumerable.Range(built.Count, count - built.Count).Select(blocks.Build)];
    }
}
