namespace Fairground.Engine;

/// <summary>Finds and calls those who want to hear of the pointer.</summary>
static class Takers
{
    /// <summary>The object itself or the nearest one above it with an enabled handler of that kind.</summary>
    public static SceneObject? Above<T>(SceneObject? hit) where T : class, IPointerHandler
    {
        for (var thing = hit; thing is not null; thing = thing.Parent)
        {
            foreach (var component in thing.Components)
            {
                if (component is T { IsListening: true } && component.IsRunning && !component.IsLeaving)
                    return thing;
            }
        }
        return null;
    }

    /// <summary>All handlers of the kind on one object. What was hidden or destroyed meanwhile hears nothing.</summary>
    public static void Tell<T>(SceneObject? taker, PointerEvent pointer, Action<T, PointerEvent> call)
        where T : class, IPointerHandler
    {
        for (var i = 0; i < taker?.Components.Length; i++)
        {
            var component = taker.Components[i];
            if (component is not T handler || !component.IsRunning)
                continue;
            try
            {
                call(handler, pointer);
            }
            catch (Exception e)
            {
                Log.Exception(e, component);
            }
        }
    }
}
