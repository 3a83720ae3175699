using System.Numerics;

namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Lets something fly to a place within its parent, and answers the tween that brings it there.</summary>
    public static string FlyTo(this RectTransform thing, Vector2 place, float seconds, Ease ease = Ease.Unset, float delay = 0)
    {
        var engine = BehaviourBase.TweenEngine!;
        var flight = engine.To(() => thing.AnchoredPosition, now => thing.AnchoredPosition = now, place, seconds);
        engine.SetTarget(flight, thing);
        engine.SetEase(flight, ease);
        engine.SetDelay(flight, delay);
        return flight;
    }
}
