/*
 * Corn is indexed by its cell once, in OnWake. Each frame Find puts what has come near into the
 * bending list, and OnUpdate eases what is in it down or up again. Corn outside that list is not
 * touched, and it leaves the list when it stands upright.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>All corn of the farm. It bends down around whoever the camera follows, so that one sees oneself in it.</summary>
public sealed class CornField : BehaviourBase
{
    const float Reach = 1.5f, Bent = 0.35f, Speed = 9;

    readonly Dictionary<(int, int), SceneObject> standing = [];
    readonly List<(SceneObject Corn, float Height)> bending = [];

    protected override void OnWake()
    {
        foreach (var corn in Object.Children)
            standing[FarmPlan.CellOf(corn.Transform.Position)] = corn;
    }

    protected override void OnUpdate()
    {
        var middle = MainCamera?.Transform.Position ?? default;
        Find(middle);
        // Backwards, because RemoveAt shifts what comes after it.
        for (var i = bending.Count - 1; i >= 0; i--)
        {
            var (corn, height) = bending[i];
            var goal = IsNear(corn, middle) ? Bent : 1;
            // The jump to the goal within 0.02 lets the exact test for 1 below come true, so that
            // upright corn leaves the list.
            height = MathF.Abs(goal - height) < 0.02f ? goal : Easing.Towards(height, goal, Speed);
            corn.Transform.LocalScale = new(1, height, 1);
            bending[i] = (corn, height);
            if (height == 1)
                bending.RemoveAt(i);
        }
    }

    void Find(Vector3 middle)
    {
        var (column, row) = FarmPlan.CellOf(middle);
        // Walks the cell and its eight neighbours: k = 5 is the next column in the same row.
        for (var k = 0; k < 9; k++)
        {
            if (standing.TryGetValue((column + k % 3 - 1, row + k / 3 - 1), out var corn) && IsNear(corn, middle) && !IsBending(corn))
                bending.Add((corn, 1));
        }
    }

    bool IsBending(SceneObject corn)
    {
        foreach (var (other, _) in bending)
        {
            if (other == corn)
                return true;
        }
        return false;
    }

    static bool IsNear(SceneObject corn, Vector3 middle)
    {
        var way = corn.Transform.Position - middle;
        return way.X * way.X + way.Z * way.Z < Reach * Reach;
    }
}
