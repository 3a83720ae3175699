using System.Numerics;

namespace Fairground.Runtime;

/// <summary>A way that swings out to one side, from where a thing is when it sets off.</summary>
/// <param name="bend">How far to the side, as a part of the straight way.</param>
sealed class Arc(Transform thing, Vector3 end, float bend)
{
    Vector3? start;

    /// <param name="part">0 is the start and 1 the end.</param>
    public void Move(float part)
    {
        var from = start ??= thing.LocalPosition;
        var way = end - from;
        var side = from + way / 2 + new Vector3(-way.Y, way.X, 0) * bend;
        thing.LocalPosition = Vector3.Lerp(Vector3.Lerp(from, side, part), Vector3.Lerp(side, end, part), part);
    }
}
