using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// Joins the blocks of a road, each beginning where the last one ends, and makes one way of theirs. A level's template
/// calls it while it is built.
/// </summary>
/// <remarks>A block has a child "MainWay" with the points of its way, and a child "end_point".</remarks>
public sealed class BlockGenerator : Component
{
    public List<SceneObject> Blocks { get; } = [];

    public SceneObject? StartBlock { get; set; }

    public SceneObject? EndBlock { get; set; }

    /// <summary>How many blocks lie between the two, when they are drawn.</summary>
    public Clamper Count { get; set; } = new();

    /// <summary>All blocks in their order; else some are drawn.</summary>
    public bool Sequence { get; set; } = true;

    /// <summary>The road, from the first block to the last.</summary>
    public List<SceneObject> Instantiated { get; } = [];

    /// <summary>The blocks hang below it; without one below this object.</summary>
    public Transform? Parent { get; set; }

    public Way? MainWay { get; set; }

    public void Construct()
    {
        foreach (var block in Instantiated)
            block.DestroyNow();
        Instantiated.Clear();
        var middle = Sequence
            ? Blocks
            : Enumerable.Range(0, (int)MathF.Ceiling(MathF.Min(Count.RandomValue(), Blocks.Count))).Select(_ => Blocks.RandomElement()!);
        foreach (var template in middle.Prepend(StartBlock).Append(EndBlock).OfType<SceneObject>())
        {
            var block = template.CopyLoose();
            (Parent?.Object ?? Object).Add(block);
            Instantiated.Add(block);
        }
        Recalculate();
    }

    /// <summary>Joins them anew, after some have changed.</summary>
    public void Recalculate()
    {
        var (end, points) = (Vector3.Zero, new List<Transform>());
        foreach (var block in Instantiated)
            end = Set(block, end, points);
        MainWay?.SetWaypoints(points);
    }

    /// <summary>Puts a block there, collects its points, and answers where the next one begins.</summary>
    static Vector3 Set(SceneObject block, Vector3 position, List<Transform> points)
    {
        block.Transform.Position = position;
        if (block.Child("MainWay") is { } way)
            points.AddRange(way.Children.ToArray().Select(point => point.Transform));
        else
            Log.Error("Main Way parent is NULL", block);
        if (block.Child("end_point") is { } end)
            return end.Transform.Position;
        Log.Error("Object 'end_point' was not found!!!", block);
        return Vector3.Zero;
    }
}
