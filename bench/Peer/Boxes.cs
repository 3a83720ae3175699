/*
 * Makes a floor and above it 500 boxes in five layers of ten by ten, which are left to the
 * physics.
 */
using System.Numerics;

namespace Fairground.Bench;

/// <summary>500 boxes that fall onto a floor and never sleep.</summary>
static class Boxes
{
    const float Distance = 1.1f;

    public static SceneObject Make()
    {
        var floor = new SceneObject { new BoxCollider { Size = new Vector3(100, 2, 100) } };
        floor.Transform.LocalPosition = new Vector3(0, -1, 0);
        var all = new SceneObject { floor };
        for (var i = 0; i < 500; i++)
        {
            var box = new SceneObject { new Body { CanSleep = false }, new BoxCollider() };
            var (column, row, layer) = (i % 10, i / 10 % 10, i / 100);
            // Box 237 is in column 7, row 3 and layer 2, which puts it at (7.7, 3.2, 3.3).
            box.Transform.LocalPosition = new Vector3(column, layer, row) * Distance + Vector3.UnitY;
            all.Add(box);
        }
        return all;
    }
}
