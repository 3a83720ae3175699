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
        coroutines.AddOrUpdate(sender, Run(routine));
    }
}
