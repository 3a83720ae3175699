namespace Fairground.Fusemark;

/// <summary>What the hand shows the player: a tap on something, or the way from there to somewhere else.</summary>
readonly record struct Gesture(RectTransform From, RectTransform? To = null)
{
    /// <summary>Nothing lies over it, so that the player could do it now.</summary>
    public bool IsPossible
    {
        get
        {
            if (!From.IsAlive() || !From.Object.IsActive)
                return false;
            var hit = Canvas.ElementAt(Canvas.ToWindow(From, From.Local.Center));
            return hit is not null && (IsBelow(hit, From.Object) || IsBelow(From.Object, hit));
        }
    }

    static bool IsBelow(SceneObject? thing, SceneObject above)
    {
        while (thing is not null && thing != above)
            thing = thing.Parent;
        return thing is not null;
    }
}
