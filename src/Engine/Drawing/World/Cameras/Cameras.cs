using System.Numerics;

namespace Fairground.Engine;

/// <summary>All cameras in use, in the order in which they draw, and all that there is for them to see.</summary>
static class Cameras
{
    sealed class State
    {
        public readonly List<Camera> Running = [];
        public readonly List<Drawer> Drawers = [];
        public readonly Changes Changes = new();
    }

    static readonly PerRun<State> state = new(() => new State());

    public static bool AreRunning => state.Value.Running.Count > 0;

    public static bool SeeSomething => state.Value.Running.Exists(static camera => camera.Seen.Count > 0);

    public static void Join(Camera camera) => state.Value.Running.Add(camera);

    public static void Leave(Camera camera) => state.Value.Running.Remove(camera);

    public static void Join(Drawer drawer)
    {
        var drawers = state.Value.Drawers;
        drawer.Place = drawers.Count;
        drawers.Add(drawer);
    }

    /// <summary>The last one takes its place: among thousands nobody may be searched for.</summary>
    public static void Leave(Drawer drawer)
    {
        var drawers = state.Value.Drawers;
        var last = drawers[^1];
        drawers[last.Place = drawer.Place] = last;
        drawers.RemoveAt(drawers.Count - 1);
        if (WorldGpu.IsOpen)
            drawer.TellGone(state.Value.Changes);
    }

    /// <summary>Finds out what each camera sees. Games ask for it, so it happens without a window too.</summary>
    public static void Look()
    {
        var now = state.Value;
        SortByOrder(now.Running);
        foreach (var camera in now.Running)
        {
            camera.Seen.Clear();
            var frustum = camera.View.Frustum;
            foreach (var drawer in now.Drawers)
            {
                if (!drawer.IsOnlyShadow && camera.Layers.Has(drawer.Object.Layer) && frustum.Sees(drawer.Bounds)
                    && !drawer.Transform.IsOnCanvas)
                    camera.Seen.Add(drawer);
            }
            foreach (var drawer in camera.Seen)
                drawer.SeenFrame = Time.Frame;
        }
    }

    /// <summary>Whether they see anything that the last picture doesn't show. To be asked before each drawing.</summary>
    /// <param name="isAtEase">What only moves here and there can wait for the next picture.</param>
    public static bool HaveChanged(bool isAtEase = false)
    {
        var now = state.Value;
        if ((now.Running.Count == 0 && !WorldGpu.IsOpen) || (isAtEase && WorldGpu.Current.Picture.Waits()))
            return false;
        foreach (var drawer in now.Drawers)
            drawer.Tell(now.Changes);
        var haveChanged = WorldGpu.Current.Picture.Compare(now.Running, now.Changes);
        now.Changes.Clear();
        return haveChanged;
    }

    /// <summary>Draws what they saw.</summary>
    public static void Draw()
    {
        if (AreRunning)
            WorldGpu.Current.Picture.Draw(state.Value.Drawers);
    }

    // Equal ones keep their order, so that the later one draws over the earlier. They are few and mostly in order.
    static void SortByOrder(List<Camera> cameras)
    {
        for (var i = 1; i < cameras.Count; i++)
        {
            for (var j = i; j > 0 && cameras[j - 1].Order > cameras[j].Order; j--)
                (cameras[j - 1], cameras[j]) = (cameras[j], cameras[j - 1]);
        }
    }

    // What lies under the pointer. What a camera draws last is met first.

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
            if (!cameras[i].Layers.Has(layer))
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
