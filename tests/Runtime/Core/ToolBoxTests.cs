/*
 * Tests the helpers of QeltToolBox and its neighbours: screen proportions, lists and enumerations,
 * searches through a tree of scene objects, and the printing of arbitrary objects. The tree tests
 * build a small hierarchy by nested initialisers and compare names, so each name tells where in
 * the tree a result was found. The helpers are called directly and no frame is played.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class ToolBoxTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_tall_screen_clamps_the_width()
    {
        var figures = new QeltResolutionParams(new Vector2(1080, 2340), new Vector2(1080, 1920));
        // At the reference ratio a height of 2340 would need a width of 2340 * 1080 / 1920 = 1316,
        // cut from 1316.25. The real 1080 falls short by 236, and -236 / 1316 gives the percentage
        // below.
        Assert.Equal((1316, -236, true, false), (figures.ProportionalWidth, figures.Difference, figures.ClampedX, figures.ClampedY));
        Assert.Equal(-0.1793f, figures.DifferencePercent, 0.0001f);
        Assert.Equal(1920, figures.FitInHeight);
    }

    [Fact]
    public void Lists_and_enumerations()
    {
        Assert.Equal(["b", "c"], QeltToolBox.SubList(["a", "b", "c", "d"], 1, 2));
        Assert.Equal(["b", "c", "d"], QeltToolBox.SubList(["a", "b", "c", "d"], 1));
        // An empty list has no maximum and yields int.MinValue instead of throwing.
        Assert.Equal((int.MinValue, 7), (QeltToolBox.GetMax([]), QeltToolBox.GetMax([3, 7, 5])));
        Assert.Equal(QuestState.Started, QeltToolBox.EnumMath(QuestState.Collected, 1));
        Assert.Equal(QuestState.Collected, QeltToolBox.EnumMath(QuestState.Started, -1));
        // The values already given stay in front and only the missing ones are appended.
        Assert.Equal([QuestState.Completed, QuestState.Started, QuestState.Collected], QeltToolBox.AddEnumValues([QuestState.Completed]));
        Assert.Equal(
            (true, true, false),
            (
                QeltToolBox.Enamable<QuestState>("Completed"),
                QeltToolBox.Enamable<QuestState>(1),
                QeltToolBox.Enamable<QuestState>("completed")));
        // An exact power of ten still belongs to the lower step: 10 gives 0 and 11 gives 1, 100
        // gives 1 and 101 gives 2.
        Assert.Equal([0, 0, 1, 1, 2], new float[] { 3, 10, 11, 100, 101 }.Select(QeltToolBox.Value10Degree));
    }

    [Fact]
    public void The_nearest_components_below_are_found()
    {
        var tree = new SceneObject("tree")
        {
            new SceneObject("a") { new SceneObject("a1") { new DebugTools() } },
            new SceneObject("b") { new DebugTools(), new SceneObject("b1") { new DebugTools() } },
        };
        // Without the flag the search ends at the first match on each branch, so b hides b1, while
        // a, which has no component, is passed through.
        Assert.Equal("a1 b", Names(false));
        Assert.Equal("a1 b b1", Names(true));
        // The search starts above the given object: b carries the component itself, yet the result
        // is null.
        Assert.Null(QeltToolBox.GetParentObject<DebugTools>(tree.Child("b")!.Transform));
        Assert.Equal("b", QeltToolBox.GetParentObject<DebugTools>(tree.Child("b/b1")!.Transform)!.Name);

        string Names(bool all)
        {
            var found = new List<DebugTools>();
            QeltToolBox.GetChildObjects(tree.Transform, found, all);
            return string.Join(" ", found.Select(tools => tools.Name));
        }
    }

    [Fact]
    public void All_things_of_a_name_are_found_and_the_nearest_count()
    {
        var tree = new SceneObject("tree")
        {
            new SceneObject("a") { new SceneObject("lamp") { new SceneObject("lamp") } },
            new SceneObject("b") { new SceneObject("c") { new SceneObject("lamp") } },
        };
        // The lamp inside another lamp is left out, because a match ends the search on its branch.
        // Branches may match at different depths.
        Assert.Equal(["a", "c"], tree.Transform.FindRecursivelyArray("lamp").Select(lamp => lamp.Object.Parent!.Name));
        Assert.Empty(tree.Transform.FindRecursivelyArray("door"));
    }

    sealed class Box
    {
        public List<int> Sizes = [1, 2];
        /// <summary>
        /// Stays null to show that empty fields are left out of the printed text.
        /// </summary>
        public string? Owner = null;
        public int Weight => 3;
    }

    [Fact]
    public void Things_tell_what_anybody_can_see_of_them()
    {
        Assert.Equal("Box\n{\n   Sizes: List(2): { 1 2}\n}\n", QeltToolBox.ToStringF(new Box(), includeProperties: false));
        Assert.EndsWith("\n    Weight: 3\n}\n", QeltToolBox.ToStringF(new Box(), includeProperties: true));
        // Keys are printed first and the values after them, not in pairs. Here a null is written
        // as NULL.
        Assert.Equal("a b 1 NULL ", QeltToolBox.ToStringF(new Dictionary<string, object?> { ["a"] = 1, ["b"] = null }));
        Assert.Equal("7", QeltToolBox.ToStringF(7.0, includeProperties: true));
    }
}
