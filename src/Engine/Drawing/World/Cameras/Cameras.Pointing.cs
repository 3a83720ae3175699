using System.Numerics;

namespace Fairground.Engine;

// What lies under the pointer. What a camera draws last is met first.
static partial class Cameras
{
    /// <summary>The nearest collider under a pixel.</summary>
    public static SceneObject? Find(Vector2 pixels)
    {
        if (!Physics.IsUsed)
            return null;
        var cameras = state.Value.Running;
        for (var i = cameras.Count - 1; i >= 0; i--)
        {
            var ray = cameras[i].RayThrough(pixels);
            if (Physics.Ray(ray.Origin, ray.Direction, out var hit, cameras[i].Far, cameras[i].Layers))
                return hit.Object;
        }
        return null;
    }

    /// <summary>The point of a sheet that stands in the world; null where it isn't under the pixel.</summary>
    public static Vector2? PointOn(in Matrix4x4 sheet, int layer, Vector2 pixels)
    {
        if (!Matrix4x4.Invert(sheet, out var toSheet))
            return null;
        var cameras = state.Value.Running;
        for (var i = cameras.Count - 1; i >= 0; i--)
        {
            if ((cameras[i].Layers >> layer & 1) == 0)
                continue;
            var ray = cameras[i].RayThrough(pixels);
            var from = Vector3.Transform(ray.Origin, toSheet);
            var way = Vector3.TransformNormal(ray.Direction, toSheet);
            var distance = -from.Z / way.Z;
            if (distance >= 0 && distance <= cameras[i].Far)
                return new Vector2(from.X, from.Y) + new Vector2(way.X, way.Y) * distance;
        }
        return null;
    }
}
