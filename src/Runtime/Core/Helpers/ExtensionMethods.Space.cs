using System.Numerics;

namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>From pixels to units of the canvas.</summary>
    public static Vector3 ToUI(this Vector3 point) => point / (BehaviourBase.UI?.K ?? 1);

    /// <summary>
    /// Where a point of the world is on the screen, from 0 to 1 in both directions. What lies behind the camera is
    /// below the lower edge, on the side to which one would have to turn.
    /// </summary>
    public static Vector2 From3DToUI(this Vector3 world, IMainCamera mainCamera)
    {
        var place = mainCamera.Camera.ToViewport(world);
        if (mainCamera.Camera.IsParallel || place.Z >= 0)
            return place.AsVector2();
        return new Vector2(place.Y > 0 ? 1 - place.X : place.X, -1);
    }

    /// <summary>Degrees from a to b, counted about the normal.</summary>
    public static float AngleSigned(Vector3 a, Vector3 b, Vector3 normal) =>
        float.RadiansToDegrees(MathF.Atan2(Vector3.Dot(normal, Vector3.Cross(a, b)), Vector3.Dot(a, b)));

    /// <summary>Where an item of a row lies when the row's middle is at 0.</summary>
    public static float GetCenteredItemPos(int itemsCount, int itemIndex, float itemSize, float spacing = 0) =>
        (itemSize + spacing) * (itemIndex - (itemsCount - 1) / 2f);
}
