using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>Builds the levels that are written in levels.txt, each when it is first played.</summary>
static class Stages
{
    /// <summary>How far away the camera is: so much for each column or row, whichever is more, and never nearer than that.</summary>
    const float DistancePerColumn = 3.3f;
    const float DistancePerRow = 2.6f;
    const float LeastDistance = 31;

    /// <summary>The walls around a level and some air, in cells.</summary>
    const float AroundColumns = 3.5f;
    const float AroundRows = 3;

    /// <summary>With mortar around it: between two tiles one would see the sky.</summary>
    static readonly Mesh tile = new MeshBuilder()
        .Box(Color.White, new Vector3(0.97f, 1, 0.97f), at: default, round: 0.09f)
        .Box(Color.Hex(0xB4B4C4), new Vector3(1, 0.8f, 1), at: new Vector3(0, -0.1f, 0))
        .Build();

    /// <summary>As the table of levels has them.</summary>
    static List<string> Names => [.. Levels.All.Index().Select(level => $"stages.{level.Index:00}")];

    [Template("Templates/Stages/*", Names = nameof(Names))]
    static SceneObject? Stage(string name) =>
        Names.IndexOf(name) is >= 0 and var number ? Build(Levels.All[number], Mood.Of(number)) : null;

    static SceneObject Build(Maze maze, Mood mood)
    {
        var clean = new Material { Color = Color.Hex(0xFFFDF8), Gloss = 0.35f };
        var field = new FieldQuiblo { KeyMaterial = new Material { Color = Color.Lerp(clean.Color, mood.Paint, 0.35f), Gloss = 0.35f } };
        var stage = new SceneObject
        {
            field,
            new LevelMood { Mood = mood },
            new SceneObject("Walls") { new MeshDrawer { Mesh = WallMesh.Build(maze, PlaceOf), Material = new() { Color = mood.Wall } } },
            new SceneObject("Paint") { new PaintSheet(), new MeshDrawer { Material = Paint(mood) } },
            new SceneObject("Camera Position") { Transform = { LocalPosition = CameraPlace(maze) } },
        };
        foreach (var (x, y) in maze.Cells())
            stage.Add(Cell(PlaceOf(x, y), isStart: (x, y) == maze.Start, clean));
        field.Init();
        return stage;

        // Seen by the camera, the first row is at the back and the first column on the left.
        Vector3 PlaceOf(float x, float y) => new((maze.Width - 1) / 2f - x, 0, y - (maze.Height - 1) / 2f);
    }

    static SceneObject Cell(Vector3 place, bool isStart, Material clean) => new("Cell")
    {
        new Transform { LocalPosition = place },
        new CellQuiblo { Type = CellQuibloType.Key, IsStart = isStart },
        new MeshDrawer { Mesh = tile, Material = clean },
    };

    static Material Paint(Mood mood) => new() { Color = mood.Paint, Gloss = 1, Look = Look.Wet };

    /// <summary>From there the level fills the width of an upright window. Small ones keep some air around them.</summary>
    static Vector3 CameraPlace(Maze maze)
    {
        var forWidth = (maze.Width + AroundColumns) * DistancePerColumn;
        var forHeight = (maze.Height + AroundRows) * DistancePerRow;
        return BoardCamera.Direction * Math.Max(LeastDistance, Math.Max(forWidth, forHeight));
    }
}
