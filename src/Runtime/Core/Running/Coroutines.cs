using System.Runtime.CompilerServices;

namespace Fairground.Runtime;

public sealed class Coroutines : StaticBehaviour, ICoroutines
{
    // Forgets senders that nobody else remembers.
    readonly ConditionalWeakTable<object, Routine> coroutines = [];

    public override StaticType StaticType => StaticType.Coroutines;

    public void StopStaticCoroutine(object sender)
    {
        if (coroutines.TryGetValue(sender, out var running))
            running.Stop();
    }

    public void StartStaticCoroutine(object sender, IEnumerator<Wait> routine)
    {
        StopStaticCoroutine(sender);
        coroutines.Remove(sender);
        var started = Run(routine);
        // It may have been replaced in its first step already.
        if (!coroutines.TryAdd(sender, started))
            started.Stop();
    }
}
