namespace Fairground.Fusemark;

/// <summary>What the hand shows the player: a tap on something, or the way from there to somewhere else.</summary>
readonly record struct Gesture(RectTransform From, RectTransform? To = null)
{
    /// <summary>Nothing lies over it, so that the player could do it now.</summary>
    public bool IsPossible => IsInReach(From) && (To is null || IsInReach(To));

    static bool IsInReach(RectTransform place)
    {
        if (!place.IsAlive() || !place.Object.IsActive)
            return false;
        var hit = Canvas.ElementAt(Canvas.ToWindow(place, place.Local.Center));
        return hit is not null && (IsBelow(hit, place.Object) || IsBelow(place.Object, hit));
    }

    static bool IsBelow(SceneObject? thing, SceneObject above)
    {
        while (thing is not null && thing != above)
            thing = thing.Parent;
        return thing is not null;
    }
}
