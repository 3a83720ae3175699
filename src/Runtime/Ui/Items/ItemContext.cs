using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Follows a thing of the world over the screen, and fades when the player looks away from it.</summary>
public class ItemContext : UIBase
{
    /// <summary>A target that is farther away, in canvas units, is not followed but jumped to.</summary>
    const float LongestWay = 200;

    const float Haste = 15;

    /// <summary>Less than this would only tremble.</summary>
    const float ShortestWay = 0.25f;

    Camera? mainCamera;
    Canvas? canvas;
    Transform? target;

    public Vector3 LocalOffset { get; set; } = Vector3.UnitY;

    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>Without a target there is nothing to see.</summary>
    public void SetTarget(Transform? target)
    {
        this.target = target;
        Object.Active = target.IsAlive();
        // Until it has found its place.
        CanvasGroup?.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        if (!target.IsAlive())
            return;
        // What is needed comes one by one, each in a frame of its own: by then the camera has found its place.
        if (!mainCamera.IsAlive())
            mainCamera = MainCamera?.Camera;
        else if (!canvas.IsAlive())
            canvas = GetAbove<Canvas>();
        else
            Follow(mainCamera, canvas.K);
    }

    void Follow(Camera camera, float k)
    {
        var point = camera.ToScreen(target!.Position + LocalOffset).AsVector2() / k;
        var place = Rect.AnchoredPosition;
        if (Vector2.Distance(place, point) <= LongestWay)
            point = Vector2.Lerp(place, point, Math.Clamp(Time.Delta * Haste, 0, 1));
        if (Vector2.Distance(place, point) > ShortestWay)
            Rect.AnchoredPosition = point;
        CanvasGroup?.Alpha = Math.Clamp(1 - AngleTo(camera.Transform) / 90, 0, 1);
    }

    float AngleTo(Transform eye)
    {
        var way = target!.Position - eye.Position;
        var cosine = Vector3.Dot(eye.Forward, way) / MathF.Max(way.Length(), 1e-6f);
        return float.RadiansToDegrees(MathF.Acos(Math.Clamp(cosine, -1, 1)));
    }
}
