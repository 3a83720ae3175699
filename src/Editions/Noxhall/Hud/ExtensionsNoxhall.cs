using System.Numerics;

namespace Fairground.Noxhall;

public static class ExtensionsNoxhall
{
    /// <summary>Where a point of the world is seen in an area of the interface, and so much higher.</summary>
    public static Vector2 ToUIOnScreen(this Vector3 point, RectTransform area, float offset) => BehaviourBase.MainCamera is { } view
        ? point.From3DToUI(view) * area.Size + new Vector2(0, offset)
        : default;

    /// <summary>Shows or hides a mark, which beats as long as it is seen.</summary>
    public static void Beat(this SceneObject mark, QeltView view, bool isShown)
    {
        mark.Active = isShown;
        if (isShown)
            view.PlayAnimation(UIAnimationEvent.Hold);
        else
            view.KillAnimations();
    }
}
